/*
 * Opens web pages inside the application from a gallery screen and closes them again, in three
 * cases: one that loads, one that answers with status 500 and one whose host does not answer. The
 * console must stay empty through the first, so that check comes before the failures are provoked.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';

journey('a web page is read and closed; a dead address shows the error', {}, async (tools) => {
  const { page, sandbox, open, consoleErrors } = tools;
  await open('#gallery/web-page');

  await page.getByText('Une page', { exact: true }).click();
  await page.getByRole('heading', { name: 'Assurance perte de revenus' }).waitFor();
  // Looked up anew at each use, so it also finds the frame of the second page.
  const frame = page.frameLocator('iframe');
  await frame.getByRole('heading', { name: 'Play Store' }).waitFor();
  await frame.getByRole('link').click();
  await frame.getByRole('heading', { name: 'Play Store - suite' }).waitFor();
  assert.deepEqual([...consoleErrors], []);
  await page.getByRole('button', { name: 'Fermer' }).click();
  // With the old frame gone, the next lookup cannot read it by mistake.
  await page.locator('iframe').waitFor({ state: 'detached' });

  // A page that answers with an error is still a page.
  await sandbox.fail({ path: '/pages/*', status: 500 });
  await page.getByText('Une page', { exact: true }).click();
  await frame.getByText('failed_on_purpose').waitFor();
  await page.getByRole('button', { name: 'Fermer' }).click();

  await page.getByText('Une adresse où personne ne répond').click();
  const message = page.getByRole('dialog', { name: 'Oups, une erreur technique est survenue' });
  await message.waitFor();
  // The address of some pages is personal: a report names its host alone.
  const report = consoleErrors.find((text) => text.startsWith('Error in Webview')) ?? '';
  // Without any report the text is empty, and this match fails.
  assert.match(report, /\(localhost:9\)/);
  assert.doesNotMatch(report, /jeton/);
  // Sought within the message, as the page beneath has a button of the same name.
  await message.getByRole('button', { name: 'Fermer' }).click();
  await message.waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Fermer' }).click();
  // The screen beneath takes presses again.
  await page.getByText('Une adresse où personne ne répond').click({ trial: true });
});
