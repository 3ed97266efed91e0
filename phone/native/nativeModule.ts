import type { Loose, Realm } from '../device/realm';

type Members = Record<string, Loose>;

export const answer = (value?: unknown) => async () => value;

/** Names that the code asks every object for, or that tell one kind of module from another. */
export const isOdd = (name: string | symbol) =>
  typeof name !== 'string' || name === 'then' || /^[_$]/.test(name);

/**
 * Makes native modules. Only what matters is written down: every other method is there, too, and answers nothing. What
 * they answer is made in the application's context.
 */
export const moduleMaker =
  ({ copy, global }: Realm) =>
  (methods: Members = {}, constants: Members = {}, otherwise: Loose = answer()): Loose => {
    const known = { ...constants, ...methods, getConstants: () => constants, removeListeners() {} };
    const inside = new global.Object();
    for (const [name, member] of Object.entries(known)) inside[name] = copy(member);
    const rest = copy(otherwise);
    return new Proxy(inside, {
      get: (target, name) => (name in target || isOdd(name) ? target[name as string] : rest),
      // By this question the worklets' library knows what all contexts share.
      has: (target, name) => name in target || name === 'REANIMATED_MAGIC_KEY',
    });
  };
