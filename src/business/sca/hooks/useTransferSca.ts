/*
 * Joins the prepared transfer to the shared flow for guarded operations: it sends the request,
 * says how to recognise the message this causes on the main phone, and names what the customer
 * sees for each outcome. The transfer and the account come from the store, while
 * useGuardedOperation decides when each callback runs.
 */
import { useSelector } from 'react-redux';
import { selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import {
  showTransferError,
  showTransferFailure,
  showTransferSent,
} from '@/business/bank/transfers/transferOutcomes';
import { postTransferRequest } from '@/business/bank/transfers/transfersActions';
import { selectTransfer } from '@/business/bank/transfers/transfersSelectors';
import { isSameName } from '@/business/sca/findOwnRequest';
import { useGuardedOperation } from '@/business/sca/hooks/useGuardedOperation';
import { EnumScaActionEvents, MDMessageType } from '@/business/sca/scaConstants';
import { trackAmplitude } from '@/core/analytics/trackAmplitude';
import { useReplaceModal } from '@/core/navigation/useReplaceModal';

/** Sends the transfer that was prepared, with the customer's approval. */
export function useTransferSca() {
  const transfer = useSelector(selectTransfer);
  const account = useSelector(selectInternalAccount);
  const replaceModal = useReplaceModal();
  // As the main phone gets it: the shortest text of the number.
  const amount = String(transfer.amount);

  return useGuardedOperation({
    marks: {
      // Texts are compared exactly, so a number 12.50 matches "12.5" and not "12.50". A message
      // without readable details has no signDataConverted and can't match.
      isAlike: ({ type, signDataConverted }) =>
        type === MDMessageType.NEW_TRANSFER && signDataConverted?.amount === amount,
      namesReceiver: ({ signDataConverted }) =>
        isSameName(signDataConverted?.beneficiaryName, transfer.receiver?.nameAccount),
    },
    // The approval is spread last, so its fields win over others of the same name. The internal
    // account must be in the store by now.
    send: (approval) => postTransferRequest({ senderAccountId: account!.id, transfer, ...approval }),
    onCarriedOut() {
      trackAmplitude({ eventType: EnumScaActionEvents.SCA_TRANSFER_SUCCESS, eventCategory: 'APPSTATE' });
      showTransferSent();
    },
    onFailed: showTransferFailure,
    onRefused: () =>
      replaceModal('MODAL_TRANSFER_REJECTED', { beneficiaryName: transfer.receiver?.nameAccount, amount }),
    onExpired: () => replaceModal('MODAL_TRANSFER_EXPIRED'),
    onStuck: () => showTransferError({ isUnsent: true }),
  });
}
