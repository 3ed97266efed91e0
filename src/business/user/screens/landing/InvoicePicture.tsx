/*
 * Draws an invoice in front of a second sheet, with a total in euros and a large tick on a green
 * disc at the lower right. The size comes from the props through `LandingPicture`.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { LandingPicture, type LandingPictureProps, LINE } from './LandingPicture';

/** An invoice with its total, checked within seconds. */
export function InvoicePicture(props: LandingPictureProps) {
  // The sheet at the back comes first, so that the front one covers most of it. A `stroke` or
  // `strokeWidth` has to stand after `{...LINE}` to win over the pen's own values, as the white
  // tick with its width of 8 does.
  return (
    <LandingPicture {...props}>
      <Path d="M112 50h88l34 34v158H112Z" fill={THEME.primary[200]} {...LINE} />
      <Path d="M70 32h86l38 38v198H70Z" fill={THEME.white} {...LINE} />
      <Path d="M156 32v38h38" fill={THEME.primary[90]} {...LINE} />
      <Rect x="90" y="56" width="38" height="22" rx="5" fill={THEME.primary.default} />
      <Path d="M92 106h80M92 128h80M92 150h52" {...LINE} stroke={THEME.info[200]} />
      <Rect x="90" y="180" width="84" height="34" rx="8" fill={THEME.success[100]} />
      <Path
        d="M122 190a10 10 0 1 0 0 14M103 194h12M103 200h10M134 197h28"
        {...LINE}
        strokeWidth="4"
        stroke={THEME.success[700]}
      />
      <Circle cx="208" cy="206" r="40" fill={THEME.success.default} {...LINE} />
      <Path d="M190 207l13 13 24-26" {...LINE} strokeWidth="8" stroke={THEME.white} />
      <Path d="M34 122h18M26 142h26M38 162h14" {...LINE} stroke={THEME.primary.default} />
    </LandingPicture>
  );
}
