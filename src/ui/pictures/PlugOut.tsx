/*
 * Draws a plug at the left and a socket at the right, each with its cord leading off to the side,
 * and three dots in the gap between them.
 */
import { Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** A plug and its socket, about to be joined: the connection to a bank. */
export function PlugOut(props: IconProps) {
  // Both halves are centred on y 41, half the height. The pins at y 32 and 50 face the slots at
  // the same heights, so they have to be moved in pairs.
  return (
    <IconSvg viewBoxWidth={199} viewBoxHeight={82} {...props}>
      <Path d="M5 62c14 0 14-21 30-21" stroke={THEME.primary.default} {...LINE} />
      <Path d="M35 21h22a20 20 0 0 1 0 40H35Z" fill={THEME.primary[90]} stroke={THEME.info[800]} {...LINE} />
      <Path d="M78 32h14M78 50h14" stroke={THEME.info[800]} {...LINE} />
      <Path d="M102 41h1M110 41h1M118 41h1" stroke={THEME.primary.default} {...LINE} />
      <Rect
        x="130"
        y="19"
        width="34"
        height="44"
        rx="10"
        fill={THEME.primary.default}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Path d="M130 32h9M130 50h9" stroke={THEME.white} {...LINE} />
      <Path d="M164 41c16 0 16-21 30-21" stroke={THEME.primary.default} {...LINE} />
    </IconSvg>
  );
}
