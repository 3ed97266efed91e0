import { scaleUsingHeight } from '@/core/brand/scaling';
import { Typography } from '@/design-system/components/typography/Typography';

/** The title of a full page on the way in. */
export function PageTitle({ text }: { text: string }) {
  return (
    <Typography.BrushTitle
      text={text}
      family="MONTSERRAT_BOLD"
      weight="H3"
      brushWidth={32}
      brushHeight={20}
      brushTop={8}
      style={{ marginVertical: scaleUsingHeight(20) }}
    />
  );
}
