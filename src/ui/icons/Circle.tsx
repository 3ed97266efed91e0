/*
 * Draws RING with default colours of its own; `color` is taken out of the props and becomes the
 * stroke, so the root never receives it.
 */
import type { ColorValue } from 'react-native';
import { THEME } from '@/core/brand/theme';
import { RING } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Circle({ color = THEME.info[400], fill = THEME.white, ...props }: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={RING} stroke={color as ColorValue} strokeWidth={2} fill={fill} />
    </IconSvg>
  );
}
