/*
 * A card that notes the user's interest and then opens the invoicing modal of the tour.
 * `HomeProductTour` decides whether it is drawn, and asks about deletion by the same key that is
 * given here: the two must stay equal.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { LocalNotification } from '@/business/notifications/components/LocalNotification';
import { EnumProductTourTrackedEvents } from '@/core/analytics/EnumProductTourTrackedEvents';
import { useTracking } from '@/core/analytics/useTracking';
import { useTranslation } from '@/core/texts/I18n';
import { Invoices } from '@/ui/icons/Invoices';

/** Proposes a first quote or invoice. */
export function NotificationCreateDocument() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const { trackAmplitude } = useTracking();
  return (
    <LocalNotification
      notificationKey="CREATE_DOCUMENT_NOTIFICATION"
      theme="primary"
      variant="icon"
      icon={Invoices}
      label={t('screens.home.productTour.createDocument.title')}
      subText={t('screens.home.productTour.createDocument.cta')}
      onPress={() => {
        // Tracked on each press and before the move, whether or not a document is made afterwards.
        trackAmplitude(EnumProductTourTrackedEvents.PRODUCT_TOUR_INVOICING_INTEREST, 'SCREEN');
        navigate('MODAL_PRODUCT_TOUR_INVOICING');
      }}
    />
  );
}
