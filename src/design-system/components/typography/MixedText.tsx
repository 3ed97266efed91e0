/*
 * Nests an array of pieces in one outer text, so that they wrap together as a paragraph. Size is
 * common to all pieces, while colour, family and press belong to each.
 */
import type { FontFamily, FontSize } from './Fonts';
import { Text, type TextProps } from './Text';

export type TextPiece = {
  /** Identity of the piece in its paragraph. */
  key: string;
  /**
   * Nothing is put between two pieces, so a space there must be part of one of them.
   */
  text: string;
  color?: string;
  /**
   * Wins over the `textFamily` of the paragraph.
   */
  textFamily?: FontFamily;
  /**
   * Its presence also gives the piece the role of a link.
   */
  onPress?: () => void;
};

export type MixedTextProps = {
  textArray: TextPiece[];
  weight?: FontSize;
  textFamily?: FontFamily;
  style?: TextProps['style'];
  onLayout?: TextProps['onLayout'];
};

/** One paragraph of differently styled pieces, some of them pressable. */
export function MixedText({ textArray, weight, textFamily, style, onLayout }: MixedTextProps) {
  return (
    <Text
      style={style}
      onLayout={onLayout}
      text={textArray.map(({ key, text, color, textFamily: ownFamily, onPress }) => (
        <Text
          key={key}
          text={text}
          family={ownFamily ?? textFamily}
          weight={weight}
          color={color}
          role={onPress && 'link'}
          suppressHighlighting
          onPress={onPress}
        />
      ))}
    />
  );
}
