/*
 * Draws a shop-like building in layers, back to front, on a pale rounded ground.
 */
import { Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** The premises of a company. */
export function Society(props: IconProps) {
  // Shared by the building's parts, while the rays at the end take LINE with a colour of their
  // own.
  const outline = { ...LINE, stroke: THEME.info[800] };
  // The awning's four scallops are 29 wide each, which makes 116, the width of the wall and of the
  // roof's lower edge; change one and the others must follow.
  return (
    <IconSvg viewBoxWidth={240} viewBoxHeight={130} {...props}>
      <Rect x="14" y="38" width="212" height="74" rx="37" fill={THEME.primary[90]} />
      <Rect x="62" y="44" width="116" height="74" fill={THEME.white} {...outline} />
      <Path d="M62 44l8-26h100l8 26z" fill={THEME.primary.default} {...outline} />
      <Path
        d="M62 44a14.5 12 0 0 0 29 0a14.5 12 0 0 0 29 0a14.5 12 0 0 0 29 0a14.5 12 0 0 0 29 0z"
        fill={THEME.warning[300]}
        {...outline}
      />
      <Rect x="80" y="72" width="38" height="26" fill={THEME.info[100]} {...outline} />
      <Path d="M134 118V72h26v46M42 118h156" {...outline} />
      <Path d="M24 28l10 6M38 14l5 10M214 24l-9 7" {...LINE} stroke={THEME.primary.default} />
    </IconSvg>
  );
}
