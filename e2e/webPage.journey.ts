import assert from 'node:assert/strict';
import { journey } from './journey';

journey('a web page is read and closed; a dead address shows the error', {}, async (tools) => {
  const { page, open, consoleErrors } = tools;
  await open('#gallery/web-page');

  await page.getByText('Une page', { exact: true }).click();
  await page.getByRole('heading', { name: 'Assurance perte de revenus' }).waitFor();
  const frame = page.frameLocator('iframe');
  await frame.getByRole('heading', { name: 'Play Store' }).waitFor();
  await frame.getByRole('link').click();
  await frame.getByRole('heading', { name: 'Play Store - suite' }).waitFor();
  assert.deepEqual(consoleErrors, []);
  await page.getByRole('button', { name: 'Fermer' }).click();
  await page.locator('iframe').waitFor({ state: 'detached' });

  await page.getByText('Une adresse où personne ne répond').click();
  await page.getByText('MODAL_TECHNICAL_ERROR').waitFor();
  assert.ok(consoleErrors.some((text) => /^Error in Webview: .*\(localhost:9\)/.test(text)));
  await page.getByRole('button', { name: 'Retour' }).click();
  await page.getByText('MODAL_TECHNICAL_ERROR').waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Fermer' }).click();
  await page.getByText('Une adresse où personne ne répond').click();
});
