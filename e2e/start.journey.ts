import assert from 'node:assert/strict';
import { journey } from './journey';

journey('the application starts', {}, async ({ page, open, consoleErrors }) => {
  await open();
  await page.getByText('zelto').first().waitFor();
  assert.deepEqual(consoleErrors, []);
});
