/*
 * Second step of answering a request: the user proves who they are, and `VerifyPinCode` reports
 * success, expiry or an error. The answer chosen in the step before arrives as `approve` in the
 * route's parameters, the request itself in `routeProps`. The outcome, the answer and the type of
 * the request together pick the modal that takes over.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { VerifyPinCode } from '@/business/sca/components/VerifyPinCode';
import { isReadable } from '@/business/sca/isReadable';
import { fetchMessages } from '@/business/sca/scaActions';
import type { ScaMessage } from '@/business/sca/scaTypes';
import { useCloseModal } from '@/core/navigation/useCloseModal';
import { useReplaceModal } from '@/core/navigation/useReplaceModal';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';

/**
 * The outer keys are the values of a message's `type`. Each entry needs the same three inner keys,
 * since `show` takes its argument type from `login` alone and looks it up in whichever entry
 * applies.
 */
const RESULTS = {
  login: {
    accepted: 'MODAL_CONNECTION_SUCCESS',
    refused: 'MODAL_CONNECTION_REJECTED',
    expired: 'MODAL_CONNECTION_EXPIRED',
  },
  addBeneficiary: {
    accepted: 'MODAL_ADD_BENEFICIARY_SUCCESS',
    refused: 'MODAL_ADD_BENEFICIARY_REJECTED',
    expired: 'MODAL_ADD_BENEFICIARY_EXPIRED',
  },
  paymentRequest: {
    accepted: 'MODAL_TRANSFER_SUCCESS',
    refused: 'MODAL_TRANSFER_REJECTED',
    expired: 'MODAL_TRANSFER_EXPIRED',
  },
  onlinePayment: {
    accepted: 'MODAL_ONLINE_PAYMENT_SUCCESS',
    refused: 'MODAL_ONLINE_PAYMENT_REJECTED',
    expired: 'MODAL_ONLINE_PAYMENT_EXPIRED',
  },
} as const;

type PageProps = StepPageProps<{ approve: boolean }, { modirumMessage: ScaMessage }>;

/** Has the user confirm the answer, and tells them what has become of the operation. */
export function GenericVerifyPinCodeScreen({ onFocus, route, routeProps }: PageProps) {
  const dispatch = useDispatch();
  const { closeModal } = useCloseModal();
  const replaceModal = useReplaceModal();
  useFocusEffect(onFocus);
  const { modirumMessage: message } = routeProps!;
  const approve = route.params?.approve;

  function show(result: keyof (typeof RESULTS)['login']) {
    // Comes before the check below, so that the list is asked for anew after an unreadable request
    // too.
    dispatch(fetchMessages());
    // Of a request that can't be read, no result would be sure to be true.
    if (!isReadable(message)) return closeModal();
    const { beneficiaryName, amount } = message.signDataConverted;
    // A refused `paymentRequest` ends in MODAL_TRANSFER_REJECTED, which puts both parameters into
    // its sentence.
    replaceModal(RESULTS[message.type][result], { beneficiaryName, amount });
  }

  return (
    <VerifyPinCode
      modirumMessage={message}
      approve={approve}
      onSuccess={() => show(approve ? 'accepted' : 'refused')}
      onExpire={() => show('expired')}
      onError={() => replaceModal('MODAL_TECHNICAL_ERROR')}
    />
  );
}
