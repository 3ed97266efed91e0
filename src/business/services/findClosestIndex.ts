/** The place of the threshold that is nearest to the offset, the first of two that are equally near. */
export function findClosestIndex(offset: number, thresholds: readonly number[]): number {
  let closest = 0;
  thresholds.forEach((threshold, index) => {
    if (Math.abs(offset - threshold) < Math.abs(offset - thresholds[closest])) closest = index;
  });
  return closest;
}
