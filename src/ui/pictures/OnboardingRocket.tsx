/*
 * Draws a rocket with its flame, fins, hull and window, and small stars around it. The outlines
 * use `currentColor`, so they follow the `color` handed to IconSvg, while the fills and stars keep
 * their theme colours.
 */
import { Circle, Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** A company takes off. `color` is that of the lines. */
export function OnboardingRocket({ color = THEME.info[800], ...props }: IconProps) {
  // The fins' paths are left open towards the hull, which is painted after them and closes the gap
  // with its own outline.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} color={color} {...props}>
      <Path d="M70 104c-3 12 9 22 9 22s12-10 9-22z" fill={THEME.warning.default} />
      <Path
        d="M57 66L40 84v20l20-9M101 66l17 18v20l-20-9"
        fill={THEME.primary.default}
        stroke="currentColor"
        {...LINE}
      />
      <Path
        d="M79 6c-17 15-23 33-23 50 0 15 2 28 7 44h32c5-16 7-29 7-44 0-17-6-35-23-50z"
        fill={THEME.primary[90]}
        stroke="currentColor"
        {...LINE}
      />
      <Circle cx="79" cy="52" r="10" fill={THEME.white} stroke="currentColor" {...LINE} />
      <Path
        d="M22 34v12M16 40h12M136 22v12M130 28h12M140 72v.5M20 74v.5"
        stroke={THEME.primary.default}
        {...LINE}
      />
    </IconSvg>
  );
}
