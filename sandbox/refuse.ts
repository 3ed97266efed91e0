/** An answer other than success, thrown by a call. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: unknown,
  ) {
    super(`Refused with ${status}`);
  }
}

/** Ends the call with an error in the shape that all ten services share. */
export function refuse(status: number, code: string, details?: unknown): never {
  throw new Refusal(status, errorBody(status, code, details));
}

export function errorBody(status: number, code: string, details?: unknown) {
  return { error: { message: code, statusCode: status, details } };
}
