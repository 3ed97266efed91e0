import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { fetchCorporateLifecycle, fetchGlobalStatus } from '@/business/corporate/corporateActions';
import { EnumHomePageCTAStatus } from '@/business/corporate/corporateConstants';
import { isFetchingCorporate, selectCorporateLifecycle } from '@/business/corporate/corporateSelectors';
import { fetchInAppNotifications } from '@/business/notifications/inAppNotificationsActions';
import { useGetModirumMessages } from '@/business/sca/hooks/useGetModirumMessages';
import { useSurvicateInitialisation } from '@/business/settings/hooks/useSurvicateInitialisation';
import { fetchMissingDeclarations } from '@/business/tdae/tdaeActions';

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

/** Brings the tab up to date each time it comes to the front; a company that is just being fetched goes first. */
function useFocusLoads() {
  const dispatch = useDispatch();
  const isFetching = useSelector(isFetchingCorporate);
  useFocusEffect(
    useCallback(() => {
      if (isFetching) return;
      dispatch(fetchGlobalStatus());
      dispatch(fetchCorporateLifecycle());
      dispatch(fetchInAppNotifications());
      dispatch(fetchMissingDeclarations());
    }, [dispatch, isFetching]),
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
