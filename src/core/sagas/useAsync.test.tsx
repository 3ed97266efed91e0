/*
 * Opens small screens in the app's navigators and checks when `useAsync` gives an order and when
 * its outcome reaches the screen. Each screen hands its trigger and its loading state out through
 * `press` and `isLoading`. Each order is a promise put into `orders`, which the test settles at
 * the moment it wants. What happened is then read from `events` and from the text of the open
 * screens.
 */
import { useNavigation } from '@react-navigation/native';
import { act, waitFor } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import type { Navigation } from '@/app/routes/records';
import { getUser, signOut } from '@/business/user/userActions';
import { EnumTypeAlert, selectAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { collectReports } from '@/testing/collectReports';
import { fillScreen } from '@/testing/emptyScreens';
import { openScreens, showNavigators } from '@/testing/showNavigators';
import { createStackNavigator } from '@/ui/navigation/createStackNavigator';
import { useAsync } from './useAsync';

collectReports();

type Order = { resolve: () => void; reject: (error: Error) => void };

/** All orders that screens have given, and what became of them. */
let orders: Order[];
let events: string[];
/**
 * Replaced at each render, so it belongs to the screen that rendered last. A test that wants to
 * touch an older one keeps its own copy.
 */
let press: () => void;
let isLoading: boolean;

/**
 * Calls the other screen as a plain function: its hooks become this component's own, and `press`
 * is set by the time the effect runs.
 */
function HastyScreen() {
  OrderingScreen();
  useEffect(() => void press(), []);
  return null;
}

/** A screen that gives an order, and closes after a success. */
function OrderingScreen() {
  const navigation = useNavigation();
  const [order, ordering] = useAsync(
    () => new Promise<void>((resolve, reject) => void orders.push({ resolve, reject })),
    {
      onSuccess() {
        events.push('success');
        navigation.goBack();
      },
      onError: () => events.push('failure'),
    },
  );
  useNoWayBack(ordering);
  press = order;
  isLoading = ordering.isLoading;
  return null;
}

/** A screen that the next one follows after an order, or after a load. */
function ContinuingScreen({ leadsOn = false }) {
  const navigation = useNavigation<Navigation>();
  const [start, state] = useAsync(
    () => new Promise<void>((resolve, reject) => void orders.push({ resolve, reject })),
    { leadsOn, onSuccess: () => navigation.navigate('CARD_MAIN') },
  );
  press = start;
  isLoading = state.isLoading;
  return null;
}

/**
 * Its last bracket is left open, so that a test can add pages inside APP or close it and put a
 * modal behind.
 */
const PAGES = 'APP(APP_LANDING TABBAR(TABBAR_HOME)';
const navigate = (name: string) => act(() => navigationRef.navigate(name as 'TABBAR'));
const goBack = () => act(() => navigationRef.goBack());
/**
 * The async `act` lets promise callbacks and the renders they cause finish before the test goes
 * on. What the step returns is dropped, so a pending order doesn't block it.
 */
const settle = (step: () => void) => act(async () => void step());

let store: ReturnType<typeof showNavigators>;
beforeEach(() => {
  orders = [];
  events = [];
  fillScreen('CARD_MAIN', OrderingScreen);
  fillScreen('MODAL_KYC', OrderingScreen);
  store = showNavigators();
  // Puts a page below the tested one, to which a success can go back.
  navigate('TABBAR');
});

test.each([
  ['on a page', 'CARD_MAIN', `${PAGES} CARD_MAIN)`],
  ['in a modal', 'MODAL_KYC', `${PAGES}) MODAL_KYC`],
])(
  '%s an order is given once, nothing leads back while it runs, and its outcome does',
  async (_, name, open) => {
    navigate(name);
    // Both presses come before the screen renders again, so a guard that relied on the rendered
    // loading state would let the second through.
    await settle(() => {
      press();
      press();
    });
    expect([orders.length, isLoading]).toEqual([1, true]);
    goBack();
    expect(openScreens()).toBe(open);

    await settle(() => orders[0].reject(new Error('refused')));
    expect([events, isLoading, openScreens()]).toEqual([['failure'], false, open]);
    await settle(press);
    await settle(() => orders[1].resolve());
    expect([events, openScreens()]).toEqual([['failure', 'success'], `${PAGES})`]);
  },
);

test('with a modal above, the outcome waits until its own screen is in front', async () => {
  navigate('CARD_MAIN');
  await settle(press);
  navigate('MODAL_CONTACT_SUPPORT');
  await settle(() => orders[0].resolve());
  expect([events, openScreens()]).toEqual([[], `${PAGES} CARD_MAIN) MODAL_CONTACT_SUPPORT`]);
  // Only the modal is closed here. The waiting success then runs and closes the order's own page
  // as well.
  await settle(() => navigationRef.goBack());
  expect([events, openScreens()]).toEqual([['success'], `${PAGES})`]);
});

// The two functions settle the first order either after the return or during the absence. The
// other one does nothing.
test.each([
  ['while it is under way', () => orders[0].resolve(), () => {}],
  ['until it has come', () => {}, () => orders[0].resolve()],
])('what leads on does so only if the user has stayed, not after a look elsewhere %s', async (...row) => {
  const [, whenBack, whileAway] = row;
  fillScreen('MANDATES', () => <ContinuingScreen leadsOn />);
  navigate('MANDATES');
  await settle(press);
  navigate('MODAL_CONTACT_SUPPORT');
  await settle(whileAway);
  await settle(() => navigationRef.goBack());
  // Coming back ends the loading even in the first row, where the order is still open.
  expect(isLoading).toBe(false);
  await settle(whenBack);
  expect(openScreens()).toBe(`${PAGES} MANDATES)`);
  // A new press without a look elsewhere does lead on, so the earlier absence has no lasting
  // effect.
  await settle(press);
  await settle(() => orders[1].resolve());
  expect(openScreens()).toBe(`${PAGES} MANDATES CARD_MAIN)`);
});

test('the offer of an update above doesn’t hold it up', async () => {
  navigate('CARD_MAIN');
  await settle(press);
  navigate('MODAL_UPDATE_AVAILABLE');
  await settle(() => orders[0].resolve());
  expect(events).toEqual(['success']);
});

test('the sign-out gets through, and nothing of the order shows after it', async () => {
  navigate('MODAL_KYC');
  await settle(press);
  await act(async () => void store.dispatch(signOut()));
  await settle(() => orders[0].resolve());
  expect([events, openScreens()]).toEqual([[], 'APP(APP_LANDING SIGNIN_EMAIL)']);
});

test('a page that has closed gives no further order, though it can still be touched', async () => {
  navigate('CARD_MAIN');
  await settle(press);
  // Kept from before the page closes, like a button that is touched during the closing animation.
  const pressAgain = press;
  await settle(() => orders[0].resolve());
  await settle(pressAgain);
  expect(orders).toHaveLength(1);
});

test('a page that its order has covered gives the next one when it is back in front', async () => {
  fillScreen('MANDATES', ContinuingScreen);
  navigate('MANDATES');
  await settle(press);
  const pressAgain = press;
  await settle(() => orders[0].resolve());
  expect(openScreens()).toBe(`${PAGES} MANDATES CARD_MAIN)`);
  await settle(pressAgain);
  expect(orders).toHaveLength(1);
  await settle(() => navigationRef.goBack());
  // The same old function that was held off under the other page works now, so what counts is
  // whether the page is in front at the press, not at the render it came from.
  await settle(pressAgain);
  expect(orders).toHaveLength(2);
});

test.each([
  ['goes', undefined, null],
  ['leaves another one alone', 'Connexion perdue', 'Connexion perdue'],
])('once an order succeeds, the alert of its former failure %s', async (_, later, left) => {
  const show = (title: string) => store.dispatch(setAlertMessage({ title, type: EnumTypeAlert.Error }));
  fillScreen('MANDATES', ContinuingScreen);
  navigate('MANDATES');
  await settle(press);
  // The alert appears while the order runs, just before its failure, which makes it the one that a
  // later success has to clear.
  show('Commande refusée');
  await settle(() => orders[0].reject(new Error('refused')));
  await settle(press);
  // Pressing again isn't enough to remove it; only the success is.
  expect(selectAlert(store.getState()).title).toBe('Commande refusée');
  // A newer alert takes its place during the second order, and the success must leave that one
  // alone.
  if (later) show(later);
  await settle(() => orders[1].resolve());
  expect(selectAlert(store.getState()).title).toBe(left);
});

test('a page may give an order as soon as it opens, also inside a funnel that opens with it', async () => {
  fillScreen('MODAL_KYC', () => {
    // The state keeps one navigator for the life of the screen. Created anew at each render it
    // would be another component type, and its steps would be mounted again and order again.
    const Steps = useState(() => createStackNavigator())[0];
    return (
      <Steps.Navigator>
        <Steps.Screen name="STEP" component={HastyScreen} />
      </Steps.Navigator>
    );
  });
  navigate('MODAL_KYC');
  // Nothing is pressed here: the step only gives the effect of the inner screen time to run.
  await settle(() => {});
  expect(orders).toHaveLength(1);
});

let outcomes: string[];
function LoadingScreen() {
  // Here the hook gets an action creator instead of a function that returns a promise, so the
  // outcome comes from the saga that handles the action.
  const [fetch, state] = useAsync(getUser, {
    onSuccess: () => outcomes.push('success'),
    onError: () => outcomes.push('failure'),
    onReplaced: () => outcomes.push('replaced'),
  });
  press = fetch;
  isLoading = state.isLoading;
  return null;
}

test.each([
  ['another action of its kind has neither succeeded nor failed', 'replaced', { forced: true }],
  ['the very same action shares the outcome of that one', 'failure', undefined],
])('what is replaced by %s', async (_, outcome, payload) => {
  outcomes = [];
  fillScreen('MANDATES', LoadingScreen);
  navigate('MANDATES');
  // Both are sent in one step, so the second arrives while the first is still under way.
  await settle(() => {
    press();
    // With `forced` the payload differs and the first sender is told that it was replaced. Without
    // it the two are alike, and the failure of the second is also that of the first.
    store.dispatch({ ...getUser(), payload });
  });
  // The outcome comes from a running saga and not from a promise in `orders`, so the test has to
  // wait for it.
  await waitFor(() => expect([outcomes, isLoading]).toEqual([[outcome], false]));
});
