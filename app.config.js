const { readBuildSettings } = require('./scripts/buildSettings');

const EDITIONS = {
  zelto: { name: 'Zelto', scheme: 'zelto', color: '#3C94FF' },
  keldra: { name: 'Strado', scheme: 'strado', color: '#007461' },
  ombrel: { name: 'Lumeno', scheme: 'lumeno', color: '#3B51D5' },
};

const { BRAND, PRODUCT_BUNDLE_IDENTIFIER } = readBuildSettings(process.env);
const edition = EDITIONS[BRAND];
const bundleIdentifier = PRODUCT_BUNDLE_IDENTIFIER ?? `example.${edition.scheme}.app`;

module.exports = {
  name: edition.name,
  slug: edition.scheme,
  scheme: edition.scheme,
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
  ios: { bundleIdentifier },
  android: { package: bundleIdentifier },
  web: { bundler: 'metro', output: 'single', lang: 'fr' },
  plugins: [
    'expo-secure-store',
    [
      'expo-local-authentication',
      // Without this text an iPhone ends the application at its first look for a face.
      { faceIDPermission: 'Face ID vous connecte et confirme vos opérations sans mot de passe.' },
    ],
  ],
};
