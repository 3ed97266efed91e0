import assert from 'node:assert/strict';
import { journey } from './journey';

journey('the actions sheet works, closes and gives the screen back', {}, async (tools) => {
  const { page, open, consoleErrors } = tools;
  const openSheet = () => page.getByRole('button', { name: 'Ouvrir les actions' }).click();
  const action = page.getByRole('button', { name: 'Déposer un chèque' });
  await open('#gallery/actions-sheet');

  await openSheet();
  // It may be over before the next look from outside.
  const isBusy = page.waitForFunction(() => document.querySelector('[role=button] [role=progressbar]'));
  await action.click();
  await isBusy;
  await action.waitFor({ state: 'detached' });
  await page.getByText('Fait : chèque').waitFor();

  await openSheet();
  await action.waitFor();
  await page.mouse.click(180, 20);
  await action.waitFor({ state: 'detached' });
  await page.getByText('Fait : chèque').waitFor();
  // Only a screen that takes clicks again can open the sheet again.
  await openSheet();
  const last = page.getByRole('button', { name: 'Voir mon RIB' });
  await last.click({ trial: true });
  // Animations go by the computer's clock, which is held up when its time is corrected.
  await page.evaluate(() => {
    const now = Date.now();
    Date.now = () => now;
  });
  await last.click();
  await page.getByText('Fait : RIB').waitFor();
  await last.waitFor({ state: 'detached' });
  assert.deepEqual(consoleErrors, []);
});
