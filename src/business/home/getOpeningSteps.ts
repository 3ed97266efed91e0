import { EnumBasicKycStepStatus } from '@/business/corporate/corporateConstants';
import type { CorporateLifecycle, KycStepStatus } from '@/business/corporate/corporateTypes';

type Steps = Record<'company' | 'activity' | 'identity' | 'card', KycStepStatus>;

/** The steps to an account. Not every company is asked about its activity: without an answer, that step is done. */
export function getOpeningSteps(lifecycle: CorporateLifecycle | null): Steps | undefined {
  const steps = lifecycle?.KYCStepStatus;
  return steps && { ...steps, activity: steps.activity ?? EnumBasicKycStepStatus.DONE };
}
