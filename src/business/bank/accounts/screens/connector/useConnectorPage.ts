/*
 * Asks for a bank's page whenever the screen gains focus and follows its messages to an end or a
 * failure. beginVisit empties the shared events, fetches the address and starts a loading timer;
 * handleMessage then moves the visit on. Both ways out drop the visit first, so that late messages
 * find nothing to act on, and then hand over to synchronise or to the failure handling. A
 * successful answer in the store, with both ids, skips the page and is synchronised directly.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { selectTavixWidgetResponse } from '@/business/bank/accounts/accountsSelectors';
import { resetTavixWidgetResponse } from '@/business/bank/accounts/accountsSlice';
import type { TavixWidgetResponse } from '@/business/bank/accounts/accountsTypes';
import {
  getTavixAddConnectionWidget,
  getTavixEditConnectionWidget,
} from '@/business/bank/accounts/aggregationActions';
import { EnumWidgetType } from '@/business/bank/accounts/aggregationConstants';
import type { ConnectionToSync, ConnectorAddress } from '@/business/bank/accounts/aggregationTypes';
import { useTracking } from '@/core/analytics/useTracking';
import { BRAND_CONFIG } from '@/core/brand/brandConfig';
import { logErrorMessage } from '@/core/errors/logging';
import { useDispatchPromise } from '@/core/sagas/useDispatchPromise';
import { getReturnAddress } from '@/platform/links';
import type { PageMessage } from '@/platform/web-page/webPageTypes';
import {
  CONSENT_GIVEN,
  type ConnectorEvent,
  isFailure,
  isProgress,
  isTechnical,
  readConnectorEvent,
  SYNC_DONE,
  SYNC_STARTED,
} from './connectorEvents';
import { type ConnectorParams, useConnectorFailures } from './useConnectorFailures';
import { usePageProblems } from './usePageProblems';
import { useSynchronisation } from './useSynchronisation';

/** How long the page may take for its first word, and the bank for the next step of its synchronisation. */
const LOAD_TIME = 15_000;
const SYNC_TIME = 120_000;

/** One showing of the page. It's no render state: messages may come faster than drawings. */
type Visit = {
  /**
   * Holds either the loading limit or the synchronisation limit, so one has to be cleared before
   * the other is set.
   */
  timer?: ReturnType<typeof setTimeout>;
  hasSpoken: boolean;
  trackedName?: string;
  connectionId: string;
  queueId: string;
};

/** Gets the page where the customer identifies at another bank, and listens to it. Without an address, it isn't there. */
export function useConnectorPage(params: ConnectorParams) {
  const { type, accountId } = params;
  const isRenewal = type === EnumWidgetType.EditCredentials;
  const navigation = useNavigation<Navigation>();
  const dispatch = useDispatch();
  const dispatchPromise = useDispatchPromise();
  const { trackAmplitude } = useTracking();
  const failures = useConnectorFailures(params);
  const { bank, events, report, fail, showUnknownError } = failures;
  const { isRunning, synchronise } = useSynchronisation(params, failures);
  const [address, setAddress] = useState<string>();
  const visit = useRef<Visit>(undefined);

  // Besides stopping the timer, this makes a pending beginVisit fail its identity check and
  // handleMessage return at once.
  function endVisit() {
    clearTimeout(visit.current?.timer);
    visit.current = undefined;
  }

  function finish(connection: ConnectionToSync) {
    endVisit();
    setAddress(undefined);
    synchronise(connection);
  }

  function stop(failure: string, event: ConnectorEvent) {
    endVisit();
    report(failure, { event });
    fail(failure);
  }

  // An effect event, so that it uses the latest finish and navigation while the effect depends on
  // the answer alone.
  const followAnswer = useEffectEvent(({ status, queueId, connectionId }: TavixWidgetResponse) => {
    if (status === 'success' && queueId && connectionId) finish({ queueId, connectionId });
    else navigation.navigate('MODAL_TECHNICAL_ERROR');
    dispatch(resetTavixWidgetResponse());
  });
  const answer = useSelector(selectTavixWidgetResponse);
  // Before the effect that asks for a page, which an answer may make needless.
  useEffect(() => {
    if (answer) followAnswer(answer);
  }, [answer]);

  const getRequest = () => {
    // No request comes back when the id is missing, which beginVisit reports instead of asking for
    // a page.
    if (isRenewal) return accountId ? getTavixEditConnectionWidget({ accountId }) : undefined;
    return bank ? getTavixAddConnectionWidget({ providerId: bank.id }) : undefined;
  };

  const beginVisit = useEffectEvent(async () => {
    // A synchronisation under way already has its connection, so coming back to the screen must
    // not open the page again.
    if (isRunning()) return;
    setAddress(undefined);
    const request = getRequest();
    if (!request) {
      report(
        `[Tavix] ${isRenewal ? 'EditCredentials: missing account' : 'AddCredentials: missing provider'} ID`,
      );
      showUnknownError();
      return;
    }
    // This ref belongs to the failures hook; without emptying it, the progress of an earlier visit
    // would mix with this one.
    events.current = [];
    const current: Visit = { hasSpoken: false, connectionId: '', queueId: '' };
    visit.current = current;
    const giveUp = () => navigation.replace('MODAL_TAVIX_WIDGET_ERROR');
    try {
      const { widgetURL } = await dispatchPromise<ConnectorAddress>(request);
      // The customer may have left, or left and come back, during the request. Comparing the
      // object itself catches both, where a test for any visit would miss the second.
      if (visit.current !== current) return;
      setAddress(`${widgetURL}&redirect_uri=${getReturnAddress(BRAND_CONFIG.tavixRedirectLink)}`);
      // Counted from the arrival of the address, so a slow request doesn't use up the page's 15
      // seconds.
      current.timer = setTimeout(giveUp, LOAD_TIME);
    } catch (error) {
      logErrorMessage(error);
      if (visit.current === current) giveUp();
    }
  });
  const leave = useEffectEvent(endVisit);
  // Also when the customer comes back to this step: a page that has told of its end can't begin again.
  useFocusEffect(
    useCallback(() => {
      // Not awaited: a focus effect must return its cleanup function, not a promise. Failed
      // requests are caught inside.
      beginVisit();
      return leave;
    }, []),
  );

  function track(eventName: string) {
    // During a renewal, bank_login_credential_enter is sent as
    // WEBVIEW_TAVIX_bank_login_credential_resync_enter; for a new connection the name stays as it
    // is.
    const isResync = isRenewal && eventName === 'bank_login_credential_enter';
    trackAmplitude(`WEBVIEW_TAVIX_${isResync ? 'bank_login_credential_resync_enter' : eventName}`, 'SCREEN');
  }

  function handleMessage({ nativeEvent }: PageMessage) {
    const current = visit.current;
    if (!current) return;
    // The page is there, whatever it says.
    if (!current.hasSpoken) clearTimeout(current.timer);
    // From now on the timer can only be the synchronisation limit, which a message without
    // progress must not stop.
    current.hasSpoken = true;

    const event = readConnectorEvent(nativeEvent.data);
    if (!event) return;
    const { eventName, event_status, connection_id, queue_id } = event;
    // Repeats in a row count once: the names A, A, B, A are tracked as A, B, A. Technical events
    // neither count nor break the row.
    if (!isTechnical(event) && eventName !== current.trackedName) {
      current.trackedName = eventName;
      track(eventName);
    }
    if (isFailure(event)) {
      stop(`[TAVIX] ${eventName}, [STATUS]: ${event_status}`, event);
      return;
    }
    if (!isProgress(event)) return;

    clearTimeout(current.timer);
    events.current.push(event);
    // The first id that isn't empty stays: after none, c1 and c2, the visit still holds c1. The
    // same goes for the queue, whose id may come in another event.
    current.connectionId ||= connection_id ?? '';
    current.queueId ||= queue_id ?? '';
    if (eventName === SYNC_STARTED) {
      current.timer = setTimeout(() => {
        report(`[TAVIX] Timeout - ${bank?.name}`, { event });
        navigation.replace('MODAL_TECHNICAL_ERROR');
      }, SYNC_TIME);
    }
    // A renewal goes on until the synchronisation is done, while a new connection leaves the page
    // as soon as consent is given.
    if (eventName !== (isRenewal ? SYNC_DONE : CONSENT_GIVEN)) return;
    if (connection_id) finish({ queueId: current.queueId, connectionId: current.connectionId });
    else stop('[TAVIX] No connection id', event);
  }

  return { address, onMessage: handleMessage, ...usePageProblems(address, failures) };
}
