/*
 * Wraps `ContactSupport` in a modal closed by a cross. `HelpAndAssistanceScreen` shows the same
 * component as a page, so a change to it appears in both.
 */
import { ContactSupport } from '@/business/settings/components/ContactSupport';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from '@/ui/modals/Modal';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { ModalScrollView } from '@/ui/modals/ModalScrollView';

/** Help for whoever is stuck on the screen beneath, signed in or not. */
export function ContactSupportModalScreen() {
  const { t } = useTranslation();
  // The title is drawn here because the `MODAL_CONTACT_SUPPORT` route declares no header, unlike
  // the page, which gets the same text from its route.
  return (
    <Modal backIcon={Cross}>
      <ModalHeader>
        <Typography.Text
          text={t('screens.helpAndAssistance.title')}
          role="heading"
          family="MONTSERRAT_BOLD"
          weight="H4"
        />
      </ModalHeader>
      <ModalScrollView>
        <ContactSupport />
      </ModalScrollView>
    </Modal>
  );
}
