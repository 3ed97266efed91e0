import { ROUTES } from '@/app/routes/ROUTES';
import { StepFunnel } from '@/business/corporate/components/StepFunnel';
import type { StepRoute } from '@/ui/steps/useStepNavigatorDeprecated';
import { SubBankConfirmation } from './SubBankConfirmation';
import { SubBankSearch } from './SubBankSearch';

const { SUBBANK_CONFIRMATION, SUBBANK_SEARCH } = ROUTES.SUBBANK_VALIDATION;

const STEPS: StepRoute[] = [
  { route: SUBBANK_CONFIRMATION, step: 0.5, component: SubBankConfirmation },
  { route: SUBBANK_SEARCH, step: 1, component: SubBankSearch },
];

/** Has the customers of the banking group say which of its regional banks is theirs. */
export function SubBankValidationScreen() {
  return <StepFunnel steps={STEPS} />;
}
