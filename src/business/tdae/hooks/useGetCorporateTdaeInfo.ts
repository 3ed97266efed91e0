import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useTdaeHandleError } from '@/business/tdae/hooks/useTdaeHandleError';
import { fetchCorporateTdaeInfo, fetchCorporateTdaeRecords } from '@/business/tdae/tdaeActions';
import { TDAEStatus } from '@/business/tdae/tdaeConstants';
import {
  selectTdaeCorporateInfo,
  selectTdaeRecords,
  selectTdaeRecordsLoad,
} from '@/business/tdae/tdaeSelectors';
import type { TdaeCorporateInfo } from '@/business/tdae/tdaeTypes';
import { getPosition } from '@/core/navigation/screenPosition';
import { useAsync } from '@/core/sagas/useAsync';
import { REPLACED, useDispatchPromise } from '@/core/sagas/useDispatchPromise';

/** Whether the company has a home in the service: it let us declare, or did so once. */
const hasHome = (information?: TdaeCorporateInfo | null) =>
  information?.status === TDAEStatus.Accepted || information?.status === TDAEStatus.Refused;

/** Loads how the company stands with the service, and tells what there is to show of it. */
export function useGetCorporateTdaeInfo() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const dispatchPromise = useDispatchPromise();
  const { handleTdaeError } = useTdaeHandleError();

  // No callback: it would wait until the page is in front again, and close it then.
  const [load, { isLoading }] = useAsync(
    async () => {
      try {
        const information = await dispatchPromise<TdaeCorporateInfo | null>(fetchCorporateTdaeInfo());
        if (hasHome(information)) await dispatchPromise(fetchCorporateTdaeRecords());
      } catch (error) {
        const position = getPosition(key);
        if (error === REPLACED || position === 'closed') return;
        // Whatever lies above may be in use.
        if (position === 'in front') navigation.goBack();
        handleTdaeError();
      }
    },
    { initialLoading: true, newestWins: true },
  );
  useEffect(() => {
    load();
  }, [load]);

  const information = useSelector(selectTdaeCorporateInfo);
  const records = useSelector(selectTdaeRecords);
  const recordsLoad = useSelector(selectTdaeRecordsLoad);
  // Nobody may be offered what they may have already.
  const isKnown = information !== undefined;
  const isOffer = isKnown && (!information || (!!information.id && !hasHome(information)));
  return {
    isOffer,
    /** An empty list counts only when it is the server's: it tells the customer that there is nothing to declare. */
    isHomeReady: !isOffer && !!information?.id && (records.length > 0 || recordsLoad === 'done'),
    isLoading: isLoading || recordsLoad === 'running',
    reload: load,
  };
}
