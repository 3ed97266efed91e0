import type { ComponentType } from 'react';
import type { TextKey } from '@/core/texts/I18n';

// biome-ignore lint/suspicious/noExplicitAny: a screen declares its own properties
type Screen = ComponentType<any>;

/** Loads a screen's module at its first use, so that starting takes the same time however many there are. */
type Load = () => Screen;

export type RouteHeader = {
  /** The usual header with its back arrow shows this title, or none. */
  title?: TextKey;
  /** Properties for the header. */
  props?: Record<string, unknown>;
  /** The screen's own header in place of the usual one. */
  load?: Load;
  /** The header takes a band of its own above the screen, instead of lying over the content. */
  inBand?: boolean;
};

type PageOptions = {
  load?: Load;
  header?: RouteHeader | 'transparent';
  /** Whether a swipe leads back; it does unless told otherwise. */
  gestureEnabled?: boolean;
  initialParams?: object;
};

export type RouteRecord<Params = object | undefined> = PageOptions & {
  stack: 'root' | 'main';
  /** Carries the type of the parameters; never set. */
  params?: Params;
};

/** A screen above everything else. Without a loading function the route shows a stand-in. */
export function modal<Params extends object | undefined = object | undefined>(
  load?: Load,
): RouteRecord<Params> {
  return { stack: 'root', load };
}

/** A full screen of the main stack. */
export function page<Params extends object | undefined = object | undefined>(
  options: PageOptions = {},
): RouteRecord<Params> {
  return { stack: 'main', ...options };
}
