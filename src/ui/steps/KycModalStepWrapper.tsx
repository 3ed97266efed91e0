import { ModalHeader } from '@/ui/modals/ModalHeader';
import type { StepWrapperProps } from './createStepNavigator';
import { StepHeading } from './StepHeading';

/** For a funnel inside a modal that draws the card and the way back itself. */
export function KycModalStepWrapper({ title, step, children }: StepWrapperProps) {
  return (
    <>
      <ModalHeader>
        <StepHeading title={title} step={step} />
      </ModalHeader>
      {children}
    </>
  );
}
