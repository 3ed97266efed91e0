/*
 * Shows an offer as a picture, lays its title, price and a button-like label over it, and passes a
 * press on that area to the caller. The offer type decides the variant of the picture and the
 * colour of the title and price together, so that the text keeps its contrast. Nothing is stored
 * or dispatched here: what taking the offer means is up to `onSubmit`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { EnumOfferType } from '@/business/corporate/corporateConstants';
import type { CardOfferType } from '@/business/corporate/corporateTypes';
import { OfferPrice } from '@/business/corporate/screens/kyc/offer/OfferPrice';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { OfferPicture } from '@/ui/pictures/OfferPicture';

/**
 * `activeOffer` also becomes part of a text key, so a new member of `CardOfferType` needs a title
 * under `screens.kyc.card.selectOffer.information` as well.
 */
type OfferCardDeprecatedProps = { activeOffer: CardOfferType; offerPrice: number; onSubmit: () => void };

/** An offer with its price, on its card. A press on the card takes it. */
export function OfferCardDeprecated({ activeOffer, offerPrice, onSubmit }: OfferCardDeprecatedProps) {
  const { t } = useTranslation();
  // `EXTENDED` gives the black picture with white text. Any other type gives `isBlack` false and
  // the text colour `THEME.info[800]`. Both values have to come from this one test, or dark text
  // could end up on the dark card.
  const isBlack = activeOffer === EnumOfferType.EXTENDED;
  const color = isBlack ? THEME.white : THEME.info[800];
  return (
    <Pressable role="button" onPress={onSubmit} style={{ alignSelf: 'center' }}>
      <OfferPicture isBlack={isBlack} width={375} height={278} withRoom />
      <View
        style={[
          StyleSheet.absoluteFill,
          {
            left: scaleUsingWidth(40),
            top: scaleUsingWidth(40),
            width: scaleUsingWidth(150),
            alignItems: 'flex-start',
            gap: scaleUsingWidth(16),
          },
        ]}
      >
        <Typography.Text
          text={t(`screens.kyc.card.selectOffer.information.${activeOffer}.title`).toLocaleUpperCase('fr')}
          family="MONTSERRAT_EXTRABOLD"
          weight="H4"
          color={color}
        />
        <OfferPrice
          price={offerPrice}
          priceSize="H1"
          unit={t('screens.kyc.card.selectOffer.price')}
          color={color}
        />
        {/* Only looks like a button: it is the card that takes the press. */}
        <View
          style={{
            paddingHorizontal: scaleUsingWidth(20),
            paddingVertical: scaleUsingWidth(10),
            borderRadius: 8,
            backgroundColor: THEME.primary.default,
          }}
        >
          <Typography.Text
            text={t('screens.kyc.card.selectOffer.button')}
            family="MUKTA_BOLD"
            weight="H4"
            color={THEME.white}
          />
        </View>
      </View>
    </Pressable>
  );
}
