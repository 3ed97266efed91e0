/*
 * Draws the title above a card of a `ListGroup`, as a heading for screen readers. The capitals
 * come from the style alone, so the string itself stays as given.
 */
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { Text } from '@/design-system/components/typography/Text';

export function ListGroupTitle({ title }: { title: string }) {
  return (
    <Text
      text={title}
      family="MONTSERRAT_SEMIBOLD"
      weight="H5"
      color={THEME.info[400]}
      role="heading"
      style={{
        marginLeft: scaleUsingWidth(24),
        marginBottom: scaleUsingHeight(8),
        textTransform: 'uppercase',
      }}
    />
  );
}
