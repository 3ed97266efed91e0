import { useEffect } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { deleteAlertMessage, EnumTypeAlert, selectAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { selectNetworkInfo, setNetworkInfo } from '@/core/network/networkSlice';
import { t } from '@/core/texts/I18n';
import { readNetwork } from '@/platform/network';

const POLL_DELAY = 5000;
const SLOW_GENERATION = '2g';

/** Tells the user when the connection is lost, comes back or becomes too slow. */
export function useCheckConnectivity(): void {
  const dispatch = useDispatch();
  const store = useStore<Parameters<typeof selectNetworkInfo>[0] & Parameters<typeof selectAlert>[0]>();
  const recorded = useSelector(selectNetworkInfo);

  // Each poll records a new slice, which starts the wait for the next one.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the recorded slice is what restarts the timer
  useEffect(() => {
    const check = async () => {
      const now = await readNetwork();
      const before = selectNetworkInfo(store.getState());
      if (!now.isConnected && before.isConnected) {
        dispatch(setAlertMessage({ title: t('errors.front.no_connection'), type: EnumTypeAlert.Error }));
      } else if (now.isConnected && !before.isConnected && selectAlert(store.getState()).title) {
        dispatch(deleteAlertMessage());
      } else if (
        now.connectionType === 'cellular' &&
        now.cellularGeneration === SLOW_GENERATION &&
        before.connectionType === 'cellular' &&
        before.cellularGeneration !== SLOW_GENERATION
      ) {
        const title = t('errors.front.insufficient_connection');
        dispatch(setAlertMessage({ title, type: EnumTypeAlert.Warning }));
      }
      dispatch(setNetworkInfo(now));
    };
    const timer = setInterval(() => check().catch(() => {}), POLL_DELAY);
    return () => clearInterval(timer);
  }, [recorded, dispatch, store]);
}
