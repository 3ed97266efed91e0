import { useIdentifyUser } from '@/business/settings/hooks/useIdentifyUser';
import { helpCentre } from '@/platform/help-centre';

/** Gives the function that opens the conversation with the support team. */
export function useOpenZendeskSupport(): () => void {
  useIdentifyUser();
  return () => helpCentre.openZendeskSupport();
}
