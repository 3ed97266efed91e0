import { useState } from 'react';
import { useSelector } from 'react-redux';
import { ActionRequest } from '@/business/sca/components/ActionRequest';
import { VerifyPinCode } from '@/business/sca/components/VerifyPinCode';
import { useGetModirumMessages } from '@/business/sca/hooks/useGetModirumMessages';
import type { ScaActionType } from '@/business/sca/scaConstants';
import { selectIsMainDevice } from '@/business/sca/scaSelectors';
import type { ScaMessage } from '@/business/sca/scaTypes';
import { ConditionalDisplay } from '@/design-system/components/loaders/ConditionalDisplay';

type ScaActionVerificationProps = {
  modirumMessage?: ScaMessage;
  actionId?: string;
  type: ScaActionType;
  onError: () => void;
  onExpire: () => void;
};

/** Nothing to do here: whoever gave the order follows its approval, and goes on by itself. */
const goOn = () => {};

/**
 * Has the user approve an operation that the bank holds back: here on the main phone, or there, while this one waits.
 * All but `type` comes from `useTransferSca` or `useAddBeneficiarySca`.
 */
export function ScaActionVerification({
  modirumMessage,
  actionId,
  type,
  onError,
  onExpire,
}: ScaActionVerificationProps) {
  useGetModirumMessages();
  const isMainDevice = useSelector(selectIsMainDevice);
  // It leaves the list with its answer, and an older one that looks the same must not take its place.
  const [answered, setAnswered] = useState<ScaMessage>();
  const message = answered ?? modirumMessage;

  function renderContent() {
    if (!actionId) return null;
    if (!isMainDevice) {
      const outcomes = { actionApproved: goOn, actionRejected: onError, actionExpired: onExpire };
      return <ActionRequest actionId={actionId} type={type} {...outcomes} />;
    }
    if (!message) return null;
    return (
      <VerifyPinCode
        modirumMessage={message}
        onAnswer={setAnswered}
        onSuccess={goOn}
        onError={onError}
        onExpire={onExpire}
      />
    );
  }

  const content = renderContent();
  return <ConditionalDisplay display={content !== null}>{content}</ConditionalDisplay>;
}
