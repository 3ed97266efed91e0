import type { Page } from 'playwright-core';
import type { InvoiceDocument } from '../sandbox/services/invoice/invoiceWorld';
import type { Sandbox } from '../sandbox/startSandbox';

export const openInvoicing = (page: Page) =>
  page.getByRole('button', { name: 'Facturation', exact: true }).click();

export const openTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();

export async function documentsOf(sandbox: Sandbox, name: string): Promise<InvoiceDocument[]> {
  const documents: InvoiceDocument[] = await sandbox.state('documents');
  return documents.filter(({ corporateId }) => corporateId === `corporate-${name}`);
}

/** As a row shows it. */
export const dueDateOf = ({ dueDate }: InvoiceDocument) =>
  `Échéance au ${new Date(dueDate!).toLocaleDateString('fr-FR')}`;

/** With the keyboard, and again if need be: the sheet slides in under a mouse, and takes no choice until it rests. */
export async function chooseInSheet(page: Page, option: string): Promise<void> {
  const entry = page.getByRole('button', { name: option, exact: true });
  await entry.waitFor();
  while (await entry.isVisible()) await entry.press('Enter', { timeout: 1000 }).catch(() => {});
}
