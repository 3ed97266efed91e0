// The native modules of the packages that the application uses, Expo's apart.
import type { Memory } from '../device/memory';
import type { Loose } from '../device/realm';
import type { Host } from './createNativeModules';
import { answer, moduleMaker } from './nativeModule';

function createStorage({ storage: store }: Memory) {
  return {
    // Answers before it returns, with one pair for each key in the order asked. A key that was
    // never stored gets null, while an empty string stays one.
    multiGet: (keys: string[], tell: (error: null, pairs: [string, string | null][]) => void) =>
      tell(
        null,
        Array.from(keys, (key) => [key, store.get(key) ?? null]),
      ),
    multiSet(pairs: [string, string][], tell: (error: null) => void) {
      for (const [key, value] of pairs) store.set(key, value);
      tell(null);
    },
    multiRemove(keys: string[], tell: (error: null) => void) {
      for (const key of keys) store.delete(key);
      tell(null);
    },
    getAllKeys: (tell: (error: null, keys: string[]) => void) => tell(null, [...store.keys()]),
  };
}

/**
 * The gestures are spread after `install`, so a member of that name among them would replace it.
 */
export function packageModules({ window, insets, gestures, memory, realm }: Host): Record<string, Loose> {
  const module = moduleMaker(realm);
  // A method that is not listed answers with another hybrid, so calls can be chained to any depth.
  // The inner one is made at the call; made at once, it would recurse without end.
  const hybrid = (methods = {}): Loose => module(methods, {}, () => hybrid());
  return {
    JailMonkey: module({}, { isJailBroken: false }),
    WorkletsModule: module({ installTurboModule: () => true }),
    ReanimatedModule: module({ installTurboModule: () => true }),
    RNGestureHandlerModule: module({ install: () => true, ...gestures }),
    RNCAsyncStorage: module(createStorage(memory)),
    RNCSafeAreaContext: module({}, { initialWindowMetrics: { insets, frame: { x: 0, y: 0, ...window } } }),
    RNCNetInfo: module({ getCurrentState: answer({ type: 'wifi', isConnected: true, details: {} }) }),
    NitroModules: module({
      install() {
        // A phone without cameras: the list is empty and none is preferred.
        const factory = hybrid({ cameraDevices: [], userPreferredCamera: undefined });
        const createHybridObject = () => hybrid({ createDeviceFactory: answer(factory) });
        realm.global.NitroModulesProxy = { version: '0.37.2', createHybridObject };
      },
    }),
  };
}
