/*
 * Draws a refresh icon and a one-line text side by side in the same colour.
 */
import { View } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { Refresh } from '@/ui/icons/Refresh';

/** Stands on the card of the own account until it has a balance. */
export function OpeningInProgress() {
  // The text must be able to shrink: a row's children keep their full width in React Native by
  // default, so a long translation would run past the card's edge instead of being cut off after
  // one line.
  const { t } = useTranslation();
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: scaleUsingWidth(8) }}>
      <Refresh size={24} color={THEME.primary[500]} />
      <Typography.Text
        text={t('screens.noPaidAccount.onboardingInProgress')}
        family="MUKTA_BOLD"
        weight="H4"
        color={THEME.primary[500]}
        numberOfLines={1}
        style={{ flexShrink: 1 }}
      />
    </View>
  );
}
