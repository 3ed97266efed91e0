import { ScaActionVerification } from '@/business/sca/components/ScaActionVerification';
import { useTransferSca } from '@/business/sca/hooks/useTransferSca';
import { ScaActionType } from '@/business/sca/scaConstants';

/** The last step of a transfer: the customer approves it, and it is sent. */
export function TransferScaVerificationScreen() {
  return <ScaActionVerification {...useTransferSca()} type={ScaActionType.NEW_TRANSFER} />;
}
