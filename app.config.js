const { require: requireTs } = require('tsx/cjs/api');
const { version, versionCode } = require('./assets/version.json');
const { firebasePlatforms, readBuildSettings } = require('./scripts/buildSettings');

// The application's own files tell what the editions differ in.
const { BRAND_CONFIGS } = requireTs('./src/core/brand/brandConfig.ts', __filename);
const { PALETTES } = requireTs('./src/core/brand/palettes.ts', __filename);

const settings = readBuildSettings(process.env);
const {
  BRAND,
  PRODUCT_BUNDLE_IDENTIFIER,
  LINKS_HOST,
  SURVICATE_WORKSPACE_KEY,
  ANDROID_GOOGLE_SERVICES_FILE,
  IOS_GOOGLE_SERVICES_FILE,
} = settings;
const hasIosFirebase = firebasePlatforms(settings).includes('ios');
const { internalBankName, tavixRedirectLink } = BRAND_CONFIGS[BRAND];
const color = PALETTES[BRAND].primary.default;
const icon = `./assets/launch/${BRAND}.png`;
// Editions on one phone must not take each other's links.
const scheme = tavixRedirectLink.split(':')[0];
const linksHost = LINKS_HOST ?? `app.${scheme}.example`;
const bundleIdentifier = PRODUCT_BUNDLE_IDENTIFIER ?? `example.${scheme}.app`;

/** What an iPhone says when the application asks for the camera: for an IBAN, a receipt and the identity check. */
const CAMERA_USE =
  'La caméra sert à lire un IBAN, à photographier vos justificatifs et à vérifier votre identité.';

/** The application never asks for these. Its packages could, so Apple wants a text; and a partner's page may. */
const OTHER_USES = {
  NSLocationWhenInUseUsageDescription:
    'Les pages de nos partenaires peuvent utiliser votre position pour compléter une adresse.',
  NSPhotoLibraryAddUsageDescription:
    'Vous pouvez ainsi enregistrer dans vos photos une image que vous partagez.',
};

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
    buildNumber: versionCode,
    associatedDomains: [`applinks:${linksHost}`],
    infoPlist: {
      // The camera, the pictures and the menu of a text speak a language that the application names as its own.
      CFBundleDevelopmentRegion: 'fr',
      CFBundleLocalizations: ['fr'],
      // A page inside the application may lead back to it; an iPhone wants to know before anybody asks.
      LSApplicationQueriesSchemes: [scheme],
      NSCameraUsageDescription: CAMERA_USE,
      ...OTHER_USES,
    },
    googleServicesFile: IOS_GOOGLE_SERVICES_FILE,
  },
  android: {
    package: bundleIdentifier,
    versionCode: Number(versionCode),
    googleServicesFile: ANDROID_GOOGLE_SERVICES_FILE,
    permissions: ['android.permission.CAMERA'],
    // The template asks to draw over other applications, and the packages for the microphone.
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW', 'android.permission.RECORD_AUDIO'],
    adaptiveIcon: { foregroundImage: icon, backgroundColor: color },
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        data: { scheme: 'https', host: linksHost },
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
  },
  web: { bundler: 'metro', output: 'single', lang: 'fr', favicon: icon },
  plugins: [
    ['./scripts/withComponentName.js', 'zelto'],
    './scripts/withCarefulRequests.js',
    './scripts/withPrivateRecents.js',
    './scripts/withOwnBackupRules.js',
    './scripts/withUprightTablets.js',
    ['expo-splash-screen', { image: icon, imageWidth: 200, backgroundColor: color }],
    // Android draws it in one colour, and would make a square of the application's icon.
    ['expo-notifications', { icon: `./assets/notification/${BRAND}.png`, color }],
    'expo-secure-store',
    [
      'expo-local-authentication',
      // Without this text an iPhone ends the application at its first look for a face.
      { faceIDPermission: 'Face ID vous connecte et confirme vos opérations sans mot de passe.' },
    ],
    [
      'expo-tracking-transparency',
      // The same here.
      {
        userTrackingPermission:
          'Votre accord nous permet de savoir quelle campagne vous a fait connaître l’application.',
      },
    ],
    [
      'expo-image-picker',
      {
        cameraPermission: CAMERA_USE,
        photosPermission: 'Vos photos servent à joindre un justificatif ou le logo de votre entreprise.',
        microphonePermission: 'Le micro sert à vérifier votre identité, lorsque cela se fait en vidéo.',
      },
    ],
    [
      'expo-build-properties',
      {
        // The camera's package needs Android 8.
        android: { minSdkVersion: 26 },
        ios: hasIosFirebase ? { useFrameworks: 'static' } : {},
      },
    ],
    // Its own way to fetch Firebase refuses static frameworks.
    ...(hasIosFirebase ? [['@react-native-firebase/app', { ios: { disableSPM: true } }]] : []),
    // Tells Android where its kit lies, which every build needs.
    ['@survicate/react-native-survicate', { workspaceKey: SURVICATE_WORKSPACE_KEY ?? '' }],
  ],
};
