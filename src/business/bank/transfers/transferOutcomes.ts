import { getErrorCode } from '@/core/errors/getErrorCode';
import { navigationRef } from '@/core/navigation/navigationRef';
import { isRefusal } from '@/core/sagas/giveOrder';

const REFUSALS = {
  outbound_payment_limit_exceeded: 'MODAL_TRANSFER_LIMIT_EXCEEDED',
  outbound_payment_blocked: 'MODAL_TRANSFER_BLOCKED',
  outbound_payment_blocked_insufficient_balance: 'MODAL_TRANSFER_BLOCKED_BALANCE',
  outbound_payment_invalid_iban_or_bic: 'MODAL_TRANSFER_INVALID_BENEFICIARY',
} as const;

const isKnown = (code: string): code is keyof typeof REFUSALS => code in REFUSALS;

/** So that nobody sends the same transfer again from there. */
const closeFunnel = () =>
  navigationRef.navigate('APP', {
    screen: 'TABBAR',
    params: { screen: 'TABBAR_BANK', params: { screen: 'BANK_ACCOUNTS' } },
  });

export function showTransferSent() {
  closeFunnel();
  navigationRef.navigate('MODAL_TRANSFER_CONFIRM');
}

/** Unless `isUnsent`, the money may have left. */
export function showTransferError({ isUnsent }: { isUnsent: boolean }) {
  closeFunnel();
  navigationRef.navigate('MODAL_TRANSFER_ERROR', { isUnsent });
}

/** Tells why a transfer has failed, as far as the bank has said it. */
export function showTransferFailure(error: unknown) {
  const code = String(getErrorCode(error));
  if (!isKnown(code)) {
    showTransferError({ isUnsent: isRefusal(error) });
    return;
  }
  closeFunnel();
  navigationRef.navigate(REFUSALS[code]);
}
