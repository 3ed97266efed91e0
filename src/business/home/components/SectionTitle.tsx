/*
 * Draws a title in capitals and marks it as a heading.
 */
import { Typography } from '@/design-system/components/typography/Typography';

export function SectionTitle({ text }: { text: string }) {
  return <Typography.Text text={text.toUpperCase()} role="heading" family="MONTSERRAT_BOLD" weight="H5" />;
}
