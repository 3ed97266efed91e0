// A JavaScript context without what the engine of the phones lacks.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import vm from 'node:vm';

// biome-ignore lint/suspicious/noExplicitAny: what the application hands over has no types on this side
export type Loose = any;

// Listed by the engine itself, with the `hermes` of this version of React Native. Its build for computers has no Intl,
// of which phones have these parts.
const LIST = readFileSync(join(__dirname, '../hermes-builtins.txt'), 'utf8');
const INTL = 'Intl: Collator DateTimeFormat NumberFormat getCanonicalLocales';
const KNOWN = new Map(`${LIST}${INTL}`.split('\n').map((line) => line.split(/: ?/) as [string, string]));
/** Node.js itself needs them. */
const KEPT = /^(length|name|prototype|constructor|prepareStackTrace|stackTraceLimit|species)$/;

const REMOVE = `(known, isKept) => {
  const clean = (path, object) => {
    const names = (known.get(path) ?? '').split(' ');
    for (const key of Object.getOwnPropertyNames(object)) if (!names.includes(key) && !isKept(key)) delete object[key];
  };
  for (const name of ['WebAssembly', 'SharedArrayBuffer', 'Atomics', 'FinalizationRegistry', 'Iterator', 'console']) {
    if (!known.has(name)) delete globalThis[name];
  }
  for (const name of new Set([...known.keys()].map((path) => path.split('.')[0]))) {
    const object = globalThis[name];
    if (!object) continue;
    clean(name, object);
    if (object.prototype) clean(name + '.prototype', object.prototype);
  }
  // Compiled code has no text.
  const { toString } = Function.prototype;
  Function.prototype.toString = function () {
    const text = toString.call(this);
    return text.includes('[native code]') ? text : 'function ' + this.name + '() { [bytecode] }';
  };
}`;

export type Realm = ReturnType<typeof createRealm>;

export function createRealm() {
  const context = vm.createContext({});
  vm.runInContext(REMOVE, context)(KNOWN, (key: string) => KEPT.test(key));
  const global: Loose = vm.runInContext('globalThis', context);

  /**
   * What the native side hands over, made anew in this context as on a phone: the code inside compares constructors. The
   * functions that it is given hand over their own answers in the same way.
   */
  function copy(value: Loose): Loose {
    if (typeof value === 'function') {
      if (!(value instanceof Function) || /^class\b/.test(String(value))) return value;
      return (...args: Loose[]) => copy(value(...args.map(answerInside)));
    }
    if (value instanceof Promise) {
      return new global.Promise((resolve: Loose, reject: Loose) =>
        value.then(
          (result) => resolve(copy(result)),
          (error) => reject(copy(error)),
        ),
      );
    }
    if (value instanceof Error) return Object.assign(new global.Error(value.message), value);
    if (Array.isArray(value)) return global.Array.from(value, copy);
    if (!value || Object.getPrototypeOf(value) !== Object.prototype) return value;
    const made = new global.Object();
    for (const [key, field] of Object.entries(value)) made[key] = copy(field);
    return made;
  }
  const answerInside = (given: Loose): Loose =>
    typeof given === 'function' ? (...results: Loose[]) => given(...results.map(copy)) : given;

  return { context, global, copy };
}

/** An object of the native side on which every other method does nothing. */
export const quiet = (methods: Record<string, Loose> = {}): Loose =>
  new Proxy(methods, {
    get: (target, name) => (name in target ? target[name as string] : () => undefined),
  });
