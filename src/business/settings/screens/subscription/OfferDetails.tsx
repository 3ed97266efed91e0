/*
 * Builds the page of the current offer from three store selectors and a date hook. A single guard
 * decides between an empty page and the full one. The full page has a card with picture, title,
 * monthly price and start date, and hands the offer's type to ProfileInformationOffer, which lists
 * what is included. Nothing is fetched or changed here, so the page follows whatever the store
 * holds.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import {
  selectCorporateActiveSubscription,
  selectCorporateOffer,
  selectCorporateOfferPrice,
} from '@/business/corporate/corporateSelectors';
import { OfferPicture } from '@/business/settings/components/OfferPicture';
import { useSubscriptionDate } from '@/business/settings/hooks/useSubscriptionDate';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { MixedText } from '@/design-system/components/typography/MixedText';
import { Typography } from '@/design-system/components/typography/Typography';
import { ListGroupTitle } from '@/ui/list/ListGroupTitle';
import { ListItemsContainer } from '@/ui/list/ListItemsContainer';
import { WhitePage } from '@/ui/pages/WhitePage';
import { ProfileInformationOffer } from './ProfileInformationOffer';

/** The subscribed offer: what it costs and what it includes. */
export function OfferDetails() {
  const { t } = useTranslation();
  const offer = useSelector(selectCorporateOffer);
  // A price that is missing, empty or 0 is drawn as a dash, "-€ HT/mois", while 29 gives "29€
  // HT/mois".
  const price = useSelector(selectCorporateOfferPrice);
  const hasSubscription = Boolean(useSelector(selectCorporateActiveSubscription));
  // The hooks all stand above the early return, because React needs the same hooks in the same
  // order at each render; one moved below the guard would break as soon as the offer arrives.
  const subscriptionDate = useSubscriptionDate();
  // Without an offer type or an active subscription only the page frame is drawn. The check also
  // narrows the offer, so the code below can read its fields and pass offerType on without a
  // fallback.
  if (!offer?.offerType || !hasSubscription) return <WhitePage headerSize="large" outsideTabNavigation />;

  // Both undefined and 0 mean no trial and leave the bold part empty; 3 adds the free months in
  // brackets after the date.
  const months = offer.trialDuration;
  const grey = { color: THEME.info[400] };
  return (
    <WhitePage
      isScrollable
      headerSize="large"
      outsideTabNavigation
      contentContainerStyle={{ alignItems: 'stretch', paddingTop: scaleUsingHeight(16) }}
    >
      <ListGroupTitle title={t('offers.myOffer')} />
      <ListItemsContainer
        shadowed
        radius={16}
        withDefaultPadding={false}
        containerStyle={{ marginHorizontal: scaleUsingWidth(16), marginBottom: scaleUsingHeight(24) }}
        style={{ gap: scaleUsingHeight(12), padding: scaleUsingWidth(16) }}
      >
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: scaleUsingWidth(16) }}>
          <OfferPicture cardSize={86} starSize={63} />
          <View style={{ flex: 1 }}>
            <Typography.Text
              text={offer.title?.toLocaleUpperCase('fr')}
              role="heading"
              family="MONTSERRAT_SEMIBOLD"
              weight="H5"
            />
            <MixedText
              weight="H4"
              textArray={[
                { key: 'price', text: `${price || '-'}€`, textFamily: 'MUKTA_BOLD', ...grey },
                { key: 'unit', text: ' HT/mois', textFamily: 'MUKTA_REGULAR', ...grey },
              ]}
            />
          </View>
        </View>
        <MixedText
          weight="H5"
          textArray={[
            { key: 'date', text: subscriptionDate ?? '', textFamily: 'MUKTA_REGULAR', ...grey },
            {
              key: 'trial',
              text: months ? ` (${t('offers.freeMonths', { nb: months, count: months })})` : '',
              textFamily: 'MUKTA_BOLD',
              ...grey,
            },
          ]}
        />
      </ListItemsContainer>
      <ProfileInformationOffer activeOffer={offer.offerType} />
    </WhitePage>
  );
}
