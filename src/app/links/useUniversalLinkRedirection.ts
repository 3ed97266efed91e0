/*
 * Turns an opened link into navigation or into stored data. Two effects react to the same link
 * object: one follows it and runs again when the sign-in state changes, the other passes the
 * connector's answer to the store whether or not anybody is signed in. Following tries the
 * transfer form first, then the fixed endings, then the partner services, and does nothing if no
 * pages result.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { setTavixWidgetResponse } from '@/business/bank/accounts/accountsSlice';
import { selectCorporate } from '@/business/corporate/corporateSelectors';
import { useKeepDraft } from '@/business/invoice/hooks/useKeepDraft';
import { useAdditionalServices } from '@/business/services/hooks/useAdditionalServices';
import { useServiceScreenRoute } from '@/business/services/hooks/useServiceScreenRoute';
import { selectSignInSuccess } from '@/business/user/userSelectors';
import { openPages, type Page } from '@/core/navigation/openPages';
import { useIsOrderRunning } from '@/core/navigation/useIsOrderRunning';
import { getUrlParams } from './getUrlParams';
import { LINK_TARGETS } from './linkTargets';
import { useIncomingLink } from './useIncomingLink';

/** Hands on what the connector of other banks answers. */
function useConnectorAnswer() {
  const dispatch = useDispatch();
  return (url: string) => {
    const params = getUrlParams(url);
    // Other links pass through here too; without both values they carry no answer.
    if (!params.connection_id || !params.result) return;
    dispatch(
      setTavixWidgetResponse({
        result: params.result,
        status: params.status,
        connectionId: params.connection_id,
        queueId: params.queue_id,
        channelDefinitionId: params.channel_definition_id,
        accountId: params.account_id,
      }),
    );
  };
}

/** The pages of a partner service, if the company's offer includes it. */
function useServicePages() {
  const { getServiceIdByPath, getServiceScreenRouteById } = useServiceScreenRoute();
  const { additionalServices } = useAdditionalServices();
  return (url: string): Page[] => {
    if (!url.includes('/services/')) return [];
    // For a link ending in `/services/terminal-paiement` the part looked up is
    // `terminal-paiement`.
    const id = getServiceIdByPath(url.slice(url.lastIndexOf('/') + 1));
    const screen = id && getServiceScreenRouteById(id);
    if (!screen || !additionalServices.some((service) => service.id === id)) return [];
    return [...LINK_TARGETS['/services'], { screen: 'SERVICES_ROOT', params: { screen } as Page }];
  };
}

/**
 * Opens what a link leads to, unless that would close a page whose order is running. One that comes while nobody is
 * signed in waits for the sign-in, unless it belongs to the e-mails about a new user's address or password.
 */
export function useUniversalLinkRedirection(): void {
  const navigation = useNavigation<Navigation>();
  const link = useIncomingLink();
  const isSignedIn = useSelector(selectSignInSuccess);
  const corporate = useSelector(selectCorporate);
  const keepConnectorAnswer = useConnectorAnswer();
  const getServicePages = useServicePages();
  const isOrderRunning = useIsOrderRunning();
  const keepDraft = useKeepDraft();
  // Holds the link object, not its URL, so the same address opened a second time is followed
  // again.
  const followed = useRef<object>(undefined);

  function follow(url: string) {
    // `handle` still marks the link as followed, so it is dropped and doesn't open when the order
    // ends.
    if (isOrderRunning) return;
    if (url.endsWith('/comptes/virements')) {
      navigation.navigate('MODAL_TRANSFER_CREATE');
      return;
    }
    const ending = Object.keys(LINK_TARGETS).find((end) => url.endsWith(end));
    const pages = ending ? LINK_TARGETS[ending] : getServicePages(url);
    if (pages.length === 0) return;
    // Comes before the pages change, and only once it is certain that there are some to open.
    keepDraft();
    openPages(pages);
  }

  function followSignedOut(url: string) {
    if (url.includes('confirmation-email') && !corporate) navigation.navigate('MODAL_SIGN_UP_SUCCESS');
    else if (url.includes('confirmation-changement-mot-de-passe')) {
      navigation.replace('MODAL_RESET_PASSWORD_SUCCESS');
    }
  }

  // An effect event reads the current company, offer and order state without making them
  // dependencies, so a change in one of these doesn't run a link again.
  const handle = useEffectEvent((opened: { url: string }, canFollow: boolean) => {
    if (canFollow) {
      follow(opened.url);
      followed.current = opened;
    } else followSignedOut(opened.url);
  });
  // A link met while signed out isn't marked as followed, which is why the sign-in brings it back
  // here.
  useEffect(() => {
    if (link && link !== followed.current) handle(link, isSignedIn);
  }, [link, isSignedIn]);

  const keepAnswer = useEffectEvent(keepConnectorAnswer);
  // Once: the next sign-in may be somebody else's.
  useEffect(() => {
    if (link) keepAnswer(link.url);
  }, [link]);
}
