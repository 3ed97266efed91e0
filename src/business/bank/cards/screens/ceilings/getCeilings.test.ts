/*
 * Checks the amounts of both gauges and the bounds of the ceiling slider.
 */
import { getCeilingBounds, getGauges } from './getCeilings';

/**
 * What is spent isn't given but follows: value minus remaining for the month, maximum minus
 * remaining for the day.
 */
const limit = (value: number, remaining: number, maximum: number) => ({
  resourceId: 'limit',
  cardId: 'card',
  parametersRule: { value, remaining, maximum },
});

test.each([
  ['less is left for the month', 300, 800, { left: 300, spent: 200, top: 500 }],
  ['less is left for the day', 900, 800, { left: 800, spent: 200, top: 1000 }],
  ['as much is left for both', 800, 800, { left: 800, spent: 200, top: 1000 }],
])('the gauge of the day when %s', (_case, leftOfMonth, leftOfDay, gauge) => {
  const { day, month } = getGauges(limit(3000, leftOfMonth, 10_000), limit(1000, leftOfDay, 1000))!;
  expect(day).toEqual(gauge);
  expect(month).toEqual({ left: leftOfMonth, spent: 3000 - leftOfMonth, top: 3000 });
});

test.each([
  [540, 600],
  [500, 500],
  [501, 600],
  [0, 0],
  [4960, 4980],
])('with %i spent the ceiling can fall to %i', (spent, lowest) => {
  // 501 goes up to the next hundred while 500 stays. 4960 would go up to 5000, so the maximum cuts
  // it to 4980.
  const bounds = getCeilingBounds(limit(4970, 4970 - spent, 4980));
  expect(bounds).toMatchObject({ spent, lowest, highest: 4980 });
});
