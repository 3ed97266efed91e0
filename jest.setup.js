require('react-native-gesture-handler/jestSetup');

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('react-native-keyboard-controller', () => ({
  ...require('react-native-keyboard-controller/jest'),
  ...require('./src/testing/openKeyboard'),
}));
// The navigation library takes a part that React Native will drop, and every test file would say so.
jest.mock('react-native/Libraries/Utilities/warnOnce', () => ({ default: () => {} }));
jest.mock('react-native-blob-util', () => ({
  ios: { openDocument: jest.fn() },
  android: { actionViewIntent: jest.fn() },
}));
jest.mock('react-native-share', () => ({ open: jest.fn() }));
jest.mock('react-native-pdf', () => 'Pdf');
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('@preeternal/react-native-cookie-manager', () => ({ clearAllStores: jest.fn(async () => true) }));
jest.mock('react-native-vision-camera', () => ({
  Camera: 'Camera',
  useCameraDevice: () => undefined,
  useFrameOutput: () => undefined,
}));
jest.mock('react-native-vision-camera-ocr-plus', () => ({ useTextRecognition: () => ({}) }));
jest.mock('expo-notifications', () => ({
  requestPermissionsAsync: jest.fn(async () => ({ granted: true })),
  getDevicePushTokenAsync: jest.fn(async () => ({ data: 'push-token' })),
  setNotificationHandler: jest.fn(),
  addNotificationResponseReceivedListener: jest.fn(() => ({ remove() {} })),
  getLastNotificationResponse: jest.fn(() => null),
}));
jest.mock('expo-secure-store/build/ExpoSecureStore', () => ({
  __esModule: true,
  default: require('./phone/native/secureStore').createSecureStore(new Map()),
}));

// Before the library clears the screen: what a test has drawn must be legible on a phone.
let testing;
afterEach(async () => {
  let tree = null;
  try {
    tree = testing.screen.toJSON();
  } catch {
    // It drew nothing.
  }
  if (!tree) return;
  const faults = await require('./src/testing/phoneLayout').findLayoutFaults(tree);
  if (faults.length > 0) throw new Error(`On a phone, ${faults.join(', ')}.`);
});

// The usual second is too short for a screen that waits for its sandbox on a busy machine.
testing = require('@testing-library/react-native');
testing.configure({ asyncUtilTimeout: 20_000 });
