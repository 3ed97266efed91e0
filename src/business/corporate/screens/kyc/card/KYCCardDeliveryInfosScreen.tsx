/*
 * Shows an animation, a message in two parts and the address to which the card is sent. The
 * address comes from the store: what the user typed goes before what the company holds. The button
 * leaves for APP instead of asking the step navigator for a next page.
 */
import CARD_DELIVERY_ANIMATION from '@assets/animations/card-delivery.json';
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { selectCorporate, selectDeliveryAddress } from '@/business/corporate/corporateSelectors';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { VectorAnimation } from '@/platform/animation';
import { PicturePage } from '@/ui/pages/PicturePage';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';
import { formatDeliveryAddress } from './deliveryAddress';

/** Where the card goes, and what to do with it. */
export function KYCCardDeliveryInfosScreen({ onFocus }: StepPageProps) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  useFocusEffect(onFocus);
  // Goes first whenever it is there: `??` passes on to the company only at null or undefined, so
  // an address object with empty fields would still hide the company's.
  const typed = useSelector(selectDeliveryAddress);
  // May be missing, so its address is read with `?.` and the page is drawn all the same.
  const company = useSelector(selectCorporate);
  // What was typed is forgotten with the end of the application.
  const address = typed ?? company?.deliveryAddress;

  // The heading of the address and the address itself hang on one condition. With neither source
  // the whole block is left out, and the heading never stands alone.
  return (
    <PicturePage
      picture={
        <VectorAnimation
          source={CARD_DELIVERY_ANIMATION}
          width={scaleUsingWidth(127)}
          height={scaleUsingWidth(116)}
          fillsBox
        />
      }
      title={t('screens.kyc.card.deliveryInfos.title')}
      text={
        <View style={{ gap: scaleUsingHeight(20) }}>
          <Typography.Text
            text={`${t('screens.kyc.card.deliveryInfos.message.part1')}\n${t('screens.kyc.card.deliveryInfos.message.part2')}`}
            family="MUKTA_REGULAR"
            weight="H4"
            centered
          />
          {address && (
            <View>
              <Typography.Text
                text={t('screens.kyc.card.deliveryInfos.deliveryAddress')}
                family="MUKTA_BOLD"
                weight="H4"
                centered
              />
              <Typography.Text
                text={formatDeliveryAddress(address)}
                family="MUKTA_REGULAR"
                weight="H4"
                centered
              />
            </View>
          )}
        </View>
      }
    >
      <Buttons.Primary
        label={t('screens.kyc.iban.transferConfirm.cta')}
        withoutSpacing
        noMargin
        onPress={() => navigate('APP')}
      />
    </PicturePage>
  );
}
