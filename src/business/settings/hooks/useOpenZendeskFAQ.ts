import { useIdentifyUser } from '@/business/settings/hooks/useIdentifyUser';
import { helpCentre } from '@/platform/help-centre';

/** Gives the function that opens the home of the help centre. */
export function useOpenZendeskFAQ(): () => void {
  useIdentifyUser();
  return () => helpCentre.openZendeskFAQ();
}
