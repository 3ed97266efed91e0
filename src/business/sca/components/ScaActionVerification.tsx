import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ActionRequest } from '@/business/sca/components/ActionRequest';
import { VerifyPinCode } from '@/business/sca/components/VerifyPinCode';
import { type FoundRequest, isSameName } from '@/business/sca/findOwnRequest';
import { useGetModirumMessages } from '@/business/sca/hooks/useGetModirumMessages';
import type { ScaActionType } from '@/business/sca/scaConstants';
import { selectIsMainDevice } from '@/business/sca/scaSelectors';
import { setShownMessageId } from '@/business/sca/scaSlice';
import type { ScaMessage } from '@/business/sca/scaTypes';
import { useInterval } from '@/core/app-state/useInterval';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { ConditionalDisplay } from '@/design-system/components/loaders/ConditionalDisplay';
import { FrontPage } from '@/ui/navigation/TouchRest';

type ScaActionVerificationProps = FoundRequest & {
  actionId?: string;
  type: ScaActionType;
  mainDeviceName: string;
  /** The operation is under way: nothing is left to approve. */
  isSending: boolean;
  /** The customer has approved it on this phone. */
  onApproved: () => void;
  onExpire: () => void;
};

/** Milliseconds in which the bank carries out what was approved. */
const PATIENCE = 10_000;

/**
 * Has the user approve an operation that the bank holds back: here on the main phone, or there, while this one waits.
 * All but `type` comes from `useTransferSca` or `useAddBeneficiarySca`.
 */
export function ScaActionVerification({
  modirumMessage,
  isSure,
  actionId,
  type,
  mainDeviceName,
  isSending,
  onApproved,
  onExpire,
}: ScaActionVerificationProps) {
  const dispatch = useDispatch();
  useGetModirumMessages();
  const isMainDevice = useSelector(selectIsMainDevice);
  // It leaves the list with its answer, and another that looks the same must not take its place.
  const [answered, setAnswered] = useState<FoundRequest>();
  // When nothing comes of the answer, that request was an earlier order's and has come late: this order's own follows.
  const [isInVain, setIsInVain] = useState(false);
  useInterval(() => setIsInVain(true), answered ? PATIENCE : null);
  // The bank carries out what is approved only when asked again: whoever left now would wait for it in vain.
  const [isApproved, setIsApproved] = useState(false);
  useInterval(() => setIsApproved(false), isApproved ? PATIENCE : null);
  useNoWayBack({ isLoading: isApproved && !isSending, isRunning: () => true });
  const receiverOf = (message?: ScaMessage) => message?.signDataConverted?.beneficiaryName;
  const isOwn = isSure || isSameName(receiverOf(modirumMessage), receiverOf(answered?.modirumMessage));
  const request = answered && !(isInVain && isOwn) ? answered : { modirumMessage, isSure };

  const isFocused = useIsFocused();
  const shownId = isFocused ? request.modirumMessage?.messageId : undefined;
  // In the layout: a push that has waited for this request follows at once, and would lay it over its own order.
  useLayoutEffect(() => {
    dispatch(setShownMessageId(shownId));
    return () => void dispatch(setShownMessageId());
  }, [dispatch, shownId]);

  function renderContent() {
    if (!actionId) return null;
    if (!isMainDevice) return <ActionRequest type={type} mainDeviceName={mainDeviceName} />;
    if (!request.modirumMessage || isSending) return null;
    return (
      <VerifyPinCode
        // What was typed or asked for one request is lost with it.
        key={request.modirumMessage.messageId}
        modirumMessage={request.modirumMessage}
        isUnseen={!request.isSure}
        onAnswer={() => setAnswered(request)}
        onSuccess={() => {
          setIsApproved(true);
          onApproved();
        }}
        onExpire={onExpire}
      />
    );
  }

  const content = renderContent();
  return (
    <>
      {/* A request may take another's place, for which a touch was meant. */}
      <FrontPage pageKey={request.modirumMessage?.messageId ?? ''} />
      <ConditionalDisplay display={content !== null}>{content}</ConditionalDisplay>
    </>
  );
}
