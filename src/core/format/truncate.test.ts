/*
 * Holds `truncate` to its limits: at 11 the whole word Lille still goes, because the space after
 * it lies beyond the cut.
 */
import { truncate } from './truncate';

const TEXT = 'Paris Lille Dijon';

test.each([
  [12, {}, 'Paris Lille ...'],
  [12, { useWordBoundary: true }, 'Paris Lille...'],
  [11, { useWordBoundary: true }, 'Paris...'],
  [4, { useWordBoundary: true }, '...'],
  [4, { ellipsis: '' }, 'Pari'],
  [17, { useWordBoundary: true }, TEXT],
])('at %i with %j', (maxLength, options, shortened) => {
  expect(truncate(TEXT, maxLength, options)).toBe(shortened);
});
