/*
 * Presents the accounting tour and sends the user on to one of two places: the opening of an
 * account or the connection of an existing one. Both handlers track the choice first and then
 * leave the tour. The company's features decide on the key points, and the state of its account
 * opening decides where the primary button leads.
 */
import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { selectCorporate } from '@/business/corporate/corporateSelectors';
import { useHasStartedAccountOpening } from '@/business/corporate/hooks/useHasStartedAccountOpening';
import { TourModal } from '@/business/home/components/TourModal';
import { AccountingTour } from '@/business/home/pictures/AccountingTour';
import { EnumProductTourTrackedEvents } from '@/core/analytics/EnumProductTourTrackedEvents';
import { useTracking } from '@/core/analytics/useTracking';
import { useTranslation } from '@/core/texts/I18n';
import { InformationContainer } from '@/ui/block/InformationContainer';
import { DownloadArrow } from '@/ui/icons/DownloadArrow';
import { MoneyCoins } from '@/ui/icons/MoneyCoins';
import { Scanner } from '@/ui/icons/Scanner';
import { SendMail } from '@/ui/icons/SendMail';

export function ProductTourAccountingScreen() {
  const { t } = useTranslation();
  const { navigate, replace } = useNavigation<Navigation>();
  const { trackAmplitude } = useTracking();
  const hasStartedOpening = useHasStartedAccountOpening();
  // While the company is not loaded the chain gives undefined, and the comparison makes that
  // false: the key point about declaring stays out until eligibility is certain.
  const mayDeclare = useSelector(selectCorporate)?.features?.isUrssafTDAEEligible === true;
  // Three points for everybody, and a fourth for a company that may declare. The spread of an
  // empty array adds nothing, so the list has no gap to handle.
  const keyPoints = [
    { icon: MoneyCoins, label: t('screens.home.productTour.manageAccounting.modal.keyPoints.0') },
    { icon: Scanner, label: t('screens.home.productTour.manageAccounting.modal.keyPoints.1') },
    { icon: DownloadArrow, label: t('screens.home.productTour.manageAccounting.modal.keyPoints.2') },
    ...(mayDeclare
      ? [{ icon: SendMail, label: t('screens.home.productTour.manageAccounting.modal.tdaeKeyPoint') }]
      : []),
  ];

  // Another modal takes the place of this one: going back from it leads to the home tab.
  function openAccount() {
    // Tracked before leaving, and for both destinations alike: the event does not tell whether the
    // opening had been started.
    trackAmplitude(EnumProductTourTrackedEvents.PRODUCT_TOUR_ACCOUNTING_BANK_ACCOUNT, 'SCREEN');
    // KYC_SELECT_OFFER is no modal but a screen inside APP, beneath the tour. Navigating there
    // closes the tour on the way, so no replace is needed.
    if (hasStartedOpening) replace('MODAL_KYC');
    else navigate('KYC_SELECT_OFFER');
  }
  function connectAccount() {
    trackAmplitude(EnumProductTourTrackedEvents.PRODUCT_TOUR_ACCOUNTING_EXISTING_ACCOUNT, 'SCREEN');
    replace('MODAL_CHOOSE_AGGREGATED_ACCOUNT');
  }

  return (
    <TourModal
      heading={t('screens.home.productTour.manageAccounting.modal.heading')}
      picture={AccountingTour}
      title={t('screens.home.productTour.manageAccounting.modal.title')}
      primary={{
        label: t('screens.home.productTour.manageAccounting.modal.primaryCta'),
        onPress: openAccount,
      }}
      secondary={{
        label: t('screens.home.productTour.manageAccounting.modal.secondaryCta'),
        onPress: connectAccount,
      }}
    >
      <InformationContainer data={keyPoints} style={{ alignSelf: 'stretch', marginVertical: 0 }} />
    </TourModal>
  );
}
