// Generates the native projects, and reads in them and in their packages what would end a build or show on a phone only.
import { execFileSync } from 'node:child_process';
import { mkdirSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { resolve } from 'node:path';
import { runExpo } from './runExpo.mjs';

const ANDROID = 'android/app/src/main';
const MANIFEST = `${ANDROID}/AndroidManifest.xml`;
const INFO = 'ios/Zelto/Info.plist';

/** What has to stand in a file. The plugins and patches that put it there tell why. */
const FACTS = {
  [`${ANDROID}/java/example/zelto/app/MainActivity.kt`]: [
    'getMainComponentName(): String = "zelto"',
    'setRecentsScreenshotEnabled(false)',
    'window.addFlags(FLAG_SECURE)',
  ],
  [`${ANDROID}/java/example/zelto/app/MainApplication.kt`]: ['createClientBuilder()', 'OneShotBody(it)'],
  [`${ANDROID}/res/values/strings.xml`]: ['user_interface_style" translatable="false">light<'],
  [MANIFEST]: [
    'android:fullBackupContent="@xml/secure_store_backup_rules"',
    'android:dataExtractionRules="@xml/secure_store_data_extraction_rules"',
    'tools:replace="android:fullBackupContent,android:dataExtractionRules"',
    'android:resource="@drawable/notification_icon"',
    '"android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY" android:value="true"',
  ],
  // An iPhone speaks to the user in a language that the application knows, also in its own camera or menu.
  [INFO]: [
    '<key>CFBundleDevelopmentRegion</key>\n    <string>fr</string>',
    '<key>CFBundleLocalizations</key>\n    <array>\n      <string>fr</string>\n    </array>',
  ],
  'ios/Zelto/AppDelegate.swift': ['withModuleName: "zelto"', 'URLCache.shared.diskCapacity = 0'],
  'node_modules/react-native-vision-camera-worklets/VisionCameraWorklets.podspec': [
    'Headers/Private/React-Core',
  ],
};

/** What must stand in no file of a kind. */
const FAULTS = [
  [
    /android\/build\.gradle$/,
    /\bjcenter\(|(?<!providers\.)\bexec *\{/,
    'calls what Gradle 9 no longer knows',
  ],
  // Behind an "else" stands what older versions of React Native need.
  [
    /\.podspec$/,
    /^((?!\n *else\b)[\s\S])*"React-Codegen"/,
    'asks for a pod that React Native does not declare',
  ],
  [/main\/AndroidManifest\w*\.xml$/, /usesCleartextTraffic="true"/, 'allows requests in clear'],
  [/Info\.plist$/, /<key>NSAllowsArbitraryLoads<\/key>\s*<true/, 'allows requests in clear'],
];

/** Apple wants a text for each use that a package could make, and an iPhone ends an application that lacks it. */
const USES = {
  NSBluetoothAlwaysUsageDescription: /CBCentralManager/,
  NSCalendarsUsageDescription: /EKEventStore/,
  NSCameraUsageDescription: /AVCaptureDevice/,
  NSContactsUsageDescription: /CNContactStore/,
  NSFaceIDUsageDescription: /LAContext/,
  NSLocationWhenInUseUsageDescription: /CLLocationManager/,
  NSMicrophoneUsageDescription: /for: \.audio|AVMediaTypeAudio/,
  NSMotionUsageDescription: /CMMotionActivityManager|CMPedometer/,
  NSPhotoLibraryAddUsageDescription: /performChanges|UIImageWriteToSaved/,
  NSPhotoLibraryUsageDescription: /PHAsset/,
  NSSpeechRecognitionUsageDescription: /SFSpeechRecognizer/,
  NSUserTrackingUsageDescription: /ATTrackingManager/,
};

const GOOGLE_FILES = { ANDROID_GOOGLE_SERVICES_FILE: 'android.json', IOS_GOOGLE_SERVICES_FILE: 'ios.plist' };
const NO_GOOGLE_FILES = { ANDROID_GOOGLE_SERVICES_FILE: '', IOS_GOOGLE_SERVICES_FILE: '' };

/** Which platforms' builds hold Firebase, whose analytics collect by themselves, with these settings. */
const FIREBASE = [
  [{ ENABLE_FIREBASE: '', ...GOOGLE_FILES }, []],
  [{ ENABLE_FIREBASE: 'true', ...GOOGLE_FILES }, ['android', 'ios']],
  // An iPhone's build would end.
  [{ ENABLE_FIREBASE: 'true', ...NO_GOOGLE_FILES }, ['android']],
];

/** All that the application and its packages may ask Android for. */
const PERMISSIONS = [
  'ACCESS_NETWORK_STATE',
  'ACCESS_WIFI_STATE',
  'AD_ID',
  'CAMERA',
  'DOWNLOAD_WITHOUT_NOTIFICATION',
  'INTERNET',
  'POST_NOTIFICATIONS',
  'READ_EXTERNAL_STORAGE',
  'RECEIVE_BOOT_COMPLETED',
  'USE_BIOMETRIC',
  'USE_FINGERPRINT',
  'VIBRATE',
  'WAKE_LOCK',
  'WRITE_EXTERNAL_STORAGE',
];

const folder = `.cache/projects-${process.pid}`;
const read = (name) => readFileSync(`${folder}/${name}`, 'utf8');
const list = (name) => readdirSync(`${folder}/${name}`, { recursive: true }).map((path) => `${name}/${path}`);

try {
  await generateProjects();
  const faults = [...findFaults()];
  for (const fault of faults) console.error(fault);
  if (faults.length > 0) process.exitCode = 1;
  else console.log('The native projects are sound.');
} catch (error) {
  console.error(error.message);
  process.exitCode = 1;
}

/** In a folder of their own, as a developer's must stay as they are. */
async function generateProjects() {
  process.once('exit', () => rmSync(folder, { recursive: true, force: true }));
  mkdirSync(folder, { recursive: true });
  for (const name of readdirSync('.')) {
    if (!['android', 'ios', '.cache', '.git'].includes(name)) symlinkSync(resolve(name), `${folder}/${name}`);
  }
  const settings = { BRAND: 'zelto', PRODUCT_BUNDLE_IDENTIFIER: '' };
  await runExpo(['prebuild', folder, '--no-install'], { settings });
}

/** The packages with native code that a build takes in. */
function listLinked(platform, settings) {
  const args = ['node_modules/expo/bin/autolinking', 'react-native-config', '--json', '--platform', platform];
  const answer = execFileSync(process.execPath, args, { env: { ...process.env, ...settings } });
  return Object.keys(JSON.parse(answer).dependencies);
}

function* findFaults() {
  const names = ['android', 'ios', 'node_modules']
    .flatMap(list)
    .filter((name) => !name.startsWith('node_modules/react-native/'));
  const find = (kind) => names.filter((name) => kind.test(name)).map((name) => ({ name, text: read(name) }));

  for (const [name, wanted] of Object.entries(FACTS)) {
    for (const text of wanted) if (!read(name).includes(text)) yield `${name} lacks ${text}`;
  }
  for (const [kind, pattern, fault] of FAULTS) {
    for (const { name, text } of find(kind)) if (pattern.test(text)) yield `${name} ${fault}`;
  }

  for (const [settings, wanted] of FIREBASE) {
    const holders = ['android', 'ios'].filter((platform) =>
      listLinked(platform, settings).some((name) => name.includes('firebase')),
    );
    if (holders.join() !== wanted.join()) {
      yield `Firebase is in the builds for "${holders}", not "${wanted}", with ${JSON.stringify(settings)}`;
    }
  }

  const sources = find(/\.(m|mm|swift)$/);
  for (const [use, pattern] of Object.entries(USES)) {
    const user = sources.find(({ text }) => pattern.test(text));
    // "Allow …" is what packages write themselves.
    if (user && !new RegExp(`<key>${use}</key>\\s*<string>(?!Allow)`).test(read(INFO))) {
      yield `${INFO} has no French text for ${use}, which ${user.name} could ask for`;
    }
  }

  const asked = find(/main\/AndroidManifest\w*\.xml$/).flatMap(({ name, text }) =>
    [...text.matchAll(/<uses-permission [^>]*\.permission\.(\w+)"[^>]*/g)].map(([tag, permission]) => ({
      name,
      permission,
      isRemoved: tag.includes('tools:node="remove"'),
    })),
  );
  const removed = asked.filter(({ isRemoved }) => isRemoved).map(({ permission }) => permission);
  for (const { name, permission } of asked) {
    if (![...PERMISSIONS, ...removed].includes(permission)) yield `${name} asks for ${permission}`;
  }
}
