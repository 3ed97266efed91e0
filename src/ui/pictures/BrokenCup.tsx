/*
 * Draws a cracked cup with a face, steam above it and a line to stand on.
 */
import { Circle, Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/**
 * The body alone: from 38 to 108 both across and down, with lower corners rounded by 22. The
 * handle starts at its right edge, x 108.
 */
const CUP = 'M38 38h70v48a22 22 0 0 1-22 22H60a22 22 0 0 1-22-22Z';

/** Something went wrong, but it can be mended. */
export function BrokenCup(props: IconProps) {
  // The crack starts on the rim at y 38 and is painted after the body, which would hide it
  // otherwise. A `strokeWidth` must follow the `LINE` spread to be sure to win over it.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Path d="M28 120h92" stroke={THEME.info[200]} {...LINE} />
      <Path d="M108 50h9a15 15 0 0 1 0 30h-9" stroke={THEME.info[800]} {...LINE} />
      <Path d={CUP} fill={THEME.primary[90]} stroke={THEME.info[800]} {...LINE} />
      <Path d="M84 38l-7 11 10 7-6 11" stroke={THEME.danger.default} {...LINE} strokeWidth="4.5" />
      <Circle cx="60" cy="72" r="3.5" fill={THEME.info[800]} />
      <Circle cx="86" cy="78" r="3.5" fill={THEME.info[800]} />
      <Path d="M66 87c4 4 9 4 13 1" stroke={THEME.info[800]} {...LINE} strokeWidth="4" />
      <Path
        d="M54 24c-5-5 5-9 0-15M72 24c-5-5 5-9 0-15"
        stroke={THEME.primary.default}
        {...LINE}
        strokeWidth="4.5"
      />
      <Path d="M118 20l10-9M126 32l13-3" stroke={THEME.danger.default} {...LINE} strokeWidth="4.5" />
    </IconSvg>
  );
}
