type ServerError = { message?: unknown; rawData?: { error?: { message?: unknown } } };

/** By which code the server tells what has failed. The error's own text may be a sentence for the user. */
export function getErrorCode(error: unknown): unknown {
  const { message, rawData } = (error ?? {}) as ServerError;
  return rawData?.error?.message ?? message;
}
