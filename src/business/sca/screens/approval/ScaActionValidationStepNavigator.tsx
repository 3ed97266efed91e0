import { useEffect, useEffectEvent, useState } from 'react';
import type { ScreenProps } from '@/app/routes/records';
import { useKeepDraft } from '@/business/invoice/hooks/useKeepDraft';
import { GenericVerifyPinCodeScreen } from '@/business/sca/screens/approval/GenericVerifyPinCodeScreen';
import { ScaActionValidation } from '@/business/sca/screens/approval/ScaActionValidation';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useCloseModal } from '@/core/navigation/useCloseModal';
import { useIsOrderRunning } from '@/core/navigation/useIsOrderRunning';
import { useReplaceModal } from '@/core/navigation/useReplaceModal';
import { ArrowLeft } from '@/ui/icons/ArrowLeft';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from '@/ui/modals/Modal';
import { ModalBody } from '@/ui/modals/ModalBody';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { StepNavigatorDeprecated } from '@/ui/steps/StepNavigatorDeprecated';
import { useStepNavigatorDeprecated } from '@/ui/steps/useStepNavigatorDeprecated';

/** Shows on the main phone what is asked in the user's name, and has them accept or refuse it. */
export function ScaActionValidationStepNavigator({
  navigation,
  route,
}: ScreenProps<'MODAL_SCA_ACTION_VALIDATION'>) {
  const { modirumMessage } = route.params;
  const [props] = useState({ modirumMessage });
  const [steps] = useState([
    { route: 'SCA_ACTION_VALIDATION', step: 1 / 3, component: ScaActionValidation, props },
    { route: 'VERIFY_PINCODE', step: 2 / 3, component: GenericVerifyPinCodeScreen, props },
  ]);
  const { isFirstStep, onStepChange } = useStepNavigatorDeprecated(steps);
  const { closeModal } = useCloseModal();
  const replaceModal = useReplaceModal();
  const keepDraft = useKeepDraft();

  // A push can bring another request here. The secret code must never approve it in place of the one on the screen.
  const isOther = modirumMessage.messageId !== props.modirumMessage.messageId;
  const isOrderRunning = useIsOrderRunning();
  const openOther = useEffectEvent(() => {
    if (!isOrderRunning) {
      replaceModal('MODAL_SCA_ACTION_VALIDATION', { modirumMessage });
      return;
    }
    // Above the answer that is being sent: in its place, nobody would learn the outcome.
    navigation.setParams(props);
    navigation.push('MODAL_SCA_ACTION_VALIDATION', { modirumMessage });
  });
  useEffect(() => {
    if (isOther) openOther();
  }, [isOther]);

  function leave() {
    if (!isFirstStep) return closeModal();
    // The page of a running order lies beneath, and has to tell the outcome.
    if (isOrderRunning) return;
    keepDraft();
    navigationRef.navigate('TABBAR_HOME');
  }

  return (
    <Modal backIcon={isFirstStep ? Cross : ArrowLeft} additionalBackAction={leave}>
      <ModalHeader />
      <ModalBody padding={0}>
        <StepNavigatorDeprecated routes={steps} onStepChange={onStepChange} />
      </ModalBody>
    </Modal>
  );
}
