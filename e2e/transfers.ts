import type { Page } from 'playwright-core';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Opens an entry of the sheet with all that concerns transfers. */
export async function openTransfers(page: Page, entry: string): Promise<void> {
  await button(page, 'Comptes').click();
  await button(page, 'Virement').click();
  await button(page, entry).click();
}

/** The amount is typed in a field that can't be seen. */
export async function typeAmount(page: Page, amount: string): Promise<void> {
  await page.getByRole('heading', { name: 'Montant', exact: true }).waitFor();
  await page.keyboard.press('ControlOrMeta+A');
  await page.keyboard.type(amount);
}

/** From the amount to the summary's button. */
export async function send(page: Page, amount: string): Promise<void> {
  await typeAmount(page, amount);
  await button(page, 'Suivant').click();
  await page.getByLabel('Libellé du virement').waitFor();
  await button(page, 'Suivant').click();
  await button(page, 'Valider').click();
}
