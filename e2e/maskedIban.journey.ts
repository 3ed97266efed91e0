/*
 * Checks that the masked field shows an IBAN in groups of four while the raw value beside it stays
 * free of spaces. One field goes through typing, correction, pasting and deletion, each step
 * starting from what the last one left.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';

const IBAN = 'FR7630006000011234567890189';

journey('an IBAN typed, pasted, corrected and deleted in the masked field', {}, async (tools) => {
  const { page, open, consoleErrors } = tools;
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await open('#gallery/masked-iban');
  const field = page.getByRole('textbox', { name: 'IBAN' });
  const raw = page.getByTestId('raw-iban');
  const press = async (key: string, times = 1) => {
    for (let time = 0; time < times; time++) await page.keyboard.press(key);
  };

  await field.click();
  await page.keyboard.type(IBAN);
  assert.equal(await field.inputValue(), 'FR76 3000 6000 0112 3456 7890 189');
  assert.equal(await raw.textContent(), IBAN);

  // Back over a space, then on: the caret has to stay where the correction is made.
  await press('Home');
  await press('ArrowRight', 'FR76 '.length);
  // The caret stands behind the space of "FR76 ". Two presses must remove the 6 and the 7, so the
  // space costs none.
  await press('Backspace', 2);
  await page.keyboard.type('14');
  assert.equal(await field.inputValue(), 'FR14 3000 6000 0112 3456 7890 189');
  assert.equal(await raw.textContent(), IBAN.replace('76', '14'));

  await press('ControlOrMeta+a');
  await page.evaluate(() => navigator.clipboard.writeText(' FR76 3000 6000 0112 3456 7890 189 '));
  await press('ControlOrMeta+v');
  assert.equal(await raw.textContent(), IBAN);

  // 27 presses empty a field that shows 33 characters: the six spaces go with their digits.
  await press('Backspace', IBAN.length);
  assert.equal(await field.inputValue(), '');
  assert.equal(await raw.textContent(), '');
  assert.deepEqual(consoleErrors, []);
});
