/*
 * Centres a given icon on a rounded square. A given background wins; otherwise the square takes
 * the icon's colour at 0.18 opacity, or a theme colour if there is none.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { colorWithOpacity } from '@/core/brand/colorWithOpacity';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import type { IconProps } from '@/ui/icons/IconSvg';

type BackgroundIconProps = {
  /**
   * The component itself, not an element, as it is rendered here with its size and colour.
   */
  icon: ComponentType<IconProps>;
  /**
   * If left out, the icon receives undefined, so a default such as that of `Radio` applies.
   */
  colorIcon?: string;
  iconSize?: number;
  /** Without it the square is a tint of the icon's colour. */
  backgroundColor?: string;
};

/** An icon on a tinted square. */
export function BackgroundIcon({ icon: Icon, colorIcon, iconSize, backgroundColor }: BackgroundIconProps) {
  return (
    <View
      style={{
        width: scaleUsingWidth(34),
        height: scaleUsingWidth(34),
        borderRadius: 8,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: backgroundColor ?? colorWithOpacity(colorIcon ?? THEME.info[90], 0.18),
      }}
    >
      <Icon size={iconSize} color={colorIcon} />
    </View>
  );
}
