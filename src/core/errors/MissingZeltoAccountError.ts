import { CustomError } from '@/core/errors/CustomError';

/** An operation needs the customer's own account, and none is loaded. */
export class MissingZeltoAccountError extends CustomError {
  constructor() {
    super({ message: 'errors.front.missing_zelto_account' });
    console.error('MissingZeltoAccountError');
  }
}
