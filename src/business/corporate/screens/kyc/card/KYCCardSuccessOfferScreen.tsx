/*
 * Tells the user that the account is open, with an animation and three lines of text. It neither
 * orders nor loads anything: opening it logs an event, and the button goes to the next page.
 */
import CONGRATS_ANIMATION from '@assets/animations/congrats.json';
import { useFocusEffect } from '@react-navigation/native';
import { View } from 'react-native';
import { useFirebaseLogOpening } from '@/core/analytics/useFirebaseLogOpening';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { VectorAnimation } from '@/platform/animation';
import { PicturePage } from '@/ui/pages/PicturePage';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';

/**
 * Scaled by the width alone and used for both sides, so the animation stays square.
 */
const SIZE = scaleUsingWidth(180);

/** The account is open. */
export function KYCCardSuccessOfferScreen({ onFocus, goToNextPage }: StepPageProps) {
  const { t } = useTranslation();
  useFocusEffect(onFocus);
  // The event hangs on this screen being opened, so showing it in another case would report a
  // completed registration too.
  useFirebaseLogOpening('registration_completed');
  // The lines follow the order of the array, and each part is both the React key and the end of
  // the text's key.
  return (
    <PicturePage
      picture={<VectorAnimation source={CONGRATS_ANIMATION} width={SIZE} height={SIZE} />}
      title={t('screens.kyc.card.successOffer.title')}
      text={
        <View style={{ gap: scaleUsingHeight(12) }}>
          {(['part1', 'part2', 'part3'] as const).map((part) => (
            <Typography.Text
              key={part}
              text={t(`screens.kyc.card.successOffer.subtitle.${part}`)}
              family="MUKTA_REGULAR"
              weight="H4"
              centered
            />
          ))}
        </View>
      }
    >
      <Buttons.Primary label={t('common.next')} withoutSpacing noMargin onPress={() => goToNextPage()} />
    </PicturePage>
  );
}
