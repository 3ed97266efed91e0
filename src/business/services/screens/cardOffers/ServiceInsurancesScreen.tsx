/*
 * Presents the insurance of a basic and an extended card on one page, each as a title with its
 * list of key points, inside the frame that `CardOfferPage` provides.
 */
import { CardOfferPage } from '@/business/services/components/CardOfferPage';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { KeyPointsList } from '@/ui/block/KeyPointsList';
import { Umbrella } from '@/ui/pictures/Umbrella';

const GROUP = 'screens.serviceInsurances';

/** What the two bank cards insure. */
export function ServiceInsurancesScreen() {
  const { t } = useTranslation();
  // A plain function that returns an element, not a component, so calling it while drawing doesn't
  // create a new type for React to mount.
  const name = (text: string) => (
    <Typography.Text
      text={text}
      family="MONTSERRAT_SEMIBOLD"
      weight="H5"
      color={THEME.info[400]}
      style={{ marginTop: 16, marginHorizontal: 24 }}
    />
  );
  // The indexes are written out and have to match the texts: 3 asks for `basicOfferKeyPoints.3`. A
  // fifth point in the texts stays unseen until 4 is added here.
  return (
    <CardOfferPage
      picture={<Umbrella />}
      headline={t(`${GROUP}.descriptionHeader`)}
      button={t(`${GROUP}.offerButton`)}
    >
      {name(t(`${GROUP}.basicOffer`))}
      <KeyPointsList
        keyPoints={[0, 1, 2, 3].map((index) => t(`${GROUP}.basicOfferKeyPoints.${index}`))}
        style={{ marginVertical: 8 }}
      />
      {name(t(`${GROUP}.extendedOffer`))}
      <KeyPointsList
        keyPoints={[0, 1, 2].map((index) => t(`${GROUP}.extendedOfferKeyPoints.${index}`))}
        style={{ marginVertical: 8 }}
      />
    </CardOfferPage>
  );
}
