import type { Locator, Page } from 'playwright-core';

export type Point = { x: number; y: number };

/**
 * Taps whatever lies at a place by then: so many times, or until another page has come to the front and takes touches.
 * The page keeps the time itself. On a busy machine a mouse that is moved from outside comes too late.
 */
export async function tapAgain(page: Page, place: Point, pause = 30, taps = 1000): Promise<void> {
  await page.evaluate(
    async ({ x, y, pause, taps }) => {
      let wasResting = false;
      for (let tap = 0; tap < taps; tap++) {
        if (tap > 0) await new Promise((resolve) => setTimeout(resolve, pause));
        const target = document.elementFromPoint(x, y)!;
        const isResting = target.matches('[data-testid=touchRest]');
        if (wasResting && !isResting) return;
        wasResting = isResting;
        for (const type of ['mousedown', 'mouseup', 'click']) {
          target.dispatchEvent(
            new MouseEvent(type, { bubbles: true, cancelable: true, clientX: x, clientY: y }),
          );
        }
      }
    },
    { ...place, pause, taps },
  );
}

/** Where to tap: in the middle, or at this position in the target. It waits until the place takes a touch. */
export async function findPlace(target: Locator, position?: Point): Promise<Point> {
  await target.click({ trial: true });
  const { x, y, width, height } = (await target.boundingBox())!;
  return { x: x + (position?.x ?? width / 2), y: y + (position?.y ?? height / 2) };
}
