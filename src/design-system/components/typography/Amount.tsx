import { View, type ViewProps } from 'react-native';
import { THEME } from '@/core/brand/theme';
import { formatAmount } from '@/core/format/amountFormat';
import { Text, type TextProps } from './Text';

export const SHADED_COLORS = {
  RED: 'RED',
  ORANGE: 'ORANGE',
  GREEN: 'GREEN',
  YELLOW: 'YELLOW',
  GRAY: 'GRAY',
  BLUE: 'BLUE',
} as const;

export type ShadedColor = keyof typeof SHADED_COLORS;

const SHADES: Record<ShadedColor, string> = {
  RED: THEME.danger.default,
  ORANGE: THEME.warning.default,
  GREEN: THEME.success.default,
  YELLOW: THEME.info[90],
  GRAY: THEME.info[300],
  BLUE: THEME.primary.default,
};

export type AmountProps = ViewProps & {
  /** In the unit of `currency`, not in cents. */
  value: number;
  shade?: ShadedColor;
  /** Wins over `shade`. */
  forceTextColor?: string;
  large?: boolean;
  hasSign?: boolean;
  currency?: string;
  onTextLayout?: TextProps['onTextLayout'];
  /** Hides the value of an account under investigation. */
  isUnderInvest?: boolean;
};

/** An amount whose cents are smaller than its units. */
export function Amount({
  value,
  shade,
  forceTextColor,
  large = false,
  hasSign = true,
  currency = '€',
  onTextLayout,
  isUnderInvest = false,
  ...boxProps
}: AmountProps) {
  const { integralAmount, noSignIntegral, decimalAmount } = formatAmount(value, currency);
  const runProps = { family: 'MONTSERRAT_BOLD', color: forceTextColor ?? (shade && SHADES[shade]) } as const;
  const units = hasSign ? integralAmount : noSignIntegral;
  return (
    <View {...boxProps}>
      <Text
        onTextLayout={onTextLayout}
        // With the large letters of some phones, millions are wider than the screen.
        numberOfLines={large ? 1 : undefined}
        adjustsFontSizeToFit={large}
        text={
          <>
            <Text {...runProps} weight={large ? 'H1' : 'H4'} text={isUnderInvest ? '******' : units} />
            <Text
              {...runProps}
              weight={large ? 'H3' : 'H5'}
              text={isUnderInvest ? currency : decimalAmount}
            />
          </>
        }
      />
    </View>
  );
}
