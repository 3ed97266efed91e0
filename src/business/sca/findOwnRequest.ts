import type { ScaMessage } from '@/business/sca/scaTypes';
import { removeAccentsFrom } from '@/core/format/removeAccentsFrom';

/** What tells an order's own request from the others on the main phone. None of them names its order. */
export type RequestMarks = {
  /** Whether it asks for the same kind of operation, with the same amount or account. */
  isAlike: (message: ScaMessage) => boolean;
  /** Whether it names the receiver as the customer knows them. */
  namesReceiver: (message: ScaMessage) => boolean;
};

/** `isSure` is false when only the customer can tell whether it is the one. */
export type FoundRequest = { modirumMessage?: ScaMessage; isSure: boolean };

/**
 * Another phone may ask for the same amount at the same time. The bank may write a name in its own way: when not exactly
 * one request has the known name, it's the newest.
 */
export function findOwnRequest(
  messages: ScaMessage[],
  { isAlike, namesReceiver }: RequestMarks,
): FoundRequest {
  const alike = messages.filter(isAlike);
  const named = alike.filter(namesReceiver);
  return named.length === 1
    ? { modirumMessage: named[0], isSure: true }
    : { modirumMessage: alike.at(-1), isSure: false };
}

const simplify = (name = '') => removeAccentsFrom(name).toLowerCase().replace(/\s/g, '');

export const isSameName = (one?: string, other?: string) =>
  simplify(one) !== '' && simplify(one) === simplify(other);
