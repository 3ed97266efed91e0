// Runs a production bundle of the application as a phone would: without what its engine lacks, with the native side
// played in memory, and with each worklet in a context of its own. It knows neither real layout nor the packages' native
// code: that, only a phone tells.
import { readFileSync } from 'node:fs';
import vm from 'node:vm';
import { createNativeModules } from '../native/createNativeModules';
import { createClock } from './clock';
import { createFinger } from './finger';
import { createKeyboard } from './keyboard';
import type { Memory } from './memory';
import { createNetwork } from './network';
import { createRealm, type Loose } from './realm';
import { createRenderer } from './renderer';
import { createWorklets } from './worklets';

/** Written into the bundles; each phone turns it into its own sandbox's address. */
export const SANDBOX = 'http://sandbox.localhost';
const WINDOW = { width: 390, height: 844 };
const INSETS = { top: 47, right: 0, bottom: 34, left: 0 };

export type Platform = 'android' | 'ios';
/** "crash" is what ends the application; the others are "worklet", "rejection", "error" and "warning". */
type Report = (kind: string, text: string) => void;

type Options = {
  platform: Platform;
  memory: Memory;
  /** The file with its bundle. */
  bundle: string;
  /** The address of a running one. */
  sandbox: string;
  report: Report;
};

export type Phone = ReturnType<typeof startPhone>;

export function startPhone({ platform, memory, bundle, sandbox, report }: Options) {
  const isAndroid = platform === 'android';
  const realm = createRealm();
  const { global, context, copy } = realm;

  let isRunning = true;
  /** What escapes from the application's code goes the way it goes on a phone. */
  function run(callback: () => unknown): unknown {
    if (!isRunning) return;
    try {
      return callback();
    } catch (error) {
      if (global.ErrorUtils) global.ErrorUtils.reportFatalError(error);
      else report('crash', (error as Error)?.stack ?? String(error));
    }
  }
  const main = { ...realm, run };
  const modules = new Map<string, () => Loose>();
  const emit = (name: string, payload?: Loose) =>
    run(() => modules.get('RCTDeviceEventEmitter')!().emit(name, copy(payload)));

  const clock = createClock(run);
  const network = createNetwork(sandbox, emit);
  const renderer = createRenderer({
    main,
    window: WINDOW,
    report,
    onEvent: (...event) => worklets.handleEvent(...event),
    onCommand(element, name, args) {
      if (name === 'focus' || name === 'blur') keyboard[name](element);
      if (name === 'setTextAndSelection') keyboard.setTextAndSelection(element, args);
      if (name === 'scrollTo') finger.scroll(element, args[0], args[1]);
    },
  });
  Object.assign(global, clock.globals, {
    global,
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, load: () => Loose) => void modules.set(name, load),
    RN$LegacyInterop_UIManager_getConstants: () => copy({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: (name: string) =>
      name.startsWith('RNS') ? copy({}) : null,
    __nativeComponentRegistry__hasComponent: () => true,
    nativeFabricUIManager: renderer.manager,
    // Errors come with their stack, as exceptions.
    nativeLoggingHook: (text: string, level: number) => level === 2 && report('warning', text),
    TextEncoder,
    atob,
    btoa,
    HermesInternal: { hasPromise: () => true },
  });
  const worklets = createWorklets({ main, report, renderer });
  const finger = createFinger({ renderer, worklets, emit });
  const keyboard = createKeyboard({ isAndroid, renderer, emit, report, window: WINDOW });

  const handedOver: string[] = [];
  const surveyUser: Record<string, string> = {};
  createNativeModules({
    realm,
    handedOver,
    surveyUser,
    isAndroid,
    memory,
    window: WINDOW,
    insets: INSETS,
    dom: renderer.dom,
    gestures: finger.gestures,
    run,
    later: clock.later,
    cancel: clock.cancel,
    request: network.request,
    report,
    reportException({ message, isFatal, stack }) {
      const lines = stack
        .slice(0, 10)
        .map(({ methodName, lineNumber }: Loose) => `    ${methodName}:${lineNumber}`);
      report(isFatal ? 'crash' : 'error', [message, ...lines].join('\n'));
    },
  });

  const code = readFileSync(bundle, 'utf8').replaceAll(SANDBOX, sandbox);
  const onRejection = (error: Error) => report('rejection', error?.stack ?? String(error));
  process.on('unhandledRejection', onRejection);
  run(() => vm.runInContext(code, context, { filename: `${platform}.js` }));
  run(() =>
    global.RN$AppRegistry.runApplication('zelto', copy({ rootTag: 1, initialProps: {}, fabric: true })),
  );

  return {
    run,
    copy,
    renderer,
    finger,
    keyboard,
    /** Android's own button. An open window of React Native's hears of it before the application does. */
    pressBack(): void {
      const modal = renderer.elements().findLast(({ name }) => name === 'RCTModalHostView');
      if (modal) renderer.send(modal.tag, 'topRequestClose');
      else emit('hardwareBackPress');
    },
    /** The files that were opened in another application, or shared. */
    handedOver,
    /** What the surveys' kit knows of the user. */
    surveyUser,
    /** Whether the application has answered to the last event. */
    isIdle: clock.isIdle,
    /** Whether nothing is fetched or drawn any more. */
    isQuiet: () => network.isIdle() && clock.isIdle() && renderer.restsFor() > 50,
    stop() {
      isRunning = false;
      process.off('unhandledRejection', onRejection);
      clock.stop();
      network.stop();
    },
  };
}
