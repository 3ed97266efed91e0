import { navigationRef } from '@/core/navigation/navigationRef';

/** A screen of the main stack, with what it shows inside. */
export type Page = NonNullable<ReactNavigation.RootParamList['APP']>;

/** Navigators carry out each record of parameters once, and the same page may be opened again. */
function renew<Params extends object>(params: Params): Params {
  const { params: inner } = params as { params?: object };
  return inner ? { ...params, params: renew(inner) } : { ...params };
}

/** Opens pages, each above the one before. */
export function openPages(pages: Page[]): void {
  const [first, ...later] = pages.map(renew);
  if (first) navigationRef.navigate('APP', first);
  // In the same turn they could take the place of the first, and its tab must get the focus before they cover it.
  if (later.length > 0) setTimeout(() => later.map((page) => navigationRef.navigate('APP', page)), 0);
}
