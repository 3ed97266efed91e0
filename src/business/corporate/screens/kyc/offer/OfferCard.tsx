/*
 * Draws one offer as a picture of its card with the offer's name in capitals beneath. The offer
 * type decides both the look and the text.
 */
import { View } from 'react-native';
import { EnumOfferType } from '@/business/corporate/corporateConstants';
import type { CardOfferType } from '@/business/corporate/corporateTypes';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { OfferPicture } from '@/ui/pictures/OfferPicture';

/** An offer on the carousel. */
export function OfferCard({ activeOffer }: { activeOffer: CardOfferType }) {
  const { t } = useTranslation();
  // Only `EXTENDED` gets the black card; any other type falls back to the other look. The capitals
  // follow French rules whatever language the name is in.
  return (
    <View style={{ alignItems: 'center' }}>
      <OfferPicture isBlack={activeOffer === EnumOfferType.EXTENDED} width={335} height={172} />
      <Typography.Text
        text={t(`screens.kyc.selectOffer.information.${activeOffer}.title`).toLocaleUpperCase('fr')}
        family="MONTSERRAT_EXTRABOLD"
        weight="H4"
        centered
        // Stands in the picture's lower margin.
        style={{ marginTop: -scaleUsingWidth(14), lineHeight: scaleUsingWidth(22) }}
      />
    </View>
  );
}
