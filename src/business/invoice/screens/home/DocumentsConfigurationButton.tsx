/*
 * Shows a notification card that takes the user to the configuration of the documents. A press
 * reads the step to start from, navigates with it and then records the start in analytics.
 */
import { useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { readConfigurationStep } from '@/business/invoice/readConfigurationStep';
import { LocalNotification } from '@/business/notifications/components/LocalNotification';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { trackEvent } from '@/core/analytics/trackEvent';
import { useTranslation } from '@/core/texts/I18n';
import { Invoices } from '@/ui/icons/Invoices';

/** Leads into the set-up of the documents, where the user stopped. */
export function DocumentsConfigurationButton() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const dispatch = useDispatch();

  async function open() {
    // The argument is awaited before the call, so the screen opens only once the step is read, and
    // it is read afresh at each press. Should the read reject, neither the navigation nor the
    // event below happens.
    navigate('INVOICE_DOCUMENTS_CONFIGURATION', { initialStep: await readConfigurationStep() });
    dispatch(trackEvent({ eventType: EnumTrackedEvents.START_TUTO_CONFIG_INVOICE }));
  }
  return (
    <LocalNotification
      notificationKey="CONFIGURATION_DOCUMENTS_NOTIFICATION"
      theme="default"
      variant="icon"
      icon={Invoices}
      label={t('invoice.configurationCta.title')}
      subText={t('invoice.configurationCta.action')}
      onPress={open}
    />
  );
}
