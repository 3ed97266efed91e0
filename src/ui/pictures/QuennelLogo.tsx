/*
 * Draws the name with a ring and a slanted tail as its first letter, followed by the other letters
 * as text.
 */
import { View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { Text } from '@/design-system/components/typography/Text';

/**
 * Shared by the ring and the letters, so that they read as one word.
 */
const COLOR = '#3B2F7F';
const ACCENT = '#17B8A6';

/** The company behind the connector of other banks. Its mark is as large on every screen. */
export function QuennelLogo() {
  // The label gives the full name, as the text lacks its Q. Font scaling is off because the box is
  // fixed at 82 by 45.
  return (
    <View
      role="img"
      aria-label="Quennel"
      style={{ width: 82, height: 45, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' }}
    >
      <Svg width={24} height={24} viewBox="0 0 24 24" fill="none">
        <Circle cx="11" cy="11" r="8.5" stroke={COLOR} strokeWidth="4" />
        <Path d="M15 15l6.5 6.5" stroke={ACCENT} strokeWidth="4" strokeLinecap="round" />
      </Svg>
      <Text
        text="uennel"
        family="MONTSERRAT_BOLD"
        color={COLOR}
        allowFontScaling={false}
        style={{ fontSize: 15, marginLeft: 1 }}
      />
    </View>
  );
}
