import { type CallEffect, call } from 'redux-saga/effects';
import { ApiError } from '@/core/requests/ApiError';

/** The bank has answered, with a no. */
export const isRefusal = (error: unknown) => error instanceof ApiError && (error.status() ?? 500) < 500;

/**
 * Gives an order to the bank. When no answer comes back, because the connection breaks, the time runs out or the server
 * fails, the bank may have carried it out all the same: then `isDone` looks, once. If it can't tell, the order has
 * failed.
 */
export function* giveOrder(order: CallEffect, isDone: () => Promise<boolean>) {
  try {
    yield order;
  } catch (error) {
    if (isRefusal(error)) throw error;
    const done: boolean = yield call(() => isDone().catch(() => false));
    if (!done) throw error;
  }
}
