import { ArrowLeft } from '@/ui/icons/ArrowLeft';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from '@/ui/modals/Modal';
import type { StepWrapperProps } from './createStepNavigator';
import { KycModalStepWrapper } from './KycModalStepWrapper';

type ModalStepWrapperProps = StepWrapperProps & { withBackArrow?: boolean };

/** A funnel in a modal card: the cross of its first step closes it, the arrow of the others leads back one step. */
export function ModalStepWrapper({ withBackArrow = true, ...props }: ModalStepWrapperProps) {
  const backIcon = props.state.index === 0 ? Cross : ArrowLeft;
  return (
    <Modal backIcon={withBackArrow ? backIcon : undefined}>
      <KycModalStepWrapper {...props} />
    </Modal>
  );
}
