/*
 * A card that notes the user's interest and then opens the accounting modal of the tour.
 * `HomeProductTour` draws it while the account is being opened and no other bank is connected, and
 * finds out by the same key whether it was deleted.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { LocalNotification } from '@/business/notifications/components/LocalNotification';
import { EnumProductTourTrackedEvents } from '@/core/analytics/EnumProductTourTrackedEvents';
import { useTracking } from '@/core/analytics/useTracking';
import { useTranslation } from '@/core/texts/I18n';
import { VatCalculator } from '@/ui/icons/VatCalculator';

/** Proposes an account whose operations make the books. */
export function NotificationManageAccounting() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const { trackAmplitude } = useTracking();
  return (
    <LocalNotification
      notificationKey="MANAGE_ACCOUNTING_NOTIFICATION"
      theme="primary"
      variant="icon"
      icon={VatCalculator}
      label={t('screens.home.productTour.manageAccounting.title')}
      subText={t('screens.home.productTour.manageAccounting.cta')}
      onPress={() => {
        // Tracked before the move, so a press counts even if the user leaves the modal at once.
        trackAmplitude(EnumProductTourTrackedEvents.PRODUCT_TOUR_ACCOUNTING_INTEREST, 'SCREEN');
        navigate('MODAL_PRODUCT_TOUR_ACCOUNTING');
      }}
    />
  );
}
