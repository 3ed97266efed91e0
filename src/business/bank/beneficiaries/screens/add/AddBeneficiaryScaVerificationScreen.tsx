import { ScaActionVerification } from '@/business/sca/components/ScaActionVerification';
import { useAddBeneficiarySca } from '@/business/sca/hooks/useAddBeneficiarySca';
import { ScaActionType } from '@/business/sca/scaConstants';
import { ValidateBeneficiaryScreen } from './ValidateBeneficiaryScreen';

/** Step of the funnel: the customer proves who adds the beneficiary, on the main phone or with an SMS code. */
export function AddBeneficiaryScaVerificationScreen() {
  const { scaEnabled, ...operation } = useAddBeneficiarySca();
  if (!scaEnabled) return <ValidateBeneficiaryScreen />;
  return <ScaActionVerification {...operation} type={ScaActionType.ADD_BENEFECIARY} />;
}
