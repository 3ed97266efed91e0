import type { Loose } from './realm';

const KEY = Symbol('behind');

/** What stands behind an object that the application holds. A `WeakMap` of so many would keep the memory busy. */
export const behind = (object: Loose): Loose =>
  object !== null && typeof object === 'object' && Object.hasOwn(object, KEY) ? object[KEY] : undefined;

export function putBehind(object: Loose, data: Loose): void {
  object[KEY] = data;
}
