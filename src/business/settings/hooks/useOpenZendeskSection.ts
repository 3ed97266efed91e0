import { Platform } from 'react-native';
import { useIdentifyUser } from '@/business/settings/hooks/useIdentifyUser';
import { helpCentre } from '@/platform/help-centre';

/** Gives the function that opens a list of articles of the help centre, one of `ZENDESK.HelpSections`. */
export function useOpenZendeskSection(): (id: number) => void {
  useIdentifyUser();
  return (id) => helpCentre.openZendeskSection(Platform.OS === 'android' ? String(id) : id);
}
