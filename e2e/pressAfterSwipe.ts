import type { Page } from 'playwright-core';

/**
 * Presses a place as soon as a finger has let go of the cards, which haven't come to rest by then. The page itself
 * presses: a call from outside may come too late.
 */
export async function pressAfterSwipe(page: Page, { x, y }: { x: number; y: number }): Promise<void> {
  await page.evaluate(
    async (place) => {
      await new Promise((resolve) => addEventListener('pointerup', resolve, { once: true }));
      await new Promise((resolve) => setTimeout(resolve, 50));
      // An icon has no `click` of its own.
      const target = document.elementFromPoint(place.x, place.y);
      target?.dispatchEvent(new MouseEvent('click', { bubbles: true }));
    },
    { x, y },
  );
}
