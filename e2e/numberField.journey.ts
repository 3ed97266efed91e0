import assert from 'node:assert/strict';
import { journey } from './journey';

journey('an amount corrected after a refused character', {}, async ({ page, open, consoleErrors }) => {
  await open('#gallery/form');
  const field = page.getByRole('textbox', { name: 'Montant' });
  await field.click();
  // The field selects its whole text a moment after it got the focus.
  await page.waitForFunction(() => window.getSelection()?.toString() !== '');
  await page.keyboard.type('1234,56x');
  await page.keyboard.press('Backspace');
  assert.equal(await field.inputValue(), '1 234,5€');
  await page.getByText('Valeur : 1234.5').waitFor();
  assert.deepEqual(consoleErrors, []);
});
