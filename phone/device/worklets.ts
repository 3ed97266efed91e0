// Worklets as a phone runs them: their own code and a copy of their closure, in a second JavaScript context.
import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import vm from 'node:vm';
import { behind, putBehind } from './behind';
import { createRealm, type Loose, quiet, type Realm } from './realm';
import type { Renderer } from './renderer';

const RESOURCES = resolve(
  __dirname,
  '../../node_modules/react-native-worklets/Common/cpp/worklets/Resources',
);
/**
 * Each name picks a C++ file whose embedded JavaScript is run in the ui context.
 */
const UNPACKERS = ['Value', 'Synchronizable', 'CustomSerializable', 'ShareableHost', 'ShareableGuest'];

/** What one context hands to the other: packed into a reference, and made anew from it there. */
type Packed = {
  type: string;
  value?: Loose;
  fields?: [string, Packed][];
  items?: Packed[];
  /** Where a function or an initialised object comes from. */
  realm?: Realm;
  /**
   * Keeps what must not be made twice: an initialiser's object for the context in `realm`, or a
   * shareable's host in the ui context.
   */
  made?: Loose;
  /** What stands behind an object of the native side. */
  state?: Loose;
  initial?: Packed;
  host?: Packed;
  guest?: Packed;
};

/** Whether a piece of code calls the function of this name itself, instead of handing it over to be called elsewhere. */
const calls = (code: string, name: string) =>
  new RegExp(`(?<![\\w$.])${name.replace(/[$.]/g, '\\$&')}\\(`).test(code);

type Options = {
  main: Realm & { run: (callback: () => unknown) => unknown };
  report: (kind: string, text: string) => void;
  renderer: Renderer;
};

export function createWorklets({ main, report, renderer }: Options) {
  const ui = createRealm();
  // Each context has its own Function, so a function made inside the ui context fails this test,
  // while one written in the phone's own code passes.
  const isOfPhone = (value: unknown) => value instanceof Function;

  function pack(realm: Realm, data: Packed): object {
    const reference = new realm.global.Object();
    putBehind(reference, data);
    reference.__serializableRef = true;
    return reference;
  }
  // Something with nothing behind it counts as a plain value and crosses over unchanged.
  const dataOf = (reference: Loose): Packed => behind(reference) ?? { type: 'value', value: reference };
  const fieldsOf = (object: object) =>
    Object.entries(object).map(([key, value]): [string, Packed] => [key, dataOf(value)]);

  // Builds the packed data anew in `realm`, member by member: a packed array of the values 1 and 2
  // becomes an Array of that context holding 1 and 2. A type without a branch, and a function back
  // in its own context, reach the last line and come out as they went in.
  function unpack(realm: Realm, data: Packed): Loose {
    const { global } = realm;
    const { type, value, fields = [], items = [] } = data;
    const makeObject = () => {
      const object = new global.Object();
      for (const [key, field] of fields) object[key] = unpack(realm, field);
      return object;
    };
    if (type === 'array') return global.Array.from(items, (item: Packed) => unpack(realm, item));
    // The items of a Map are packed arrays of two, so unpacking them as an array gives the key and
    // value pairs that its constructor takes.
    if (type === 'Set' || type === 'Map') return new global[type](unpack(realm, { type: 'array', items }));
    if (type === 'worklet') return global.__valueUnpacker(makeObject(), 'Worklet');
    if (type === 'object') {
      const object = makeObject();
      if (data.state) putBehind(object, data.state);
      return object;
    }
    // A function is not copied into another context. That one gets a remote function around a new
    // reference to the same data, which still leads to the original.
    if (type === 'function' && data.realm !== realm) {
      return global.__valueUnpacker(pack(realm, data), 'RemoteFunction', value.name);
    }
    if (type === 'initializer') {
      // The first context to unpack an initialiser claims it, and from then on gets the same
      // object. Another context makes a fresh object at every unpacking.
      if (data.realm === realm) return data.made;
      const made = global.__valueUnpacker(makeObject(), 'Handle');
      if (!data.realm) Object.assign(data, { made, realm });
      return made;
    }
    if (type === 'shareable') {
      if (realm === main)
        return global.__shareableGuestUnpacker(1, pack(realm, data), unpack(realm, data.guest!));
      // The host is made in the ui context on first use, and `??=` keeps it, so that later
      // worklets find the state that earlier ones left. The main context gets a guest around the
      // reference instead.
      data.made ??= global.__shareableHostUnpacker(unpack(ui, data.initial!), unpack(ui, data.host!));
      return data.made;
    }
    return value;
  }

  /** Says at once what a phone finds out when the worklet runs: it calls a function of the other context. */
  function checkClosure(worklet: [string, Packed][]): void {
    const { __initData, __closure } = Object.fromEntries(worklet);
    const code = Object.fromEntries(__initData?.fields ?? []).code?.value ?? '';
    // The animation library checks itself where its own ones run.
    if (/^function (\w*_)?(reactNative|expo)/.test(code)) return;
    // With a plain `go` in the closure, code with `go(1)` is reported, but `runOnJS(go)(1)` is
    // not, since no bracket opens right after the name. Functions of the phone itself are let
    // through.
    const check = (name: string, { type, value }: Packed) => {
      if (type !== 'function' || isOfPhone(value) || !calls(code, name)) return;
      report('worklet', `A worklet calls the plain function "${name}": ${code}`);
    };
    for (const [name, data] of __closure?.fields ?? []) {
      check(name, data);
      if (data.type === 'object')
        for (const [key, member] of data.fields ?? []) check(`${name}.${key}`, member);
    }
  }

  // Members are read with dataOf and not packed here, so the caller has to pack nested values
  // first. A raw one goes over as the very same object.
  function createPackers(realm: Realm): Record<string, (...args: Loose[]) => object> {
    const packValue = (value: unknown) => pack(realm, { type: 'value', value });
    const packFunction = (value: unknown) =>
      pack(realm, { type: isOfPhone(value) ? 'value' : 'function', value, realm });
    const packArray = (items: ArrayLike<Loose>) =>
      pack(realm, { type: 'array', items: Array.from(items, dataOf) });
    const packObject = (object: object, _isKept?: boolean, source?: object) =>
      pack(realm, { type: 'object', fields: fieldsOf(object), state: behind(source ?? object) });
    const packInitializer = (object: object) =>
      pack(realm, { type: 'initializer', fields: fieldsOf(object) });
    function packWorklet(object: object) {
      const fields = fieldsOf(object);
      if (realm === main) checkClosure(fields);
      return pack(realm, { type: 'worklet', fields });
    }
    function packAny(value: Loose, isKept?: boolean, source?: object) {
      if (value === null || !/object|function/.test(typeof value)) return packValue(value);
      // The order matters: a worklet is a function too, so its hash has to be seen before the test
      // for functions. Null has left by now, as reading a property of it would throw.
      if (value.__workletHash !== undefined) return packWorklet(value);
      if (value.__init !== undefined) return packInitializer(value);
      if (typeof value === 'function') return packFunction(value);
      return Array.isArray(value) ? packArray(value) : packObject(value, isKept, source);
    }
    return {
      Serializable: packAny,
      SerializableString: packValue,
      SerializableNumber: packValue,
      SerializableBoolean: packValue,
      SerializableHostObject: packValue,
      SerializableUndefined: () => packValue(undefined),
      SerializableNull: () => packValue(null),
      SerializableObject: packObject,
      SerializableArray: packArray,
      SerializableSet: (values) => pack(realm, { type: 'Set', items: Array.from(values, dataOf) }),
      SerializableMap(keys, values) {
        const items = Array.from(keys, (key, index) => ({
          type: 'array',
          items: [key, values[index]].map(dataOf),
        }));
        return pack(realm, { type: 'Map', items });
      },
      SerializableWorklet: packWorklet,
      SerializableFunction: packFunction,
      SerializableInitializer: packInitializer,
    };
  }
  const named = (prefix: string, packers: ReturnType<typeof createPackers>) =>
    Object.fromEntries(Object.entries(packers).map(([name, make]) => [`${prefix}${name}`, make]));

  /** A phone ends the application when this fails. */
  function guard(run: () => void): void {
    try {
      run();
    } catch (error) {
      report('crash', `On the thread of the user interface: ${(error as Error)?.stack ?? error}`);
    }
  }
  const runOnUI = (reference: Loose) => unpack(ui, dataOf(reference))();
  // The worklet runs after the calling code has finished, and guard reports what it throws.
  const schedule = (reference: Loose) => void setImmediate(() => guard(() => runOnUI(reference)));
  const createProxy = (realm: Realm) =>
    quiet({
      ...named('create', createPackers(realm)),
      createShareable: (
        _runtime: Loose,
        initial: Loose,
        _isSync: boolean,
        host: Loose,
        guest: Loose,
      ): object =>
        pack(realm, {
          type: 'shareable',
          initial: dataOf(initial),
          host: dataOf(host),
          guest: dataOf(guest),
        }),
      scheduleOnUI: schedule,
      scheduleOnRuntime: (_runtime: Loose, reference: Loose) => schedule(reference),
      // Runs at once and outside guard, so an error reaches the caller. What the worklet returns
      // is read as a reference and unpacked for the calling context.
      runOnUISync: (reference: Loose) => unpack(realm, dataOf(runOnUI(reference))),
      runOnRuntimeSyncWithId: (_id: number, reference: Loose) => unpack(realm, dataOf(runOnUI(reference))),
      createWorkletRuntime: () => new realm.global.Object(),
    });

  const handlers = new Map<number, { reference: Loose; name: string; tag: number }>();
  let nextHandler = 1;
  const now = () => performance.now();
  Object.assign(main.global, {
    _WORKLET: false,
    __RUNTIME_KIND: 1,
    __workletsModuleProxy: createProxy(main),
    __reanimatedModuleProxy: quiet({
      registerEventHandler(reference: Loose, name: string, tag: number) {
        // The reference stays packed here; handleEvent unpacks it anew for each event. Ids start
        // at 1.
        handlers.set(nextHandler, { reference, name, tag });
        return nextHandler++;
      },
      unregisterEventHandler: (id: number) => handlers.delete(id),
    }),
  });
  Object.assign(ui.global, {
    ...named('_create', createPackers(ui)),
    global: ui.global,
    _WORKLET: true,
    __RUNTIME_KIND: 2,
    __DEV__: false,
    __workletsModuleProxy: createProxy(ui),
    performance: { now },
    // A frame comes after about 16 ms. `unref` keeps a running animation from holding the process
    // open.
    requestAnimationFrame: (callback: (time: number) => void) =>
      void setTimeout(() => guard(() => callback(now())), 16).unref(),
    _scheduleRemoteFunctionOnJS: (reference: Loose, args: Loose) =>
      void setImmediate(() =>
        main.run(() => unpack(main, dataOf(reference))(...(unpack(main, dataOf(args)) ?? []))),
      ),
    _getAnimationTimestamp: now,
    _updateProps() {},
    _dispatchCommand: renderer.manager.dispatchCommand,
    _measure: (handle: Loose) => ui.copy({ ...renderer.measure(handle), pageX: 0, pageY: 0 }),
    _setGestureState() {},
  });
  for (const name of UNPACKERS) {
    const file = readFileSync(`${RESOURCES}/${name}Unpacker.cpp`, 'utf8');
    // The JavaScript stands in a C++ raw string, and the pattern takes what is between its
    // delimiters. unpack calls these functions in ui, so they are loaded before createWorklets
    // returns. A file without such a string makes this throw.
    vm.runInContext(file.match(/R"DELIMITER__\(([\s\S]*?)\)DELIMITER__"/)![1], ui.context);
  }

  return {
    /** Events reach the worklets that listen for them before the application's own code. */
    handleEvent(name: string, tag: number, event: object): void {
      // The copy of the list lets a handler register or unregister others while the event is
      // handed round.
      for (const handler of [...handlers.values()]) {
        // A tag of -1 takes the event from whichever view: a handler for tag 5 skips an event of
        // tag 6, one for -1 does not.
        if (handler.name !== name || (handler.tag !== -1 && handler.tag !== tag)) continue;
        guard(() => unpack(ui, dataOf(handler.reference))(now(), ui.copy({ ...event, eventName: name })));
      }
    },
  };
}
