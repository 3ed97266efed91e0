/*
 * Shows a formatted amount in a small rounded box, whose background and letters take a matching
 * pair of colours from the chosen theme.
 */
import { View } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { formatCurrency } from '@/core/format/amountFormat';
import { Text } from './Text';

export const EnumPriceTheme = { default: 'default', primary: 'primary' } as const;

/**
 * Needs an entry for each key of `EnumPriceTheme`, as the theme is used directly as the index.
 */
const COLORS = {
  default: { background: THEME.info[100], text: THEME.info[500] },
  primary: { background: THEME.primary[90], text: THEME.primary.default },
};

type PriceProps = { amount: number; theme?: keyof typeof EnumPriceTheme; noBackground?: boolean };

/**
 * `noBackground` drops the fill alone: the padding and the colour of the letters stay, so the text
 * keeps its place.
 */
export function Price({ amount, theme = EnumPriceTheme.default, noBackground = false }: PriceProps) {
  const colors = COLORS[theme];
  return (
    <View
      style={{
        borderRadius: scaleUsingWidth(4),
        paddingHorizontal: scaleUsingWidth(4),
        backgroundColor: noBackground ? undefined : colors.background,
      }}
    >
      <Text text={formatCurrency(amount)} family="MONTSERRAT_BOLD" weight="H5" color={colors.text} />
    </View>
  );
}
