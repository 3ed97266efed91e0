import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { deleteAlertMessage, EnumTypeAlert, selectAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { selectNetworkInfo, setNetworkInfo } from '@/core/network/networkSlice';
import { t } from '@/core/texts/I18n';
import { readNetwork } from '@/platform/network';

const POLL_DELAY = 5000;
const SLOW_GENERATION = '2g';

type WatchedState = Parameters<typeof selectNetworkInfo>[0] & Parameters<typeof selectAlert>[0];

/** Tells the user when the connection is lost, comes back or becomes too slow. */
export function useCheckConnectivity(): void {
  // Read at each poll, not selected: every poll records a new slice, which would draw the whole navigation again.
  const { dispatch, getState } = useStore<WatchedState>();

  useEffect(() => {
    const check = async () => {
      const now = await readNetwork();
      const before = selectNetworkInfo(getState());
      if (!now.isConnected && before.isConnected) {
        dispatch(setAlertMessage({ title: t('errors.front.no_connection'), type: EnumTypeAlert.Error }));
      } else if (now.isConnected && !before.isConnected && selectAlert(getState()).title) {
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
  }, [dispatch, getState]);
}
