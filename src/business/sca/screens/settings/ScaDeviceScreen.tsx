/*
 * Shows the trusted phone in a modal of two steps, the details first and then the way to change
 * it. The step in front, reported through onStepChange, decides the title and whether the icon
 * closes or goes back.
 */
import { useTranslation } from '@/core/texts/I18n';
import { ArrowLeft } from '@/ui/icons/ArrowLeft';
import { Cross } from '@/ui/icons/Cross';
import { EnumModalSize } from '@/ui/modals/EnumModalSize';
import { Modal } from '@/ui/modals/Modal';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { StepHeading } from '@/ui/steps/StepHeading';
import { StepNavigatorDeprecated } from '@/ui/steps/StepNavigatorDeprecated';
import { type StepRoute, useStepNavigatorDeprecated } from '@/ui/steps/useStepNavigatorDeprecated';
import { ChangeDeviceScreen } from './ChangeDeviceScreen';
import { DeviceInformationScreen } from './DeviceInformationScreen';

/**
 * Declared outside the component, so the hook and the navigator get the same array on every
 * render. The second step has no withTitle, which leaves the modal's heading without a title
 * there.
 */
const STEPS: StepRoute[] = [
  { route: 'SCA_DEVICE_INFORMATION', step: 0.5, component: DeviceInformationScreen, withTitle: true },
  { route: 'SCA_CHANGE_DEVICE', step: 1, component: ChangeDeviceScreen },
];

/** The trusted phone, and how to change it. */
export function ScaDeviceScreen() {
  const { t } = useTranslation();
  const { step, isFirstStep, onStepChange } = useStepNavigatorDeprecated(STEPS);
  return (
    <Modal size={EnumModalSize.SMALL} backIcon={isFirstStep ? Cross : ArrowLeft}>
      <ModalHeader>
        <StepHeading title={step.withTitle ? t('screens.userSettings.security.title') : undefined} />
      </ModalHeader>
      <StepNavigatorDeprecated routes={STEPS} onStepChange={onStepChange} />
    </Modal>
  );
}
