import type { ReactNode } from 'react';
import { useContext, useEffect, useEffectEvent } from 'react';
import { useTracking } from '@/core/analytics/useTracking';
import type { PagerProps } from '@/ui/pager/PagerContext';
import { PagerContext } from '@/ui/pager/PagerContext';
export type SwipableListItemProps = {
  /** Stands in the header while the page is in view. */
  title?: string;
  /** The page's name in the analytics. */
  amplitudeName?: string;
  children: (pager: PagerProps) => ReactNode;
};

/** One page of a `SwipableList`. */
export function SwipableListItem({ amplitudeName, children }: SwipableListItemProps) {
  const { trackAmplitude } = useTracking();
  const pager = useContext(PagerContext);
  const report = useEffectEvent(() => {
    if (amplitudeName) trackAmplitude(amplitudeName, 'SCREEN');
  });
  useEffect(() => {
    if (pager.isInViewPort) report();
  }, [pager.isInViewPort]);
  return children(pager);
}
