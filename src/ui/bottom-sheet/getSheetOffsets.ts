import { scaleUsingWidth } from '@/core/brand/scaling';

/** What stays free above the header once it stands still. */
const ABOVE_HEADER = scaleUsingWidth(46);
/** What stays free between the header and the sheet once that stands still too. */
const BELOW_HEADER = scaleUsingWidth(30);

/** How far the page has scrolled when the header comes to a stop, and when the sheet does. */
export function getSheetOffsets(topContainerHeight: number, headerHeight: number) {
  // The header stands in the middle of the top part.
  const space = Math.max(0, (topContainerHeight - headerHeight) / 2);
  const header = Math.max(0, space - ABOVE_HEADER);
  return { header, sheet: Math.max(header, header + space - BELOW_HEADER) };
}
