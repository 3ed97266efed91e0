// What Expo's packages find on a phone: a few classes, and a module for each of them.
import { randomUUID } from 'node:crypto';
import type { Loose } from '../device/realm';
import type { Host } from './createNativeModules';
import { answer, isOdd, moduleMaker } from './nativeModule';
import { createSecureStore } from './secureStore';
import { EventEmitter, NativeModule, SharedObject, SharedRef } from './sharedObject';

/** The press on a notification that has opened the application, as the platform tells of it. */
function readPress({ isAndroid, memory }: Host) {
  const { pressed } = memory;
  // Android tells of it again when it brings back an application that it had ended.
  if (!isAndroid) memory.pressed = undefined;
  const content = isAndroid ? { data: pressed } : {};
  const trigger = isAndroid ? null : { payload: { aps: { alert: { data: pressed } } } };
  return pressed ? { notification: { date: 1, request: { identifier: 'push', content, trigger } } } : null;
}

function createModules(host: Host): Record<string, Loose> {
  const { copy } = host.realm;
  /** Only the analytics' kit sends in this way, and would try again without end. */
  class NativeResponse extends SharedObject {
    status = 200;
    text = copy(answer('{"code":200}'));
  }
  class NativeRequest extends SharedObject {
    start = copy(answer());
    cancel() {}
  }
  const press = readPress(host);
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
    ExpoSecureStore: createSecureStore(host.memory.secrets),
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
    ExpoNotificationsEmitter: { getLastNotificationResponse: () => press },
    ExpoFetchModule: { NativeRequest, NativeResponse },
  };
}

/** `others` are further modules of Expo's; `isReactNative` tells what is none. */
export function createExpo(
  host: Host,
  others: Record<string, Loose>,
  isReactNative: (name: string) => boolean,
) {
  const { realm } = host;
  const module = moduleMaker(realm);
  const known = { ...createModules(host), ...others };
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
