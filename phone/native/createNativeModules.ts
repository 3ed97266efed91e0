import type { Memory } from '../device/memory';
import type { Loose, Realm } from '../device/realm';
import { createExpo } from './expo';
import { createFiles } from './files';
import { isOdd, moduleMaker } from './nativeModule';
import { packageModules } from './packages';
import { reactNativeModules } from './reactNative';
import { vendorModules } from './vendors';

/** What the modules need of the phone. */
export type Host = {
  realm: Realm;
  isAndroid: boolean;
  memory: Memory;
  window: { width: number; height: number };
  insets: { top: number; right: number; bottom: number; left: number };
  dom: Record<string, Loose>;
  gestures: Record<string, Loose>;
  run: (callback: () => unknown) => unknown;
  later: (callback: () => unknown, delay: number) => number;
  cancel: (timer: number) => void;
  request: (id: number, request: Loose) => void;
  reportException: (data: Loose) => void;
  /** Takes what the application reports to its crash service. */
  report: (kind: string, text: string) => void;
  /** Takes the addresses of the files that were opened in another application, or shared. */
  handedOver: string[];
  /** Takes what the surveys' kit knows of the user. */
  surveyUser: Record<string, string>;
};

/** The builds lack them: the application asks, and does without. */
const ABSENT =
  /^(RNModirumSDK|ZendeskHelper|RNEdgeToEdge|PlatformLocalStorage|.*SQLite.*|.*Unimodule.*|EX.*|Expo.*|.*ObserverCxx|FrameRateLogger)$/;

/** Gives the application its native side, in memory. A new package whose answers matter takes a line in one of the lists. */
export function createNativeModules(host: Host): void {
  const { global } = host.realm;
  const module = moduleMaker(host.realm);
  const files = createFiles(host);
  const modules = { ...reactNativeModules(host), ...packageModules(host) };
  for (const [name, members] of Object.entries({ ...files.packages, ...vendorModules(host) })) {
    modules[name] = module({}, members);
  }
  const findModule = (name: string) => {
    if (isOdd(name) || ABSENT.test(name)) return null;
    modules[name] ??= module();
    return modules[name];
  };
  global.__turboModuleProxy = findModule;
  global.nativeModuleProxy = new Proxy({}, { get: (_target, name) => findModule(name as string) });
  global.expo = createExpo(host, files.expo, (name) => name in modules);
}
