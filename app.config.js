const { require: requireTs } = require('tsx/cjs/api');
const { version } = require('./package.json');
const { readBuildSettings } = require('./scripts/buildSettings');

// The application's own files tell what the editions differ in.
const { BRAND_CONFIGS } = requireTs('./src/core/brand/brandConfig.ts', __filename);
const { PALETTES } = requireTs('./src/core/brand/palettes.ts', __filename);

const { BRAND, PRODUCT_BUNDLE_IDENTIFIER, SURVICATE_WORKSPACE_KEY } = readBuildSettings(process.env);
const { internalBankName, tavixRedirectLink } = BRAND_CONFIGS[BRAND];
const color = PALETTES[BRAND].primary.default;
const icon = `./assets/launch/${BRAND}.png`;
// Editions on one phone must not take each other's links.
const scheme = tavixRedirectLink.split(':')[0];
const linkHost = `app.${scheme}.example`;
const bundleIdentifier = PRODUCT_BUNDLE_IDENTIFIER ?? `example.${scheme}.app`;

module.exports = {
  name: internalBankName,
  slug: scheme,
  scheme,
  version,
  icon,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
  ios: {
    bundleIdentifier,
    associatedDomains: [`applinks:${linkHost}`],
    // A page inside the application may lead back to it; an iPhone wants to know before anybody asks.
    infoPlist: { LSApplicationQueriesSchemes: [scheme] },
  },
  android: {
    package: bundleIdentifier,
    adaptiveIcon: { foregroundImage: icon, backgroundColor: color },
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        data: { scheme: 'https', host: linkHost },
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
  },
  web: { bundler: 'metro', output: 'single', lang: 'fr', favicon: icon },
  plugins: [
    ['./scripts/withComponentName.js', 'zelto'],
    ['expo-splash-screen', { image: icon, imageWidth: 200, backgroundColor: color }],
    'expo-secure-store',
    [
      'expo-local-authentication',
      // Without this text an iPhone ends the application at its first look for a face.
      { faceIDPermission: 'Face ID vous connecte et confirme vos opérations sans mot de passe.' },
    ],
    // Tells Android where its kit lies, which every build needs.
    ['@survicate/react-native-survicate', { workspaceKey: SURVICATE_WORKSPACE_KEY ?? '' }],
  ],
};
