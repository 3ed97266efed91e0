import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectTdaeAnswerCounts } from '@/business/tdae/tdaeSelectors';
import { startTdaePeriod } from '@/business/tdae/tdaeSlice';

type Page = {
  isInViewPort: boolean;
  /** The one whose payments are being sorted on the page. */
  sortedAccountId?: string;
  /** What the page has ordered comes first. */
  isOrderRunning?: boolean;
};

/**
 * For each page of the funnel. Once payments are added up, the customer may say something else of one in another tab: then
 * the declaration begins anew, or they would declare the former amounts.
 */
export function useBeginAnew({ isInViewPort, sortedAccountId, isOrderRunning = false }: Page): void {
  const dispatch = useDispatch();
  const counts = useSelector(selectTdaeAnswerCounts);
  const answers = Object.entries(counts)
    .filter(([accountId]) => accountId !== sortedAccountId)
    .reduce((sum, [, count = 0]) => sum + count, 0);
  const known = useRef(answers);

  useEffect(() => {
    if (isOrderRunning) return;
    // Without a visit that counts, the funnel begins the next one as soon as it is in front.
    if (isInViewPort && answers !== known.current) dispatch(startTdaePeriod(''));
    known.current = answers;
  }, [dispatch, isInViewPort, isOrderRunning, answers]);
}
