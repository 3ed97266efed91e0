import { useSelector } from 'react-redux';
import { EnumBasicKycStepStatus } from '@/business/corporate/corporateConstants';
import { selectCorporateLifecycle } from '@/business/corporate/corporateSelectors';

/** Whether a step on the way to an account was refused. */
export function useIsKycRefused(): boolean {
  const steps = useSelector(selectCorporateLifecycle)?.KYCStepStatus;
  return Object.values(steps ?? {}).includes(EnumBasicKycStepStatus.REFUSED);
}
