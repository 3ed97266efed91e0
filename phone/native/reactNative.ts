// React Native's own modules.
import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import type { Loose } from '../device/realm';
import type { Host } from './createNativeModules';
import { moduleMaker } from './nativeModule';

const FLAGS = resolve(__dirname, '../../node_modules/react-native/ReactCommon/react/featureflags');

/** The feature flags, as the stable releases set them. */
function readFlags(): Record<string, () => unknown> {
  // The order matters: of two entries with the same name the later one wins, so the overrides have
  // to come after the defaults.
  const files = ['Defaults', 'OverridesOSSStable'].map((name) => `${FLAGS}/ReactNativeFeatureFlags${name}.h`);
  const text = files.map((file) => readFileSync(file, 'utf8')).join('');
  // Takes name and literal from the C++ text: `bool someFlag() override { return true; }` gives
  // someFlag and "true", which JSON.parse turns into a boolean when the flag is asked for.
  const flags = [...text.matchAll(/(?:bool|double) (\w+)\(\) override\s*\{\s*return ([\w.]+);/g)];
  return Object.fromEntries(flags.map(([, name, value]) => [name, () => JSON.parse(value)]));
}

/** Of the native driver's animations only the ends reach the application. */
function createAnimations({ later, cancel }: Host) {
  // Holds, for each animation under way, the function that ends it. The timer and stopAnimation
  // both go through it.
  const running = new Map<number, (finished: boolean) => void>();
  return {
    startAnimatingNode(id: number, _node: number, config: Loose, onEnd: (result: object) => void) {
      const { frames, toValue, iterations } = config;
      // An endless animation gets no timer and no entry, so stopping it does nothing and `onEnd`
      // is not called.
      if (iterations === -1) return;
      // One frame lasts 16.7 ms: 30 frames end after 501 ms, and without a list 20 are assumed,
      // which makes 334 ms.
      const timer = later(() => running.get(id)?.(true), (frames?.length ?? 20) * 16.7);
      running.set(id, (finished) => {
        // The entry goes first, so that the end is told once and `onEnd` may start an animation
        // under the same id.
        running.delete(id);
        cancel(timer);
        onEnd({ finished, value: toValue });
      });
    },
    stopAnimation: (id: number) => running.get(id)?.(false),
  };
}

/** The platforms take a request in different shapes. */
function createNetworking({ isAndroid, request }: Host) {
  if (isAndroid) {
    return {
      sendRequest: (
        method: string,
        url: string,
        id: number,
        headers: [string, string][],
        data: Loose,
        _type: string,
        _isIncremental: boolean,
        timeout: number,
      ) => request(id, { method, url, headers, data, timeout }),
    };
  }
  let count = 0;
  return {
    sendRequest({ headers = {}, ...rest }: Loose, tellId: (id: number) => void) {
      count += 1;
      // Here the native side picks the id. It is told before the request starts, so that the
      // application knows it when the reply comes. Headers become pairs, the shape that Android
      // sends.
      tellId(count);
      request(count, { ...rest, headers: Object.entries(headers) });
    },
  };
}

export function reactNativeModules(host: Host): Record<string, Loose> {
  const { isAndroid, window, insets, realm } = host;
  const module = moduleMaker(realm);
  const scale = isAndroid ? 3 : 1;
  // Android measures in physical pixels, iOS in points: a window 400 wide is given as 1200 on
  // Android and as 400 on iOS, both with a scale of 3.
  const screen = { width: window.width * scale, height: window.height * scale, scale: 3, fontScale: 1 };
  // Shared by both animation modules below, so an animation started through one can be stopped
  // through the other.
  const animations = createAnimations(host);
  return {
    PlatformConstants: module(
      {},
      {
        reactNativeVersion: { major: 0, minor: 85, patch: 3 },
        Version: 35,
        osVersion: '18',
        interfaceIdiom: 'phone',
      },
    ),
    DeviceInfo: module(
      {},
      {
        Dimensions: isAndroid
          ? { windowPhysicalPixels: screen, screenPhysicalPixels: screen }
          : { window: screen, screen },
      },
    ),
    SourceCode: module({}, { scriptURL: 'file:///main.jsbundle' }),
    AppState: module(
      { getCurrentAppState: (tell: (state: object) => void) => tell({ app_state: 'active' }) },
      { initialAppState: 'active' },
    ),
    Appearance: module({ getColorScheme: () => 'light' }),
    SettingsManager: module({}, { settings: {} }),
    Networking: module(createNetworking(host)),
    StatusBarManager: module({}, { HEIGHT: insets.top }),
    ExceptionsManager: module({ reportException: host.reportException }),
    NativeAnimatedModule: module(animations),
    NativeAnimatedTurboModule: module(animations),
    NativeDOMCxx: module(host.dom),
    NativeReactNativeFeatureFlagsCxx: readFlags(),
    NativeMicrotasksCxx: {
      // Goes through `host.run`, as a bare promise callback would run the code outside it.
      queueMicrotask: (run: () => void) => void Promise.resolve().then(() => host.run(run)),
    },
    NativeIdleCallbacksCxx: module({
      // Idle time comes after 1 ms, and the time remaining is 50 however long the callback takes.
      requestIdleCallback: (run: (deadline: object) => void) =>
        host.later(() => run({ didTimeout: false, timeRemaining: () => 50 }), 1),
    }),
    NativePerformanceCxx: module({ now: () => performance.now() }, {}, () => []),
    DialogManagerAndroid: module({}, { buttonClicked: 'buttonClicked', dismissed: 'dismissed' }),
  };
}
