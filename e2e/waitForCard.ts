import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

/** Waits until the account's card with this text has come to rest in front. */
export async function waitForCard(page: Page, text: string): Promise<void> {
  const card = page.getByRole('button').filter({ hasText: text }).first();
  for (let attempt = 0; attempt < 150; attempt++) {
    const box = await card.boundingBox();
    if (box && box.x > 0 && box.x + box.width < 375) return;
    await page.waitForTimeout(100);
  }
  assert.fail(`The card "${text}" is not in front.`);
}
