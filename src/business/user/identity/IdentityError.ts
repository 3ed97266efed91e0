import { CustomError } from '@/core/errors/CustomError';

type Refusal = {
  /** The provider's code. At sign-up it is called `name`. */
  error?: unknown;
  name?: unknown;
  error_description?: unknown;
  description?: unknown;
  mfa_token?: string;
};

const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** The identity provider refused a request. Callers tell refusals apart by the name and report what deserves it. */
export class IdentityError extends CustomError {
  /** The provider's answer. */
  readonly json!: Refusal;

  constructor(json: Refusal) {
    super({
      overrideName: textOf(json.name) ?? textOf(json.error),
      message: textOf(json.error_description) ?? textOf(json.description),
      log: false,
    });
    // It may hold a token: hidden like this it stays out of every text and JSON made of the error.
    Object.defineProperty(this, 'json', { value: json, enumerable: false });
  }
}
