/*
 * Puts content in a box with rounded corners, built of three nested views. The outer one holds the
 * space around, the middle one the border and the shadow, and the inner one cuts the content to
 * the corners and takes the remaining view props.
 */
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { colorWithOpacity } from '@/core/brand/colorWithOpacity';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';

const SHADOW = {
  backgroundColor: THEME.white,
  boxShadow: `0px 5px 6.68px ${colorWithOpacity(THEME.info[100], 0.36)}`,
};

type RoundedContainerProps = ViewProps & {
  /** Of the space around the frame; `style` and all else go to the box inside it. */
  containerStyle?: StyleProp<ViewStyle>;
  radius?: number;
  shadowed?: boolean;
  /**
   * Of the inner box alone: with `shadowed`, the frame behind it is white whatever stands here.
   */
  color?: string;
  borderColor?: string;
  withDefaultPadding?: boolean;
};

export function RoundedContainer({
  containerStyle,
  style,
  radius = 10,
  shadowed = false,
  color = THEME.white,
  borderColor = THEME.white,
  withDefaultPadding = true,
  ...viewProps
}: RoundedContainerProps) {
  // None at the top. `containerStyle` comes later in the list and so can override it.
  const padding = { paddingBottom: scaleUsingHeight(20), paddingHorizontal: scaleUsingWidth(20) };
  return (
    <View style={[withDefaultPadding && padding, containerStyle]}>
      <View style={[{ borderWidth: 1, borderColor, borderRadius: radius }, shadowed && SHADOW]}>
        <View
          {...viewProps}
          style={[{ backgroundColor: color, borderRadius: radius, overflow: 'hidden' }, style]}
        />
      </View>
    </View>
  );
}
