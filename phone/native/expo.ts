// What Expo's packages find on a phone: a few classes, and a module for each of them.
import { randomUUID } from 'node:crypto';
import type { Loose, Realm } from '../device/realm';
import { answer, isOdd, moduleMaker } from './nativeModule';
import { EventEmitter, NativeModule, SharedObject, SharedRef } from './sharedObject';

function createModules({ copy }: Realm): Record<string, Loose> {
  class NativeResponse extends SharedObject {
    status = 404;
  }
  class NativeRequest extends SharedObject {
    start = copy(answer());
    cancel() {}
  }
  const secrets = new Map<string, string>();
  const granted = answer({ granted: true, status: 'granted', canAskAgain: true });
  const permissions = { getPermissionsAsync: granted, requestPermissionsAsync: granted };
  return {
    ExponentConstants: { executionEnvironment: 'bare', manifest: '{}' },
    ExpoApplication: {
      applicationId: 'example.app',
      nativeApplicationVersion: '1.0.0',
      getAndroidId: () => 'phone',
    },
    ExpoDevice: { isDevice: true, deviceName: 'Phone', modelName: 'Model', brand: 'Brand' },
    ExpoFontLoader: { getLoadedFonts: () => [] },
    ExpoAsset: { downloadAsync: async (url: string) => url },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
      setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
    },
    ExpoLocalAuthentication: {
      hasHardwareAsync: answer(true),
      isEnrolledAsync: answer(true),
      supportedAuthenticationTypesAsync: answer([1]),
      getEnrolledLevelAsync: answer(3),
      authenticateAsync: answer({ success: true }),
    },
    ExponentImagePicker: { getCameraPermissionsAsync: granted, requestCameraPermissionsAsync: granted },
    ExpoTrackingTransparency: permissions,
    ExpoNotificationPermissionsModule: permissions,
    ExpoNotificationsEmitter: { getLastNotificationResponse: () => null },
    ExpoFetchModule: { NativeRequest, NativeResponse },
  };
}

/** `others` are further modules of Expo's; `isReactNative` tells what is none. */
export function createExpo(
  realm: Realm,
  others: Record<string, Loose>,
  isReactNative: (name: string) => boolean,
) {
  const module = moduleMaker(realm);
  const known = { ...createModules(realm), ...others };
  const made: Record<string, Loose> = {};
  function findModule(name: string) {
    if (isOdd(name) || isReactNative(name)) return undefined;
    // The builds lack them: the application asks, and does without.
    if (/^(ExpoUpdates|ExpoGo|NativeModulesProxy|ExpoModulesCoreJSLogger)$/.test(name)) return undefined;
    made[name] ??= module({ ...new NativeModule(), ...known[name] });
    return made[name];
  }
  return {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    modules: new Proxy({}, { get: (_target, name) => findModule(name as string) }),
    uuidv4: () => randomUUID(),
    getViewConfig: () => realm.copy({ validAttributes: {}, directEventTypes: {} }),
    installOnUIRuntime() {},
  };
}
