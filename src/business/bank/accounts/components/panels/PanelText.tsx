/*
 * Sets a panel's paragraph in one of two looks, and can stress parts of it by nesting bold text
 * inside the regular one.
 */
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { Typography } from '@/design-system/components/typography/Typography';

type PanelTextProps = {
  /** Every second piece of a list is bold. */
  text: string | string[];
  /** For what matters less, such as an apology. */
  isMinor?: boolean;
};

/**
 * A plain string is never bold. In a list the odd indexes are: of `['Call', 'Anna', 'today']` only
 * 'Anna', at index 1, is. To begin with bold, a list needs a piece in front of it.
 */
export function PanelText({ text, isMinor = false }: PanelTextProps) {
  return (
    <Typography.Text
      text={
        typeof text === 'string'
          ? text
          : text.map((piece, index) =>
              index % 2 ? <Typography.Text key={index} text={piece} family="MUKTA_BOLD" /> : piece,
            )
      }
      family="MUKTA_REGULAR"
      weight={isMinor ? 'H5' : 'H4'}
      color={isMinor ? THEME.info[500] : THEME.info[800]}
      centered
      style={{ lineHeight: scaleUsingWidth(isMinor ? 18 : 22) }}
    />
  );
}
