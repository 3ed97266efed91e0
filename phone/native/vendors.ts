// The kits of vendors, as far as the application waits for their answers or a check looks at what they were told.
import type { Host } from './createNativeModules';
import { answer } from './nativeModule';

export function vendorModules({ isAndroid, surveyUser, report }: Host) {
  let isStarted = !isAndroid;
  return {
    RNSentry: {
      initNativeSdk: answer(true),
      async captureEnvelope(data: string) {
        for (const line of Buffer.from(data, 'base64').toString().split('\n')) {
          const { exception } = JSON.parse(line || '{}');
          for (const { type, value } of exception?.values ?? []) report('error', `${type}: ${value}`);
        }
      },
    },
    NativeRNFBTurboApp: {
      NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }],
    },
    NativeRNFBTurboAnalytics: { setUserId: answer(), logEvent: answer() },
    AmplitudeReactNativeConnectivity: { getNetworkConnectivityStatus: answer({ isConnected: true }) },
    // On Android it drops what it is told before its start.
    SurvicateBindings: {
      initializeSdk() {
        isStarted = true;
      },
      setUserId(id: string) {
        if (isStarted) surveyUser.id = id;
      },
      setUserTrait(name: string, value: string) {
        if (isStarted) surveyUser[name] = value;
      },
    },
  };
}
