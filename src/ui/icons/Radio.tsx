import { THEME } from '@/core/brand/theme';
import { RADIO_RING } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

/** The ring stands left of the middle, in the same place as the disc of `RadioFilled`. */
export function Radio({ color = THEME.info[400], fill = THEME.white, ...props }: IconProps) {
  return (
    <IconSvg color={color} {...props}>
      <Outline d={RADIO_RING} strokeWidth={2} fill={fill} />
    </IconSvg>
  );
}
