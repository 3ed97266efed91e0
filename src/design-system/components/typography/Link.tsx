/*
 * Draws an underlined, pressable text in the primary colour, announced as a link.
 */
import { THEME } from '@/core/brand/theme';
import { Text, type TextProps } from './Text';

type LinkProps = { text: string; onPress?: () => void; style?: TextProps['style'] };

export function Link({ text, onPress, style }: LinkProps) {
  // `textDecorationLine` is the flag of `Text` here, not the style property.
  return (
    <Text
      role="link"
      text={text}
      color={THEME.primary.default}
      textDecorationLine
      onPress={onPress}
      style={style}
    />
  );
}
