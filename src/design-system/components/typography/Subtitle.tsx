/*
 * Draws a small text in a fixed family, size and colour, which `style` can override.
 */
import { THEME } from '@/core/brand/theme';
import { Text, type TextProps } from './Text';

type SubtitleProps = { text: string; style?: TextProps['style'] };

export function Subtitle({ text, style }: SubtitleProps) {
  return <Text text={text} family="MONTSERRAT_REGULAR" weight="H6" color={THEME.info[200]} style={style} />;
}
