import { useState } from 'react';
import { useSelector } from 'react-redux';
import { selectCorporateLifecycle } from '@/business/corporate/corporateSelectors';
import { useFetchCorporateLifecycle } from '@/business/corporate/screens/kyc/hooks/useFetchCorporateLifecycle';
import { ArrowLeft } from '@/ui/icons/ArrowLeft';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from '@/ui/modals/Modal';
import { loadStandIn } from '@/ui/stand-ins/loadStandIn';
import { StepNavigatorDeprecated } from '@/ui/steps/StepNavigatorDeprecated';
import { type StepRoute, useStepNavigatorDeprecated } from '@/ui/steps/useStepNavigatorDeprecated';
import { ValidatedIdentification } from './ValidatedIdentification';

const GREETING: StepRoute[] = [
  { route: 'MODAL_KYC_VALIDATED_IDENTIFICATION', step: 0.2, component: ValidatedIdentification },
];
const OPENED_ACCOUNT: StepRoute[] = [
  // STAND-IN KYC_CARD_SUCCESS_OFFER
  { route: 'KYC_CARD_SUCCESS_OFFER', step: 0.8, component: loadStandIn() },
  // STAND-IN KYC_CARD_IBAN
  { route: 'KYC_CARD_IBAN', step: 0.82, component: loadStandIn() },
  // STAND-IN KYC_CARD_DELIVERY_INFOS
  { route: 'KYC_CARD_DELIVERY_INFOS', step: 0.84, component: loadStandIn() },
];

/** What awaits the user once the identity is checked: a greeting, or the account if it has been opened meanwhile. */
export function IdentityValidatedRedirection() {
  const [, { isLoading }] = useFetchCorporateLifecycle();
  const lifecycle = useSelector(selectCorporateLifecycle);
  const [isOpened, setIsOpened] = useState(false);
  // The pages of the account load the lifecycle again themselves: nothing leads back to the greeting.
  if (!isOpened && !isLoading && lifecycle?.KYCStepStatus?.card === 'done') setIsOpened(true);
  const steps = isOpened ? OPENED_ACCOUNT : GREETING;
  const { step, isFirstStep, onStepChange } = useStepNavigatorDeprecated(steps);
  // A new list counts from its first page on, before that page has told that it is in front.
  const isFirst = isFirstStep || !steps.includes(step);

  return (
    <Modal backIcon={isFirst ? Cross : ArrowLeft}>
      <StepNavigatorDeprecated routes={steps} onStepChange={onStepChange} />
    </Modal>
  );
}
