/*
 * Shows the state of the opening as one card and leads to where it goes on. `describeOpening`
 * makes the texts and the icon from the lifecycle and the offer, and `open` picks the target from
 * the same two, so a change to the cases of one may concern the other.
 */
import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { EnumHomePageCTAStatus, EnumOfferType } from '@/business/corporate/corporateConstants';
import {
  selectCorporateIsEIEIRL,
  selectCorporateLifecycle,
  selectSelectedOfferType,
} from '@/business/corporate/corporateSelectors';
import { describeOpening } from '@/business/home/describeOpening';
import { LocalNotification } from '@/business/notifications/components/LocalNotification';
import { EnumProductTourTrackedEvents } from '@/core/analytics/EnumProductTourTrackedEvents';
import { useTracking } from '@/core/analytics/useTracking';

/** Leads on to the next step of the opening of an account. */
export function NotificationOpenProAccount() {
  const { navigate } = useNavigation<Navigation>();
  const { trackAmplitude } = useTracking();
  const lifecycle = useSelector(selectCorporateLifecycle);
  const offerType = useSelector(selectSelectedOfferType);
  const isSoleTrader = useSelector(selectCorporateIsEIEIRL);
  // Nothing is drawn until an offer is known; the hooks above have run by then.
  if (!offerType) return null;

  function open() {
    trackAmplitude(EnumProductTourTrackedEvents.PRODUCT_TOUR_BANK_ACCOUNT_INTEREST, 'SCREEN');
    // The order counts: with the management tools an offer is chosen first, whatever the next
    // action is.
    if (offerType === EnumOfferType.MANAGEMENT_TOOLS) navigate('KYC_SELECT_OFFER');
    else if (lifecycle?.nextAction === EnumHomePageCTAStatus.ACTIVATE_CARD) navigate('MODAL_CARD_ACTIVATION');
    else navigate('MODAL_KYC');
  }

  return (
    <LocalNotification
      notificationKey="OPEN_PRO_ACCOUNT_NOTIFICATION"
      theme="primary"
      variant="icon"
      isCloseable={false}
      {...describeOpening({ lifecycle, offerType, isSoleTrader })}
      onPress={open}
    />
  );
}
