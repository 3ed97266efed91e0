import type { RouteProp } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { TextKey } from '@/core/texts/I18n';

// biome-ignore lint/suspicious/noExplicitAny: a screen declares its own properties
type Component = ComponentType<any>;

/** Loads a module at its first use, so that starting takes the same time however many there are. */
type Load = () => Component;

type AnyParams = object | undefined;

export type PageHeader = {
  /** The usual header with its back arrow shows this title, or none. */
  title?: TextKey;
  /** Properties for the header. */
  props?: Record<string, unknown>;
  /** The screen's own header in place of the usual one. */
  load?: Load;
  /** The header takes a band of its own above the screen, instead of lying over the content. */
  inBand?: boolean;
};

export type PageOptions = {
  load: Load;
  header?: PageHeader | 'transparent';
  /** Whether a swipe leads back; it does unless told otherwise. */
  gestureEnabled?: boolean;
  initialParams?: object;
};

export type RouteRecord<
  Stack = 'root' | 'main' | 'tab' | 'inner',
  Params = unknown,
> = Partial<PageOptions> & {
  stack: Stack;
  /** Carries the type of the parameters; never set. */
  params?: { type: Params };
};

/** A screen above everything else. */
export function modal<Params extends AnyParams = AnyParams>(load: Load): RouteRecord<'root', Params> {
  return { stack: 'root', load };
}

/** A full screen of the main stack. */
export function page<Params extends AnyParams = AnyParams>(
  options: PageOptions,
): RouteRecord<'main', Params> {
  return { stack: 'main', ...options };
}

/** The navigator that one tab of the tab bar shows. */
export function tab(load: Load): RouteRecord<'tab', InnerScreen> {
  return { stack: 'tab', load };
}

/** A screen that a navigator of the feature's own holds: its record only tells the others its name and parameters. */
export function inner<Params extends AnyParams = AnyParams>(): RouteRecord<'inner', Params> {
  return { stack: 'inner' };
}

/**
 * Parameters of a route that holds a navigator: which of its screens to show, and that screen's parameters.
 * Whoever navigates has both checked (`Params` in routeParams.ts).
 */
export interface InnerScreen {
  screen: string;
  params?: object;
}

export type RouteName = keyof ReactNavigation.RootParamList;
export type Routes = { [Name in RouteName]: ReactNavigation.RootParamList[Name] };

/** What a route's screen is given. */
export type ScreenProps<Name extends RouteName> = {
  navigation: StackNavigationProp<Routes, Name>;
  route: RouteProp<Routes, Name>;
};

/** For `useNavigation<Navigation>()`. */
export type Navigation = StackNavigationProp<Routes>;
