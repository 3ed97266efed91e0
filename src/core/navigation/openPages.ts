import type { NavigationState, PartialState } from '@react-navigation/native';
import { navigationRef } from '@/core/navigation/navigationRef';

/** A screen of the main stack, with what it shows inside. */
export type Page = NonNullable<ReactNavigation.RootParamList['APP']>;

/** Navigators carry out each record of parameters once, and the same page may be opened again. */
function renew<Params extends object>(params: Params): Params {
  const { params: inner } = params as { params?: object };
  return inner ? { ...params, params: renew(inner) } : { ...params };
}

type Inner = { screen?: string; params?: Inner };

/** Whether these screens, each inside the one before, are those that show already. */
function shows(state: NavigationState | PartialState<NavigationState> | undefined, asked?: Inner): boolean {
  const front = state?.routes[state.index ?? 0];
  return !!front && front.name === asked?.screen && (!asked.params || shows(front.state, asked.params));
}

function openPage(page: Page): void {
  const open = navigationRef.getRootState()?.routes[0].state?.routes.find(({ name }) => name === page.screen);
  // Each navigator carries out its parameters by itself, and draws all of its screens anew.
  if (shows(open?.state, page.params as Inner)) navigationRef.navigate(page.screen as 'TABBAR');
  else navigationRef.navigate('APP', page);
}

/** Opens pages, each above the one before. */
export function openPages(pages: Page[]): void {
  const [first, ...later] = pages.map(renew);
  if (first) openPage(first);
  // In the same turn they could take the place of the first, and its tab must get the focus before they cover it.
  if (later.length > 0) setTimeout(() => later.map((page) => navigationRef.navigate('APP', page)), 0);
}
