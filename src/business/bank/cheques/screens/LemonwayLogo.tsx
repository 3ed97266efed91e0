/*
 * Draws the partner's mark as a vector image with its name beside it, both sized from one number.
 * To a screen reader the whole is one image with a label.
 */
import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { Typography } from '@/design-system/components/typography/Typography';

const COLOR = '#24453A';
const ACCENT = '#F5C518';

/** The payment institution that cashes the cheques. `size` is the height of its mark in design units. */
export function LemonwayLogo({ size = 32 }: { size?: number }) {
  // Scaled by width although it is a height, since the mark is square. The name follows at 0.58 of
  // it: a scaled height of 32 gives a font size of 18.56. Font scaling is off to keep that ratio.
  const height = scaleUsingWidth(size);
  return (
    <View role="img" aria-label="Lemonway" style={{ flexDirection: 'row', alignItems: 'center', gap: 6 }}>
      <Svg width={height} height={height} viewBox="0 0 32 32" fill="none">
        <Path d="M5 27C1 15 11 4 27 5c2 15-9 26-22 22Z" fill={ACCENT} />
        <Path
          d="M6 26C12 18 17 13 23 9M12 19v-7M17 14.5h6"
          stroke={COLOR}
          strokeWidth="2"
          strokeLinecap="round"
        />
      </Svg>
      <Typography.Text
        text="lemonway"
        family="MONTSERRAT_BOLD"
        color={COLOR}
        allowFontScaling={false}
        style={{ fontSize: height * 0.58 }}
      />
    </View>
  );
}
