/*
 * Closes the activation with a picture of the validated card, an explanation and a button that
 * leads to the card screen. The corporate offer decides between the black and the white picture.
 * Nothing is loaded or changed here: by the time CardActivationForm opens this step, the card is
 * already active.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectIsExtendedOffer } from '@/business/corporate/corporateSelectors';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { openPages } from '@/core/navigation/openPages';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { IllustrationContainer } from '@/ui/containers/IllustrationContainer';
import { ModalScrollView } from '@/ui/modals/ModalScrollView';
import { PageHeading } from '@/ui/pages/PageHeading';
import { PaymentCard } from '@/ui/pictures/PaymentCard';

/**
 * Both pictures are components defined once, outside the screen. Created during a render, they
 * would be a new component type each time, and React would mount the picture anew instead of
 * updating it.
 */
const BlackCard = () => <PaymentCard isBlack state="validated" size={150} />;
const WhiteCard = () => <PaymentCard isBlack={false} state="validated" size={150} />;

/**
 * The tab bar is listed with its bank tab as well as the card screen, so the destination doesn't
 * depend on where the activation was started.
 */
const showCard = () =>
  openPages([{ screen: 'TABBAR', params: { screen: 'TABBAR_BANK' } }, { screen: 'CARD_MAIN' }]);

/** The card works, contactless payments only after a first use with the PIN. */
export function CardActivationAtmScreen() {
  const { t } = useTranslation();
  const isBlack = useSelector(selectIsExtendedOffer);
  return (
    <View style={{ flex: 1, padding: scaleUsingWidth(20), gap: scaleUsingHeight(16) }}>
      <ModalScrollView containerStyle={{ gap: scaleUsingHeight(16) }}>
        <IllustrationContainer source={isBlack ? BlackCard : WhiteCard} color={THEME.primary[90]} />
        <PageHeading text={t('screens.cardActivationAtm.messageStrong')} />
        <Typography.Text
          text={t('screens.cardActivationAtm.messageLight')}
          family="MUKTA_REGULAR"
          weight="H4"
          color={THEME.info[500]}
          centered
        />
      </ModalScrollView>
      <Buttons.Primary
        label={t('screens.cardActivationAtm.cta')}
        withoutSpacing
        noMargin
        onPress={showCard}
      />
    </View>
  );
}
