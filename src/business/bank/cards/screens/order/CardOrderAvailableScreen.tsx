/*
 * Invites the customer to order the card that the account opening still waits for. The main button
 * closes this modal and opens the identity steps at MODAL_KYC; the second one merely closes it,
 * and nothing here records that the customer put it off. The modal keeps no state and reads
 * nothing from the route.
 */
import { View } from 'react-native';
import type { ScreenProps } from '@/app/routes/records';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { IllustrationContainer } from '@/ui/containers/IllustrationContainer';
import { Cross } from '@/ui/icons/Cross';
import { AdaptiveModal } from '@/ui/modals/AdaptiveModal';
import { PageHeading } from '@/ui/pages/PageHeading';
import { PostalBox } from '@/ui/pictures/PostalBox';

/** The account opening waits only for the order of the card. */
export function CardOrderAvailableScreen({ navigation }: ScreenProps<'MODAL_CARD_ORDER_AVAILABLE'>) {
  const { t } = useTranslation();
  // The order of the two calls matters. Going back first takes this modal off the stack, so that
  // leaving MODAL_KYC doesn't lead to it again. The other way round, goBack would act on the modal
  // just opened.
  const order = () => {
    navigation.goBack();
    navigation.navigate('MODAL_KYC');
  };

  return (
    <AdaptiveModal backIcon={Cross} header={t('screens.cardOrderAvailable.header')}>
      <View style={{ padding: scaleUsingWidth(20), gap: scaleUsingHeight(12) }}>
        <IllustrationContainer source={PostalBox} color={THEME.primary[90]} />
        <PageHeading text={t('screens.cardOrderAvailable.title')} />
        <Typography.Text
          text={t('screens.cardOrderAvailable.content')}
          family="MUKTA_REGULAR"
          weight="H4"
          color={THEME.info[500]}
          centered
        />
        <Buttons.Primary
          label={t('screens.cardOrderAvailable.cta')}
          onPress={order}
          withoutSpacing
          noMargin
          style={{ marginTop: scaleUsingHeight(12) }}
        />
        <Buttons.Secondary
          label={t('screens.cardOrderAvailable.later')}
          onPress={() => navigation.goBack()}
          withoutSpacing
        />
      </View>
    </AdaptiveModal>
  );
}
