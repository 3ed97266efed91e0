// Builds one edition as it is shipped, for every platform: zelto, or the one named.
import { rmSync } from 'node:fs';
import editions from './editions.js';
import { exportBundles } from './exportBundles.mjs';

const edition = process.argv[2] ?? 'zelto';
const folder = `.cache/bundles-${process.pid}`;
process.once('exit', () => rmSync(folder, { recursive: true, force: true }));

const settings = { ...editions.editionSettings(edition, 'https://api.example'), ENABLE_GALLERY: '' };
try {
  await exportBundles(settings, ['web', 'android', 'ios'], folder);
  console.log(`The bundles of ${edition} for web, Android and iOS are sound.`);
} catch (error) {
  console.error(error.message);
  process.exitCode = 1;
}
