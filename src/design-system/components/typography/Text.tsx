import type { ComponentProps, ReactNode } from 'react';
import { useContext } from 'react';
import { Animated } from 'react-native';
import { THEME } from '@/core/brand/theme';
import { FamilyContext } from './FamilyContext';
import { type FontFamily, type FontSize, Fonts } from './Fonts';
import { HeadingContext } from './HeadingContext';

type PlatformTextProps = ComponentProps<typeof Animated.Text>;

export type TextProps = Omit<PlatformTextProps, 'children'> & {
  /** A string, or nested texts. */
  text?: ReactNode;
  family?: FontFamily;
  /** The size, in spite of its name: the boldness comes from the family. */
  weight?: FontSize;
  color?: string | Animated.AnimatedInterpolation<string>;
  centered?: boolean;
  /** Underlines the text. */
  textDecorationLine?: boolean;
};

/**
 * In French a space parts these signs from their word, and the thousands of a number. No line may break there, nor
 * between a number and what it counts, as in "24 heures".
 */
const keepTogether = (text: string) =>
  text.replace(/(«|\d(?= \d{3}(?!\d)| [a-zà-ÿ])) | ([?!:;%€»])/g, '$1\u00a0$2');

/** Draws every text of the application. Its style may hold animated values. */
export function Text({
  text,
  family,
  weight,
  color = THEME.info[800],
  centered = false,
  textDecorationLine = false,
  style,
  ...platformProps
}: TextProps) {
  const headingId = useContext(HeadingContext);
  return (
    <Animated.Text
      id={platformProps.role === 'heading' ? headingId : undefined}
      {...platformProps}
      style={[
        { color },
        family && { fontFamily: Fonts.FAMILIES[family] },
        weight && { fontSize: Fonts.SIZES[weight] },
        centered && { textAlign: 'center' },
        textDecorationLine && { textDecorationLine: 'underline' },
        style,
      ]}
    >
      {typeof text === 'string' ? keepTogether(text) : <FamilyContext value={family}>{text}</FamilyContext>}
    </Animated.Text>
  );
}
