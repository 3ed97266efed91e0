/*
 * Draws a short text, centred and white, on a badge filled with an info colour; `ListItemEntity`
 * falls back to it for an entity without a logo.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { THEME } from '@/core/brand/theme';
import { BadgeContainer } from '@/design-system/components/badges/BadgeContainer';
import type { FontSize } from '@/design-system/components/typography/Fonts';
import { Text } from '@/design-system/components/typography/Text';

type InitialsBadgeProps = {
  text: string;
  /** A length of the screen, scaled already. */
  size?: number;
  weight?: FontSize;
  /**
   * Comes after the badge's own fill in the style array, so a `backgroundColor` given here
   * replaces it.
   */
  style?: StyleProp<ViewStyle>;
};

export function InitialsBadge({ text, size, weight = 'H5', style }: InitialsBadgeProps) {
  return (
    <BadgeContainer size={size} style={[{ backgroundColor: THEME.info[800] }, style]}>
      <Text text={text} family="MONTSERRAT_BOLD" weight={weight} color={THEME.white} centered />
    </BadgeContainer>
  );
}
