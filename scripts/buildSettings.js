// Gathers the build settings from the environment, so that Metro can write them into the bundle.
// Plain JavaScript: Metro and Expo load it before anything is compiled.
const { EDITIONS } = require('./editions');

const NAMES = Object.keys(require('../settings.json'));
/** Without one of these, nobody gets past the sign-in. */
const REQUIRED = NAMES.filter((name) => name.endsWith('_API_HOST') || name.startsWith('AUTH0_'));

function readBuildSettings(env) {
  const settings = Object.fromEntries(NAMES.filter((name) => env[name]).map((name) => [name, env[name]]));
  settings.BRAND ??= 'zelto';
  if (!EDITIONS.includes(settings.BRAND)) {
    throw new Error(`The setting BRAND is "${settings.BRAND}", but must be one of ${EDITIONS.join(', ')}.`);
  }
  return settings;
}

/** For what is built or served. The native projects may be generated without addresses. */
function requireAddresses(settings) {
  const missing = REQUIRED.filter((name) => !settings[name]);
  if (missing.length === 0) return;
  throw new Error(
    `Nothing works without these settings: ${missing.join(', ')}. README.md tells what they hold.`,
  );
}

/** The platforms whose builds hold Firebase. Its analytics collect by themselves, so it stays out unless asked for. */
function firebasePlatforms({ ENABLE_FIREBASE, ANDROID_GOOGLE_SERVICES_FILE, IOS_GOOGLE_SERVICES_FILE }) {
  if (ENABLE_FIREBASE !== 'true') return [];
  // Without its file an iPhone's build ends, and the package that brings it there wants Android's, too.
  return ANDROID_GOOGLE_SERVICES_FILE && IOS_GOOGLE_SERVICES_FILE ? ['android', 'ios'] : ['android'];
}

module.exports = { readBuildSettings, requireAddresses, firebasePlatforms };
