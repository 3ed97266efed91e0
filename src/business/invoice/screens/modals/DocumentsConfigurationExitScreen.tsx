import { openInvoices } from '@/business/invoice/screens/summary/openInvoices';
import { useTranslation } from '@/core/texts/I18n';
import { EnumModalSize } from '@/ui/modals/EnumModalSize';
import { MessageModal } from '@/ui/modals/MessageModal';

const TEXTS = 'screens.documentsConfiguration.common';

/** Asks before the user leaves the set-up of their documents. What they have saved stays. */
export function DocumentsConfigurationExitScreen() {
  const { t } = useTranslation();
  return (
    <MessageModal
      size={EnumModalSize.SMALL}
      title={t(`${TEXTS}.exitModal.title`)}
      text={t(`${TEXTS}.exitModal.body`)}
      buttons={[
        // The page that opens closes the modal, and the set-up beneath it.
        { label: t(`${TEXTS}.quit`), staysOpen: true, onPress: openInvoices },
        { label: t(`${TEXTS}.exitModal.continueConfiguring`) },
      ]}
    />
  );
}
