import { useSelector } from 'react-redux';
import { EnumBasicKycStepStatus } from '@/business/corporate/corporateConstants';
import { selectCorporateLifecycle } from '@/business/corporate/corporateSelectors';

/** Whether the own account is open: the company, its owner's identity and the card are settled. */
export function useIsKycValidated(): boolean {
  const steps = useSelector(selectCorporateLifecycle)?.KYCStepStatus;
  return (
    !!steps &&
    [steps.company, steps.identity, steps.card].every((status) => status === EnumBasicKycStepStatus.DONE)
  );
}
