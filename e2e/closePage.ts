import type { Page } from 'playwright-core';

/** Presses the cross of the page in front, once what still slides away beneath it has none any more. */
export async function closePage(page: Page): Promise<void> {
  const cross = page.getByRole('button', { name: 'Fermer', exact: true });
  await cross.first().waitFor();
  while ((await cross.count()) > 1) await page.waitForTimeout(50);
  await cross.click();
}
