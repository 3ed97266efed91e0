/*
 * Starts the application in another edition, waits for a text with a letter in it, and expects no
 * errors in the console.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';

journey('another edition starts without errors', { edition: 'keldra' }, async (tools) => {
  const { page, open, consoleErrors } = tools;
  await open();
  await page.locator('#root').getByText(/\p{L}/u).first().waitFor();
  assert.deepEqual(consoleErrors, []);
});
