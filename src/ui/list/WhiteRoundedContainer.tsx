import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { colorWithOpacity } from '@/core/brand/colorWithOpacity';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';

const { info, white } = THEME;

const PADDING = { paddingBottom: scaleUsingHeight(20), paddingHorizontal: scaleUsingWidth(15) };
export const CARD_SHADOW = `0px 5px 10px ${colorWithOpacity(info[100], 0.36)}`;

const SHADOW_FRAME: ViewStyle = {
  backgroundColor: white,
  borderWidth: 1,
  borderColor: info[100],
  boxShadow: CARD_SHADOW,
};

export type WhiteRoundedContainerProps = ViewProps & {
  radius?: number;
  /** Sets the box in a frame with a shadow; only then the next three count. */
  shadowed?: boolean;
  /** Takes the place of the frame's own border and shadow. */
  shadowStyle?: StyleProp<ViewStyle>;
  /** Of the space around the frame. */
  containerStyle?: StyleProp<ViewStyle>;
  withDefaultPadding?: boolean;
};

/** The white box that holds rows and many cards. `style` and all else go to the box itself. */
export function WhiteRoundedContainer({
  radius,
  shadowed = false,
  shadowStyle = SHADOW_FRAME,
  containerStyle,
  withDefaultPadding = true,
  style,
  ...viewProps
}: WhiteRoundedContainerProps) {
  const box = (
    <View
      {...viewProps}
      style={[{ backgroundColor: white, borderRadius: radius, overflow: 'hidden' }, style]}
    />
  );
  if (!shadowed) return box;
  return (
    <View style={[withDefaultPadding && PADDING, containerStyle]}>
      <View style={[shadowStyle, { borderRadius: radius }]}>{box}</View>
    </View>
  );
}
