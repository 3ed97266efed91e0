import { Refusal } from '../../refuse';

/** Ends the call with an error in the identity provider's own shape. */
export function deny(status: number, error: string, description: string, more?: object): never {
  throw new Refusal(status, { error, error_description: description, ...more });
}
