import type { Page } from 'playwright-core';

/** Presses a button of the page inside the application's own. */
export async function pressInFrame(page: Page, name: string): Promise<void> {
  await page.frameLocator('iframe').getByRole('button', { name, exact: true }).click();
}
