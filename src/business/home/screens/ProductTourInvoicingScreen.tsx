/*
 * Presents invoicing as one step of the product tour: a modal with a picture, a short text and two
 * buttons. The primary button leads to the set-up of the documents, the secondary one to the main
 * invoice page in the tab bar. Each press reports its own tracking event before it navigates, so
 * the choice is recorded even when the navigation comes later.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { TourModal } from '@/business/home/components/TourModal';
import { InvoicingTour } from '@/business/home/pictures/InvoicingTour';
import { readConfigurationStep } from '@/business/invoice/readConfigurationStep';
import { EnumProductTourTrackedEvents } from '@/core/analytics/EnumProductTourTrackedEvents';
import { useTracking } from '@/core/analytics/useTracking';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';

export function ProductTourInvoicingScreen() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const { trackAmplitude } = useTracking();

  // Both lead to pages under the modal, which closes it.
  async function configure() {
    trackAmplitude(EnumProductTourTrackedEvents.PRODUCT_TOUR_INVOICING_CONFIGURATION, 'SCREEN');
    // The saved step is awaited before navigate is called, so the modal stays up until it has been
    // read. If the reading rejects, no page opens, though the event has already been reported.
    navigate('INVOICE_DOCUMENTS_CONFIGURATION', { initialStep: await readConfigurationStep() });
  }
  function createDocument() {
    trackAmplitude(EnumProductTourTrackedEvents.PRODUCT_TOUR_INVOICING_CREATE_DOCUMENT, 'SCREEN');
    // The params are nested like the navigators: TABBAR opens its tab TABBAR_INVOICE, which shows
    // INVOICE_MAIN.
    navigate('TABBAR', { screen: 'TABBAR_INVOICE', params: { screen: 'INVOICE_MAIN' } });
  }

  return (
    <TourModal
      heading={t('screens.home.productTour.createDocument.modal.heading')}
      picture={InvoicingTour}
      title={t('screens.home.productTour.createDocument.modal.title')}
      primary={{ label: t('screens.home.productTour.createDocument.modal.primaryCta'), onPress: configure }}
      secondary={{
        label: t('screens.home.productTour.createDocument.modal.secondaryCta'),
        onPress: createDocument,
      }}
    >
      <Typography.Text
        text={t('screens.home.productTour.createDocument.modal.description')}
        family="MUKTA_REGULAR"
        weight="H4"
        centered
        style={{ lineHeight: scaleUsingWidth(22) }}
      />
    </TourModal>
  );
}
