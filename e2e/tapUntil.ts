import type { Locator } from 'playwright-core';

/** An impatient finger: it taps the place of the button every 30 ms, until the order is over, and once more. */
export async function tapUntil(target: Locator, isOver: () => Promise<boolean>): Promise<void> {
  await target.click({ trial: true });
  const { x, y, width, height } = (await target.boundingBox())!;
  const tap = () => target.page().mouse.click(x + width / 2, y + height / 2);
  do {
    await tap();
    await target.page().waitForTimeout(30);
  } while (!(await isOver()));
  await tap();
}
