import { useIdentifyUser } from '@/business/settings/hooks/useIdentifyUser';
import { helpCentre } from '@/platform/help-centre';

/** Gives the function that opens an article of the help centre, one of `ZENDESK.HelpArticles`. */
export function useOpenZendeskArticle(): (id: string) => void {
  useIdentifyUser();
  return (id) => helpCentre.openZendeskArticle(id);
}
