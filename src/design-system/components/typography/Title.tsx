/*
 * Draws a heading in bold Montserrat, each word capitalised; the caller's style comes last, so it
 * wins over the capitals.
 */
import type { FontSize } from './Fonts';
import { Text, type TextProps } from './Text';

type TitleProps = { text: string; weight?: FontSize; style?: TextProps['style'] };

export function Title({ text, weight = 'H1', style }: TitleProps) {
  return (
    <Text
      text={text}
      family="MONTSERRAT_BOLD"
      weight={weight}
      style={[{ textTransform: 'capitalize' }, style]}
    />
  );
}
