/*
 * Draws an uppercase title that assistive technology can announce as a heading. The caller's style
 * comes last, so it can replace the margin, the alignment or the capitals.
 */
import { scaleUsingHeight } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { Text, type TextProps } from '@/design-system/components/typography/Text';

/** The title over one part of a form. */
export function SectionTitle({ text, style }: { text: string; style?: TextProps['style'] }) {
  return (
    <Text
      text={text}
      role="heading"
      family="MONTSERRAT_BOLD"
      weight="H5"
      color={THEME.primary.default}
      style={[{ alignSelf: 'stretch', marginBottom: scaleUsingHeight(6), textTransform: 'uppercase' }, style]}
    />
  );
}
