/*
 * Lays out the offer step from top to bottom: name, description, packages, price with trial, and
 * the button. It holds no state and fetches nothing; the parent passes in what to show and what a
 * press does. The styles in CONTENT are exported because the parent's placeholder uses them too,
 * so a change here moves both.
 */
import { ScrollView, View } from 'react-native';
import type { useOfferPackages } from '@/business/corporate/hooks/useOfferPackages';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { InformationContainer } from '@/ui/block/InformationContainer';
import { WhiteRoundedContainer } from '@/ui/list/WhiteRoundedContainer';
import { Star } from '@/ui/pictures/Star';

type OnboardingSepaOfferViewProps = {
  /**
   * The type follows the hook, so a change to its result shows up here at compile time. The key of
   * a package picks its text under offers.packages.
   */
  offerPackages: ReturnType<typeof useOfferPackages>;
  /**
   * Per month and without VAT. The parent renders this view only once it has found a price.
   */
  price: number;
  /**
   * Length of the free trial in months. The parent passes 1 when the offer has none or says 0.
   */
  trialDuration: number;
  /**
   * Only moves on to the mandate; this step commits the user to nothing.
   */
  onCtaPress: () => void;
};

/** Close enough for the button to stand above the fold of a small phone. */
export const CONTENT = {
  gap: scaleUsingHeight(12),
  paddingHorizontal: scaleUsingWidth(16),
  paddingVertical: scaleUsingHeight(12),
};
/**
 * Used for width and height alike, and scaled by width in both, so the star stays square on any
 * screen.
 */
const STAR_SIZE = scaleUsingWidth(63);

export function OnboardingSepaOfferView({
  offerPackages,
  price,
  trialDuration,
  onCtaPress,
}: OnboardingSepaOfferViewProps) {
  // Price and trial go into a single sentence, unformatted: 14.9 and 2 give "2 mois d'essai
  // gratuit, puis 14.9€ HT/mois".
  const { t } = useTranslation();
  return (
    <ScrollView contentContainerStyle={CONTENT}>
      <WhiteRoundedContainer
        shadowed
        radius={16}
        withDefaultPadding={false}
        style={{ flexDirection: 'row', alignItems: 'center', gap: 16, padding: 14 }}
      >
        <Star width={STAR_SIZE} height={STAR_SIZE} />
        <Typography.Text
          text={t('onboardingSepa.offer.offerName')}
          role="heading"
          family="MONTSERRAT_BOLD"
          weight="H4"
          style={{ flexShrink: 1 }}
        />
      </WhiteRoundedContainer>
      <Typography.Text
        text={t('onboardingSepa.offer.description')}
        family="MUKTA_REGULAR"
        weight="H4"
        style={{ lineHeight: scaleUsingWidth(22) }}
      />
      <InformationContainer
        data={offerPackages.map(({ key, icon }) => ({ icon, label: t(`offers.packages.${key}`) }))}
        style={{ marginVertical: 0 }}
      />
      <View
        style={{
          alignItems: 'center',
          padding: 12,
          borderRadius: 16,
          backgroundColor: THEME.primary[90],
        }}
      >
        <Typography.Text
          text={t('onboardingSepa.offer.pricePerMonth', { price, trialDuration })}
          family="MUKTA_BOLD"
          weight="H4"
          centered
        />
        <Typography.Text
          text={t('onboardingSepa.offer.priceDetails')}
          family="MUKTA_REGULAR"
          weight="H5"
          centered
        />
      </View>
      <Buttons.Primary label={t('onboardingSepa.offer.cta')} withoutSpacing onPress={onCtaPress} />
    </ScrollView>
  );
}
