/*
 * Checks both scroll stops for several header heights, with the expected values scaled in the same
 * way as the code's own margins.
 */
import { scaleUsingWidth as s } from '@/core/brand/scaling';
import { getSheetOffsets } from './getSheetOffsets';

// In the first row (400 - 100) / 2 leaves 150 above the header, and the sheet has another 150 to
// go, each less its margin.
test.each([
  ['a usual header', 400, 100, { header: 150 - s(46), sheet: 300 - s(46) - s(30) }],
  ['a header that is not measured yet', 400, 0, { header: 200 - s(46), sheet: 400 - s(46) - s(30) }],
  ['a high header, which never moves', 400, 400 - 2 * s(40), { header: 0, sheet: s(40) - s(30) }],
  ['a header higher than the top part', 400, 500, { header: 0, sheet: 0 }],
])('%s', (_, topHeight, headerHeight, stops) => {
  expect(getSheetOffsets(topHeight, headerHeight)).toEqual(stops);
});
