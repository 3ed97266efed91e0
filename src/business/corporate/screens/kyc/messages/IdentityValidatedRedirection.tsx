import { useState } from 'react';
import { useSelector } from 'react-redux';
import { selectCorporateLifecycle } from '@/business/corporate/corporateSelectors';
import { OPENED_ACCOUNT_PAGES } from '@/business/corporate/screens/kyc/card/openedAccountPages';
import { useFetchCorporateLifecycle } from '@/business/corporate/screens/kyc/hooks/useFetchCorporateLifecycle';
import { ArrowLeft } from '@/ui/icons/ArrowLeft';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from '@/ui/modals/Modal';
import { StepNavigatorDeprecated } from '@/ui/steps/StepNavigatorDeprecated';
import { type StepRoute, useStepNavigatorDeprecated } from '@/ui/steps/useStepNavigatorDeprecated';
import { ValidatedIdentification } from './ValidatedIdentification';

const GREETING: StepRoute[] = [
  { route: 'MODAL_KYC_VALIDATED_IDENTIFICATION', step: 0.2, component: ValidatedIdentification },
];
/** What awaits the user once the identity is checked: a greeting, or the account if it has been opened meanwhile. */
export function IdentityValidatedRedirection() {
  const [, { isLoading }] = useFetchCorporateLifecycle();
  const lifecycle = useSelector(selectCorporateLifecycle);
  const [isOpened, setIsOpened] = useState(false);
  // The pages of the account load the lifecycle again themselves: nothing leads back to the greeting.
  if (!isOpened && !isLoading && lifecycle?.KYCStepStatus?.card === 'done') setIsOpened(true);
  const steps = isOpened ? OPENED_ACCOUNT_PAGES : GREETING;
  const { step, isFirstStep, onStepChange } = useStepNavigatorDeprecated(steps);
  // A new list counts from its first page on, before that page has told that it is in front.
  const isFirst = isFirstStep || !steps.includes(step);

  return (
    <Modal backIcon={isFirst ? Cross : ArrowLeft}>
      <StepNavigatorDeprecated routes={steps} onStepChange={onStepChange} />
    </Modal>
  );
}
