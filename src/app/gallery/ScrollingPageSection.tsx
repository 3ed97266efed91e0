/*
 * Puts a live readout of the scroll offset in the Redux store above a page of 200 lines.
 */
import { useSelector } from 'react-redux';
import { THEME } from '@/core/brand/theme';
import { selectScrollOffset } from '@/core/scroll/scrollSlice';
import { Typography } from '@/design-system/components/typography/Typography';
import { WhitePage } from '@/ui/pages/WhitePage';

/**
 * Subscribes to the store on its own, so that a new offset renders this line again and not the 200
 * rows beside it.
 */
function ScrollOffset() {
  const { y } = useSelector(selectScrollOffset).contentOffset;
  return (
    <Typography.Text
      text={`Défilement : ${Math.round(y)}`}
      centered
      style={{ backgroundColor: THEME.primary[90] }}
    />
  );
}

/**
 * "Ligne 1" to "Ligne 200": no two are equal, so a row also serves as its own key.
 */
const ROWS = Array.from({ length: 200 }, (_, index) => `Ligne ${index + 1}`);

/** A long page that reports how far it has scrolled. */
export function ScrollingPageSection() {
  return (
    <>
      <ScrollOffset />
      <WhitePage isScrollable headerSize="minimal" contentContainerStyle={{ gap: 8 }}>
        {ROWS.map((row) => (
          <Typography.Text key={row} text={row} family="MUKTA_REGULAR" weight="H4" />
        ))}
      </WhitePage>
    </>
  );
}
