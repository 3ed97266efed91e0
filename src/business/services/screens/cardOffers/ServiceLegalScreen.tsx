/*
 * Fills the page of a card offer with a picture, a headline and a short list of legal services.
 */
import { CardOfferPage } from '@/business/services/components/CardOfferPage';
import { useTranslation } from '@/core/texts/I18n';
import { KeyPointsList } from '@/ui/block/KeyPointsList';
import { Law } from '@/ui/pictures/Law';

const GROUP = 'screens.serviceLegal';

/** The legal and administrative help that comes with a bank card. */
export function ServiceLegalScreen() {
  const { t } = useTranslation();
  // The three indexes have to match the entries under `keyPoints`; a further text needs its index
  // here.
  return (
    <CardOfferPage
      picture={<Law />}
      headline={t(`${GROUP}.descriptionHeader`)}
      button={t(`${GROUP}.offerButton`)}
    >
      <KeyPointsList keyPoints={[0, 1, 2].map((index) => t(`${GROUP}.keyPoints.${index}`))} />
    </CardOfferPage>
  );
}
