/**
 * Maps the message of a failed transfer to the modal that explains it; a message without an entry
 * here leads to `MODAL_TRANSFER_ERROR`.
 */
const MODALS = {
  outbound_payment_limit_exceeded: 'MODAL_TRANSFER_LIMIT_EXCEEDED',
  outbound_payment_blocked: 'MODAL_TRANSFER_BLOCKED',
  outbound_payment_blocked_insufficient_balance: 'MODAL_TRANSFER_BLOCKED_BALANCE',
  outbound_payment_invalid_iban_or_bic: 'MODAL_TRANSFER_INVALID_BENEFICIARY',
} as const;

/**
 * Narrows the text to a key of the table, so that the lookup is typed.
 */
const isKnown = (message: string): message is keyof typeof MODALS => message in MODALS;

/** The modal that tells why a transfer has failed. */
export function getTransferErrorModal(error: unknown) {
  const { message } = error as Error;
  return isKnown(message) ? MODALS[message] : 'MODAL_TRANSFER_ERROR';
}
