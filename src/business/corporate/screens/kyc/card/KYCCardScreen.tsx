/*
 * Runs the steps of the card under one modal header. The same routes must go to the hook that
 * tracks the current step and to the navigator that draws it; the navigator reports each change
 * through onStepChange, and the heading follows.
 */
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { StepHeading } from '@/ui/steps/StepHeading';
import { StepNavigatorDeprecated } from '@/ui/steps/StepNavigatorDeprecated';
import { useStepNavigatorDeprecated } from '@/ui/steps/useStepNavigatorDeprecated';
import { useForgetChosenOffer } from './useForgetChosenOffer';
import { useKycCardRoutes } from './useKycCardRoutes';

/** The last step to an account: its offer, its card, and the account itself. */
export function KYCCardScreen() {
  const routes = useKycCardRoutes();
  useForgetChosenOffer();
  // A step without withTitle or withProgressBar leaves that part of the heading undefined.
  const { step, onStepChange } = useStepNavigatorDeprecated(routes);
  return (
    <>
      <ModalHeader>
        <StepHeading
          title={step.withTitle ? step.title : undefined}
          step={step.withProgressBar ? step.step : undefined}
        />
      </ModalHeader>
      <StepNavigatorDeprecated routes={routes} onStepChange={onStepChange} />
    </>
  );
}
