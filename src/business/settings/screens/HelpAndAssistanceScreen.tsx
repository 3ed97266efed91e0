/*
 * Shows `ContactSupport` as a scrollable page; its title comes from the header in
 * `settingsRoutes`.
 */
import { ContactSupport } from '@/business/settings/components/ContactSupport';
import { WhitePage } from '@/ui/pages/WhitePage';

export function HelpAndAssistanceScreen() {
  return (
    <WhitePage isScrollable headerSize="large" outsideTabNavigation>
      <ContactSupport />
    </WhitePage>
  );
}
