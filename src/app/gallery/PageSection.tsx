import { THEME } from '@/core/brand/theme';
import { Typography } from '@/design-system/components/typography/Typography';
import { WhitePage } from '@/ui/pages/WhitePage';

/** The text begins below the room of a large header. */
export function PageSection() {
  return (
    <WhitePage headerSize="large" backgroundColor={THEME.primary[90]} withBackArrow>
      <Typography.Text text="Sous un grand en-tête" family="MONTSERRAT_BOLD" weight="H4" />
    </WhitePage>
  );
}
