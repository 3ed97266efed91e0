/*
 * Plays sequences of navigation steps on the app's navigators and compares what stays open with a
 * short notation: a navigator's screens stand in brackets after its name, from the bottom up, and
 * modals follow `APP`. The steps go through `navigationRef`, so they start from the screen in
 * front; one that no navigator there can carry out ends in `handOver`. Each row of the table
 * begins with the tab bar above the landing page.
 */
import '@/testing/emptyScreens';
import { CommonActions, StackActions } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation/navigationRef';
import { collectReports } from '@/testing/collectReports';
import { openScreens, showNavigators } from '@/testing/showNavigators';

// The home tab loads what it shows, and there is no back end here.
collectReports();

const { navigate } = navigationRef;
/**
 * No `target` is given, so the navigators settle who takes the action. On a push of `CARD_MAIN`
 * from a modal, `handOver` finds the main stack.
 */
const push = (name: string, params?: object) => navigationRef.dispatch(StackActions.push(name, params));
/**
 * When `APP` alone is open, `rootRouter` turns this into a push, since the bottom route must stay.
 */
const replace = (name: string) => navigationRef.dispatch(StackActions.replace(name));
const reset = (name: string) => navigationRef.dispatch(CommonActions.reset({ routes: [{ name }] }));

const TABS = 'APP_LANDING TABBAR(TABBAR_HOME)';

test.each<[string, (() => void)[], string]>([
  [
    'a screen that is open already is returned to',
    [() => navigate('CARD_MAIN'), () => navigate('MANDATES'), () => navigate('CARD_MAIN')],
    `APP(${TABS} CARD_MAIN)`,
  ],
  [
    'a modal that is open already, too',
    [() => navigate('MODAL_KYC'), () => navigate('MODAL_CONTACT_SUPPORT'), () => navigate('MODAL_KYC')],
    `APP(${TABS}) MODAL_KYC`,
  ],
  [
    'from a modal to a page: the modals close',
    [() => navigate('MODAL_KYC'), () => navigate('MODAL_CONTACT_SUPPORT'), () => navigate('CARD_MAIN')],
    `APP(${TABS} CARD_MAIN)`,
  ],
  [
    'from a modal over a page to a tab: both close',
    [() => navigate('CARD_MAIN'), () => navigate('MODAL_KYC'), () => navigate('TABBAR_INVOICE')],
    'APP(APP_LANDING TABBAR(TABBAR_INVOICE))',
  ],
  [
    'to the main stack itself',
    [() => navigate('CARD_MAIN'), () => navigate('MODAL_KYC'), () => navigate('APP')],
    `APP(${TABS} CARD_MAIN)`,
  ],
  [
    'two pages at once, the second above the first',
    [
      () => navigate('MODAL_KYC'),
      () => {
        // Both calls run in one `act`, with no render between them: the second must build on the
        // state that the first has just left.
        navigate('APP', { screen: 'TABBAR', params: { screen: 'TABBAR_BANK' } });
        navigate('APP', { screen: 'MANDATES' });
      },
    ],
    'APP(APP_LANDING TABBAR(TABBAR_BANK) MANDATES)',
  ],
  [
    'a push of a page from a modal leaves the modal open',
    [() => navigate('MODAL_KYC'), () => push('CARD_MAIN')],
    `APP(${TABS} CARD_MAIN) MODAL_KYC`,
  ],
  [
    'a modal takes the place of the one in front',
    [() => navigate('MODAL_KYC'), () => replace('MODAL_CONTACT_SUPPORT')],
    `APP(${TABS}) MODAL_CONTACT_SUPPORT`,
  ],
  ['but never that of all pages', [() => replace('MODAL_KYC')], `APP(${TABS}) MODAL_KYC`],
  [
    'a modal resets the pages under it',
    [() => navigate('CARD_MAIN'), () => navigate('MODAL_KYC'), () => reset('TABBAR')],
    'APP(TABBAR(TABBAR_HOME)) MODAL_KYC',
  ],
  [
    'a page in a main stack of its own over a modal goes with the modal',
    [
      () => navigate('MODAL_KYC'),
      () => push('APP', { screen: 'APP_WEBVIEW', params: { uri: 'https://partner.example' } }),
      () => navigate('APP', { screen: 'TABBAR', params: { screen: 'TABBAR_BANK' } }),
    ],
    'APP(APP_LANDING TABBAR(TABBAR_BANK))',
  ],
])('%s', (_, moves, screens) => {
  showNavigators();
  act(() => navigate('TABBAR'));
  // An `act` for each move lets React finish rendering before the next one.
  for (const move of moves) act(move);
  expect(openScreens()).toBe(screens);
});

test('a screen that is returned to without parameters keeps its own', () => {
  showNavigators();
  act(() => navigate('APP_WEBVIEW', { uri: 'https://partner.example' }));
  act(() => navigate('CARD_MAIN'));
  // The cast is for the compiler only: `APP_WEBVIEW` requires a `uri`, while `TABBAR` may be
  // opened without parameters.
  act(() => navigate('APP_WEBVIEW' as 'TABBAR'));
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ uri: 'https://partner.example' });
});
