// Builds one edition as it is shipped, for every platform: zelto, or the one named.
import { rmSync } from 'node:fs';
import editions from './editions.js';
import { exportBundles } from './exportBundles.mjs';

const edition = process.argv[2] ?? 'zelto';
const folder = `.cache/bundles-${process.pid}`;
process.once('exit', () => rmSync(folder, { recursive: true, force: true }));

const settings = { ...editions.editionSettings(edition, 'https://api.example'), ENABLE_GALLERY: '' };
try {
  const withoutBank = { ...settings, BANK_API_HOST: '' };
  const isBuilt = await exportBundles(withoutBank, ['android'], folder).then(
    () => true,
    () => false,
  );
  if (isBuilt)
    throw new Error('A bundle was built without the address of the bank: nothing would work in it.');
  await exportBundles(settings, ['web', 'android', 'ios'], folder);
  console.log(`The bundles of ${edition} for web, Android and iOS are sound.`);
} catch (error) {
  console.error(error.message);
  process.exitCode = 1;
}
