/*
 * Lays a title over a painted stroke that a single brand shows. The stroke is positioned
 * absolutely, so it takes no room in the layout, and it is rendered first, so it lies under the
 * letters.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { BRAND, EnumBrands } from '@/core/brand/brand';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { Brush } from './Brush';
import type { FontFamily, FontSize } from './Fonts';
import { Text, type TextProps } from './Text';

type BrushTitleProps = {
  text: string;
  textAlignCentered?: boolean;
  textColor?: string;
  family?: FontFamily;
  weight?: FontSize;
  /**
   * When left out, `undefined` reaches `Brush`, whose own default applies; the same goes for
   * `brushOpacity`.
   */
  brushColor?: string;
  brushOpacity?: number;
  /** In design units, like the next three. */
  brushWidth?: number;
  brushHeight?: number;
  /**
   * Give the offsets unscaled, as they are scaled here. The width and height go to `Brush` as they
   * are, since it scales them itself.
   */
  brushTop?: number;
  /**
   * A negative value, such as the default of -10, lets the stroke stick out to the left of the
   * title.
   */
  brushLeft?: number;
  style?: StyleProp<ViewStyle>;
  /**
   * Applied after the letter spacing of 0.4, which it can replace.
   */
  textStyle?: TextProps['style'];
};

/** A title over a painted stroke. The stroke belongs to Zelto; elsewhere the title keeps its place without it. */
export function BrushTitle({
  text,
  textAlignCentered,
  textColor = THEME.black,
  family = 'MONTSERRAT_MEDIUM',
  weight = 'H4',
  brushColor,
  brushOpacity,
  brushWidth = 19,
  brushHeight = 14,
  brushTop = 0,
  brushLeft = -10,
  style,
  textStyle,
}: BrushTitleProps) {
  // The role of a heading makes `Text` take the id from `HeadingContext`, if one is provided.
  return (
    <View style={[{ position: 'relative' }, style]}>
      {BRAND === EnumBrands.ZELTO && (
        <Brush
          color={brushColor}
          opacity={brushOpacity}
          width={brushWidth}
          height={brushHeight}
          style={{ position: 'absolute', top: scaleUsingWidth(brushTop), left: scaleUsingWidth(brushLeft) }}
        />
      )}
      <Text
        text={text}
        role="heading"
        color={textColor}
        family={family}
        weight={weight}
        centered={textAlignCentered}
        style={[{ letterSpacing: 0.4 }, textStyle]}
      />
    </View>
  );
}
