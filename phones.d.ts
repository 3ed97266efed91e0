// What the phones' engine knows beyond the standard of 2022 (tsconfig.phones.json). Of 2023 it lacks `toSorted`.

interface Array<T> {
  findLast<S extends T>(isWanted: (value: T, index: number) => value is S): S | undefined;
  findLast(isWanted: (value: T, index: number) => unknown): T | undefined;
  findLastIndex(isWanted: (value: T, index: number) => unknown): number;
  toReversed(): T[];
  toSpliced(start: number, deleteCount: number, ...items: T[]): T[];
  with(index: number, value: T): T[];
}
interface ReadonlyArray<T> {
  findLast<S extends T>(isWanted: (value: T, index: number) => value is S): S | undefined;
  findLast(isWanted: (value: T, index: number) => unknown): T | undefined;
  findLastIndex(isWanted: (value: T, index: number) => unknown): number;
  toReversed(): T[];
  toSpliced(start: number, deleteCount: number, ...items: T[]): T[];
  with(index: number, value: T): T[];
}

declare function atob(data: string): string;
/** React Native's own declaration refuses the `resolve` of a promise. */
declare function setTimeout(callback: (value: undefined) => void, delay?: number): number;
/** Only a browser has one. */
declare var location: { hash: string } | undefined;
