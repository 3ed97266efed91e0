/*
 * Draws a coloured circle with a short text or an icon in white, sized by the constants that
 * StepperStep uses to align its line.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { THEME } from '@/core/brand/theme';
import { Text } from '@/design-system/components/typography/Text';
import type { IconProps } from '@/ui/icons/IconSvg';
import { STEPPER_CIRCLE_RIGHT_MARGIN, STEPPER_CIRCLE_SIZE } from './stepperTheme';

export type StepperIconProps = {
  /**
   * StepperStep sets this from the step's state, then spreads iconProps over it, so a colour given
   * there wins.
   */
  backgroundColor?: string;
  Icon?: ComponentType<IconProps>;
  /** Takes the place of the icon. */
  iconText?: string;
};

/** The circle before a step's label. */
export function StepperIcon({ backgroundColor, Icon, iconText }: StepperIconProps) {
  // A radius of half the size makes the square a circle. Without text or icon it stays empty.
  return (
    <View
      style={{
        width: STEPPER_CIRCLE_SIZE,
        height: STEPPER_CIRCLE_SIZE,
        marginRight: STEPPER_CIRCLE_RIGHT_MARGIN,
        borderRadius: STEPPER_CIRCLE_SIZE / 2,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor,
      }}
    >
      {iconText ? (
        <Text text={iconText} family="MONTSERRAT_BOLD" weight="H4" color={THEME.white} />
      ) : (
        Icon && <Icon color={THEME.white} />
      )}
    </View>
  );
}
