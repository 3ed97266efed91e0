import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { fetchCorporateLifecycle, fetchGlobalStatus } from '@/business/corporate/corporateActions';
import { EnumHomePageCTAStatus } from '@/business/corporate/corporateConstants';
import { isFetchingCorporate, selectCorporateLifecycle } from '@/business/corporate/corporateSelectors';
import { fetchInAppNotifications } from '@/business/notifications/inAppNotificationsActions';
import { useGetModirumMessages } from '@/business/sca/hooks/useGetModirumMessages';
import { useSurvicateInitialisation } from '@/business/settings/hooks/useSurvicateInitialisation';
import { fetchMissingDeclarations } from '@/business/tdae/tdaeActions';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { useAsync } from '@/core/sagas/useAsync';
import { t } from '@/core/texts/I18n';

type State = Parameters<typeof selectCorporateLifecycle>[0];

/** Tells once, as the user comes in, that a card can be ordered. */
function useCardOrder() {
  const { navigate } = useNavigation<Navigation>();
  const { getState } = useStore<State>();
  useEffect(() => {
    const nextAction = selectCorporateLifecycle(getState())?.nextAction;
    if (nextAction === EnumHomePageCTAStatus.CARD_ORDER) navigate('MODAL_CARD_ORDER_AVAILABLE');
  }, [navigate, getState]);
}

/** Without the declarations nothing tells that a period is due. The user reads of it once, though each visit tries again. */
function useMissingDeclarations() {
  const dispatch = useDispatch();
  const hasTold = useRef(false);
  const [load] = useAsync(fetchMissingDeclarations, {
    newestWins: true,
    onError() {
      if (hasTold.current) return;
      hasTold.current = true;
      const texts = { title: t('errors.title'), message: t('errors.front.unknown_error') };
      dispatch(setAlertMessage({ ...texts, type: EnumTypeAlert.Error }));
    },
  });
  return load;
}

/** Brings the tab up to date each time it comes to the front; a company that is just being fetched goes first. */
function useFocusLoads() {
  const dispatch = useDispatch();
  const isFetching = useSelector(isFetchingCorporate);
  const loadMissingDeclarations = useMissingDeclarations();
  useFocusEffect(
    useCallback(() => {
      if (isFetching) return;
      dispatch(fetchGlobalStatus());
      dispatch(fetchCorporateLifecycle());
      dispatch(fetchInAppNotifications());
      loadMissingDeclarations();
    }, [dispatch, isFetching, loadMissingDeclarations]),
  );
}

/** What the home tab does for as long as it exists. A component of its own, so that none of it draws the tab again. */
export function HomeTasks() {
  useGetModirumMessages();
  useSurvicateInitialisation();
  useCardOrder();
  useFocusLoads();
  return null;
}
