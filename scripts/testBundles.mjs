// Builds one edition for Android and iOS, as text that `npm run test:phone` runs: zelto, or the one named.
import editions from './editions.js';
import { exportBundles } from './exportBundles.mjs';

const edition = process.argv[2] ?? 'zelto';
/** A release starts the vendors' kits, too. */
const vendors = {
  ENABLE_SENTRY: 'true',
  SENTRY_DSN: 'http://key@sandbox.localhost/1',
  AMPLITUDE_API_KEY: 'key',
  ENABLE_FIREBASE: 'true',
  ENABLE_APPSFLYER: 'true',
  APPSFLYER_APP_ID: 'application',
  APPSFLYER_DEV_KEY: 'key',
  SURVICATE_WORKSPACE_KEY: 'key',
};
// Each phone turns this address into that of its own sandbox.
const settings = { ...editions.editionSettings(edition, 'http://sandbox.localhost'), ...vendors };
const build = (given) => exportBundles(given, ['android', 'ios'], '.cache/phone');
try {
  const isBuilt = await build({ ...settings, BANK_API_HOST: '' }).then(
    () => true,
    () => false,
  );
  if (isBuilt)
    throw new Error('A bundle was built without the address of the bank: nothing would work in it.');
  await build(settings);
  console.log(`The bundles of ${edition} for Android and iOS are sound.`);
} catch (error) {
  console.error(error.message);
  process.exitCode = 1;
}
