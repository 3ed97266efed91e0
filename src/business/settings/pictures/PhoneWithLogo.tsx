/*
 * Draws a phone as SVG and lays `SmallLogo` over it as a separate view, so the logo is no part of
 * the SVG canvas.
 */
import { View } from 'react-native';
import { Path, Rect } from 'react-native-svg';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from '@/ui/pictures/line';
import { SmallLogo } from '@/ui/pictures/SmallLogo';

/** The application on a phone, with the edition's logo. */
export function PhoneWithLogo() {
  // The phone spans 46 to 112, so its middle is that of the canvas, 79, and centring the logo in
  // the outer view puts it on the phone. The bottom padding of 14 lifts the logo by half of that,
  // 7 scaled units.
  return (
    <View style={{ alignItems: 'center', justifyContent: 'center' }}>
      <IconSvg viewBoxWidth={158} viewBoxHeight={133}>
        <Path d="M20 126h118" stroke={THEME.info[200]} {...LINE} />
        <Rect
          x="46"
          y="5"
          width="66"
          height="121"
          rx="13"
          fill={THEME.primary[90]}
          stroke={THEME.info[800]}
          {...LINE}
        />
        <Path d="M72 17h14" stroke={THEME.info[800]} {...LINE} />
        <Path d="M62 100h34M68 112h22" stroke={THEME.primary.default} {...LINE} />
        <Path d="M24 40l9 6M18 66h10M134 40l-9 6M140 66h-10" stroke={THEME.primary.default} {...LINE} />
      </IconSvg>
      <View style={{ position: 'absolute', paddingBottom: scaleUsingWidth(14) }}>
        <SmallLogo size={scaleUsingWidth(66)} />
      </View>
    </View>
  );
}
