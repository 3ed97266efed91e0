import type { getTransferErrorModal } from '@/business/bank/transfers/getTransferErrorModal';
import { navigationRef } from '@/core/navigation/navigationRef';

/** Closes the funnel, so that nobody sends the same transfer again from there, and tells how it ended. */
export function showTransferOutcome(
  modal: ReturnType<typeof getTransferErrorModal> | 'MODAL_TRANSFER_CONFIRM',
) {
  navigationRef.navigate('APP', {
    screen: 'TABBAR',
    params: { screen: 'TABBAR_BANK', params: { screen: 'BANK_ACCOUNTS' } },
  });
  navigationRef.navigate(modal);
}
