import type * as catalogue from './catalogue';

/** The name without what selects one form of the text: its edition, its plural or its context. */
type PlainName<Name extends string> = Name extends `${infer Plain}%${string}`
  ? Plain
  : Name extends `${infer Plain}_one` | `${infer Plain}_other` | `${infer Plain}_night`
    ? Plain
    : Name;

type TextKeys<Tree> = {
  [Name in keyof Tree & string]: Tree[Name] extends string
    ? PlainName<Name>
    : Tree[Name] extends string[]
      ? `${PlainName<Name>}.${number}`
      : `${Name}.${TextKeys<Tree[Name]>}`;
}[keyof Tree & string];

type ListKeys<Tree> = {
  [Name in keyof Tree & string]: Tree[Name] extends string
    ? never
    : Tree[Name] extends string[]
      ? PlainName<Name>
      : `${Name}.${ListKeys<Tree[Name]>}`;
}[keyof Tree & string];

/** The key of a text, or of one element of a list (`keyPoints.0`). */
export type TextKey = TextKeys<typeof catalogue>;

/** The key of a list of texts, which `t` gives whole with `returnObjects`. */
export type ListKey = ListKeys<typeof catalogue>;
