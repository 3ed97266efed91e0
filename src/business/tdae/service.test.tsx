/*
 * Runs the app's navigators and store against a sandbox that plays the server, and judges them by
 * the open screens, the alert, the requests and the debits that were made. A test first sets the
 * declaration and the failures it needs, then shows the screens and presses buttons by their
 * French labels. Failures are set before the press that is to meet them. Delays hold an answer
 * back, so that the customer can leave, press again or change something in the meantime.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { InnerScreen } from '@/app/routes/records';
import { fetchAccounts } from '@/business/bank/accounts/accountsActions';
import { selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import { fetchCorporateLifecycle, fetchUserCorporate } from '@/business/corporate/corporateActions';
import {
  deleteTdaeMandate,
  fetchCorporateTdaeInfo,
  fetchCorporateTdaeRecords,
  patchTdaeRecord,
  postTdaeMandate,
} from '@/business/tdae/tdaeActions';
import { NO_TURNOVER } from '@/business/tdae/tdaeDeclaration';
import { selectInProgressRecords } from '@/business/tdae/tdaeSelectors';
import { setTdaeInformation } from '@/business/tdae/tdaeSlice';
import type { TdaeCorporateInfo, TdaeRecord } from '@/business/tdae/tdaeTypes';
import { fetchCorporateOffer } from '@/business/user/userActions';
import { selectAlert } from '@/core/alerts/alertSlice';
import { navigationRef } from '@/core/navigation/navigationRef';
import { openScreens, showNavigators } from '@/testing/showNavigators';
import { shareApplication } from '@/testing/startApplication';
import type { Failure } from '../../../sandbox/failures';

const corporateId = 'corporate-thomas';
/**
 * Compared as a whole, so the typographic apostrophe counts.
 */
const AGENCY_ALERT = 'Une erreur est survenue lors de notre connexion à l’Urssaf.';

const app = shareApplication('thomas@mail.example');
// Runs before the `beforeEach` of an inner group, which can therefore rely on the company and its
// accounts.
beforeEach(async () => {
  await app.run(fetchUserCorporate());
  await app.run(fetchAccounts());
});

const set = (choice: Record<string, string>) =>
  app.sandbox.act('set-declaration', { corporateId, ...choice });
/**
 * Looks for the button until it appears, so a press may directly follow the opening of a screen.
 * It returns before the effects of the press are over; a test has to wait for those itself.
 */
async function press(name: string) {
  // Nobody waits for what comes of it.
  fireEvent.press(await screen.findByRole('button', { name }));
}
const goBack = () => act(() => navigationRef.goBack());
const readAlert = () => selectAlert(app.getState()).title;
/**
 * Compares the end of the path, so "/info" is enough to count the loads of the information.
 */
const countRequests = async (method: string, end: string) =>
  (await app.sandbox.requests()).filter((request) => request.method === method && request.path.endsWith(end))
    .length;

/**
 * The navigators have to be shown first: the ref can't navigate before they are there.
 */
function openService() {
  showNavigators(app.store);
  act(() => navigationRef.navigate('SERVICES_ROOT', { screen: 'SERVICES_TDAE' }));
}

/** What lies above the service. */
const readDestination = () => openScreens().replace(/^.*SERVICES_ROOT\(SERVICES_TDAE/, '');

// The third column is what follows the service in the list of screens: "))" merely closes the
// brackets around it, so nothing lies above, and ")) MODAL_TDAE_MANDATE_ERROR" is a modal over the
// whole app.
test.each([
  ['Eligible', 'done', ')) MODAL_TDAE_AUTHORIZATION_REQUEST'],
  ['Eligible', 'under_review', ' TDAE_LIFECYCLE))'],
  ['NotEligible', 'done', ')) MODAL_TDAE_MANDATE_ERROR'],
  ['Waiting', 'done', ')) MODAL_TDAE_UNKNOWN_ACCOUNT_ERROR'],
  ['no answer', 'done', '))'],
  ['an empty answer', 'done', '))'],
])('the agency says "%s", the identity step is "%s": %s opens', async (eligibility, tdae, destination) => {
  await set({ eligibility });
  if (eligibility === 'no answer') await app.sandbox.fail({ path: '*/verify', status: 500 });
  if (eligibility === 'an empty answer') await app.sandbox.fail({ path: '*/verify', lacks: '' });
  openService();
  await press('En savoir plus');
  // The customer is identified after the offer was drawn.
  await app.sandbox.act('set-situation', { corporateId, tdae });
  // Puts the new state of the identity step into the store before the press that depends on it.
  await act(() => app.run(fetchCorporateLifecycle()));
  await press('Je profite du service');
  // The offer closes whatever the answer is; until then the destination isn't final.
  await waitFor(() => expect(openScreens()).not.toMatch('MODAL_TDAE_OFFER_DETAILS'));
  expect(readDestination()).toBe(destination);
  expect(readAlert()).toBe(destination === '))' ? AGENCY_ALERT : null);
});

test('an answer of the agency that comes after the offer was closed opens and closes nothing', async () => {
  openService();
  await app.sandbox.fail({ path: '*/verify', delay: 200 });
  await press('Profiter du service');
  goBack();
  await waitFor(async () => expect(await countRequests('GET', '/verify')).toBe(1));
  // Outlasts the 200 ms of the delay, so the late answer has had its chance to open something.
  await act(() => wait(500));
  expect(openScreens()).toBe('APP(APP_LANDING)');
  expect(readAlert()).toBeNull();
});

test('the agency’s site opens in place of all modals', async () => {
  showNavigators(app.store);
  // Two modals are stacked, so the expected list shows that both go and not just the upper one.
  act(() => navigationRef.navigate('MODAL_TDAE_OFFER_DETAILS'));
  act(() => navigationRef.navigate('MODAL_TDAE_UNKNOWN_ACCOUNT_ERROR'));
  await press('Créer mon compte Urssaf');
  expect(openScreens()).toBe('APP(APP_LANDING APP_WEBVIEW)');
});

describe('in the tab of the services', () => {
  // Serves to enter a tab as well as to change to another one later.
  const showTab = (tab: object) =>
    act(() => navigationRef.navigate('APP', { screen: 'TABBAR', params: tab } as never));
  // The sandbox is set first and the store filled next, so the screens start with what was chosen.
  // For an accepted company the details of its last record are opened as well, once the service
  // beneath has drawn its list.
  async function openInTab(choice: Record<string, string>) {
    await set(choice);
    await app.run(fetchCorporateOffer());
    await app.run(fetchCorporateTdaeInfo());
    const tdaeRecord = (await app.run<TdaeRecord[]>(fetchCorporateTdaeRecords())).at(-1)!;
    showNavigators(app.store);
    showTab({ screen: 'TABBAR_SERVICES', params: { screen: 'SERVICES_TDAE' } });
    if (choice.status === 'Accepted') {
      await screen.findByText('Archivées');
      act(() => navigationRef.navigate('TDAE_DECLARATION_DETAILS', { tdaeRecord }));
    }
  }
  const DECLARED = { status: 'Accepted', lastRecord: 'Declared', charges: 'with cents', mandates: '1' };
  const DEBIT = 'Autoriser le prélèvement';
  // Captures what is stacked in the tab of the services: "APP(APP_LANDING
  // TABBAR(TABBAR_SERVICES(SERVICES_TDAE TDAE_LIFECYCLE)))" gives "SERVICES_TDAE TDAE_LIFECYCLE".
  // The anchors make it fail while a modal is still above the tabs.
  const TAB = /^APP\(APP_LANDING TABBAR\(TABBAR_SERVICES\((.*)\)\)\)$/;

  test('a debit leads back to the details that are open already', async () => {
    await openInTab(DECLARED);
    await press(DEBIT);
    // The details and the recap have a button of the same name. Without this wait, the second
    // press could hit the first button again.
    await screen.findByText('Récapitulatif');
    await press(DEBIT);
    await waitFor(() => expect(readAlert()).toBe('Prélèvement autorisé'));
    await waitFor(() => expect(openScreens()).toMatch(TAB));
    // The details are there once: the way back reuses them and doesn't stack a second copy.
    expect(openScreens().match(TAB)![1]).toBe('SERVICES_TDAE TDAE_DECLARATION_DETAILS');
  });

  test('mandates that don’t load are told of, and the next press loads them', async () => {
    await openInTab(DECLARED);
    // Fails a single time, so the second press gets its mandates without further ado.
    await app.sandbox.fail({ path: '*/urssaf/mandates', status: 500, once: true });
    await press(DEBIT);
    await waitFor(() => expect(readAlert()).toBe(AGENCY_ALERT));
    await press(DEBIT);
    await screen.findByText('Récapitulatif');
    expect(readAlert()).toBeNull();
  });

  test('the identity check opens above the offer', async () => {
    await openInTab({ status: 'Undefined' });
    await press('Profiter du service');
    await waitFor(() => expect(openScreens()).toMatch('TDAE_LIFECYCLE'));
    expect(openScreens().match(TAB)?.[1]).toBe('SERVICES_TDAE TDAE_LIFECYCLE');
  });

  test.each([
    ['the mandates', DECLARED, DEBIT, '*/urssaf/mandates'],
    ['the agency’s answer', { status: 'Undefined' }, 'Profiter du service', '*/verify'],
  ])('%s open nothing once the customer has been elsewhere', async (_answer, choice, label, path) => {
    await openInTab(choice);
    await app.sandbox.fail({ method: 'GET', path, delay: 400 });
    await press(label);
    showTab({ screen: 'TABBAR_HOME' });
    await waitFor(async () => expect(await countRequests('GET', path.slice(1))).toBe(1));
    // Outlasts the delay of 400 ms while another tab is in front.
    await act(() => wait(600));
    showTab({ screen: 'TABBAR_SERVICES' });
    const before = openScreens();
    // Gives a navigation that was merely put off until the return the time to show itself.
    await act(() => wait(300));
    expect(openScreens()).toBe(before);
    expect(screen.getByRole('button', { name: label })).toBeEnabled();
  });
});

describe('the entry of the service', () => {
  const OFFER = 'Profiter du service';
  const FAILED = 'Oups, il y a comme un couac ! ';

  // The third column is the path that fails, if any. A status of "Accepted" thus appears with a
  // period to declare, with none, and with records that nobody could load.
  test.each([
    ['never taken', {}, undefined, OFFER],
    ['Undefined', {}, undefined, OFFER],
    ['Accepted', {}, undefined, 'Déclarer mon chiffre d’affaires'],
    ['Accepted', { periodicity: 'Undefined' }, undefined, 'Vous n’avez pas de déclaration en cours'],
    ['Accepted', {}, '*/records', FAILED],
    ['Refused', {}, undefined, 'Autoriser le mandat'],
    ['Refused', {}, '*/records', FAILED],
  ])('status "%s", %j, %s failing: shows "%s"', async (status, choice, failing, text) => {
    await set({ status, ...choice });
    if (failing) await app.sandbox.fail({ path: failing, status: 500 });
    openService();
    await screen.findByText(text);
    // The rows without a failure end here. The others go on to show that a retry replaces the
    // message once the server answers again.
    if (!failing) return;
    await app.sandbox.stopFailing();
    await press('Réessayer');
    await waitFor(() => expect(screen.queryByText(text)).toBeNull());
    await screen.findByText('Archivées');
  });

  test('shows after a consent whether there is a period to declare, or that nobody knows', async () => {
    await set({ status: 'Undefined' });
    openService();
    await screen.findByText(OFFER);
    // Set after the offer has appeared, so it is the load of the records after the consent that
    // fails.
    await app.sandbox.fail({ path: '*/records', status: 500 });
    await act(() => app.run(postTdaeMandate()));
    await screen.findByText(FAILED);
  });

  test('is offered to nobody who may have it already', async () => {
    await set({ status: 'Accepted' });
    await app.sandbox.fail({ path: '*/info', delay: 300 });
    openService();
    // Read at once, within the 300 ms in which the information is still on its way.
    expect(screen.queryByText(OFFER)).toBeNull();
    await screen.findByText('Archivées');
  });

  test('without an id, the information counts as missing once nothing loads any more', async () => {
    openService();
    await screen.findByText(OFFER);
    await waitFor(async () => expect(await countRequests('GET', '/info')).toBe(1));
    // `void` keeps the dispatched action from being returned to `act`, which expects nothing or a
    // promise.
    act(() => void app.store.dispatch(setTdaeInformation({ status: 'Undefined' } as TdaeCorporateInfo)));
    await screen.findByText(FAILED);
  });

  test.each([
    ['in front', 'APP(APP_LANDING)'],
    ['covered', ' MODAL_TDAE_OFFER_DETAILS'],
  ])('closes when its information can’t be had, unless it is covered: %s', async (place, screens) => {
    // It was known once, and is read again.
    await app.run(fetchCorporateTdaeInfo());
    // The delay leaves time to cover the service with the offer before the failure comes.
    await app.sandbox.fail({ path: '*/info', delay: 200, status: 500 });
    openService();
    if (place === 'covered') await press('En savoir plus');
    await waitFor(() => expect(readAlert()).toBe(AGENCY_ALERT));
    expect(openScreens()).toMatch(screens);
    if (place === 'covered') {
      // Uncovered again, the service is still there: the failure didn't close it from beneath the
      // modal.
      goBack();
      expect(readDestination()).toBe('))');
    }
  });
});

describe('what the customer orders', () => {
  // All four texts are filled in, as the selection of a mandate would demand; the recap is opened
  // directly and gets it without that check.
  const mandate = { accountOwnerName: 'Dufour', bankName: 'Banque Océane', iban: 'FR76', rum: 'URS/4410' };
  let tdaeRecord: TdaeRecord;
  beforeEach(async () => {
    await set({ status: 'Accepted', lastRecord: 'Declared', charges: 'with cents', mandates: '1' });
    await app.run(fetchCorporateTdaeInfo());
    tdaeRecord = (await app.run<TdaeRecord[]>(fetchCorporateTdaeRecords())).at(-1)!;
  });
  // Opens the details first and the payment above them, since a debit is expected to end on those
  // details.
  const openPayment = (step: InnerScreen) => {
    showNavigators(app.store);
    const details = { screen: 'TDAE_DECLARATION_DETAILS', params: { tdaeRecord } } as const;
    act(() => navigationRef.navigate('SERVICES_ROOT', details));
    act(() => navigationRef.navigate('MODAL_TDAE_CONFIRMATION', step as never));
  };
  const openRecap = () =>
    openPayment({
      screen: 'TDAE_DECLARATION_FUNNEL_PAYMENT_REQUESTED',
      params: { sortKey: tdaeRecord.sortKey, mandate },
    });
  const openModal = (name: 'MODAL_TDAE_CANCEL_MANDATE' | 'MODAL_TDAE_AUTHORIZATION_REQUEST') => {
    showNavigators(app.store);
    act(() => navigationRef.navigate(name));
  };
  const DEBIT = 'Autoriser le prélèvement';

  // Columns: how to open the screen, the button's label, the request as method and path, and how
  // the list of screens ends after the answer.
  test.each([
    [
      'consent',
      () => {
        openModal('MODAL_TDAE_AUTHORIZATION_REQUEST');
        fireEvent.press(screen.getByRole('checkbox'));
      },
      'Oui, autoriser le mandat',
      'POST /tdae/urssaf/mandates',
      'MODAL_TDAE_AUTHORIZATION_APPROVED',
    ],
    [
      'cancellation',
      () => openModal('MODAL_TDAE_CANCEL_MANDATE'),
      'Oui, annuler le mandat',
      'DELETE /tdae/urssaf/mandates',
      'APP(APP_LANDING)',
    ],
    [
      'hand-over',
      () =>
        openPayment({
          screen: 'TDAE_DECLARATION_FUNNEL_ADD_RIB',
          params: { sortKey: tdaeRecord.sortKey, account: selectInternalAccount(app.getState()) },
        }),
      'Transmettre mon RIB',
      'POST /addZeltoIban',
      'TDAE_DECLARATION_FUNNEL_PAYMENT_REQUESTED)',
    ],
    ['debit', openRecap, DEBIT, 'POST /pay', 'TDAE_DECLARATION_DETAILS))'],
  ])('%s: given once, and nobody leaves before its answer', async (_name, open, label, call, end) => {
    // "POST /pay" is split into the method and "/pay"; with a star in front, the path serves as
    // the pattern for the delay.
    const [method, path] = call.split(' ');
    await app.sandbox.fail({ method, path: `*${path}`, delay: 200 });
    open();
    const before = openScreens();
    const button = screen.getByRole('button', { name: label });
    await act(() => wait(500));
    // Both presses share one `act`, so the second comes before the screen is drawn anew. A button
    // that is disabled by the next render would come too late to stop it.
    act(() => {
      fireEvent.press(button);
      fireEvent.press(button);
    });
    // The answer is still 200 ms away, so going back has to leave the screens as they are.
    goBack();
    expect(openScreens()).toBe(before);
    // The brackets are escaped for the pattern: "TDAE_DECLARATION_DETAILS))" has to stand
    // literally at the end of the list.
    await waitFor(() => expect(openScreens()).toMatch(new RegExp(`${end.replace(/[()]/g, '\\$&')}$`)));
    // It slides away, still under the finger.
    fireEvent.press(button);
    await act(() => wait(300));
    expect(await countRequests(method, path)).toBe(1);
  });

  const DONE = 'Prélèvement autorisé';
  const EXPLANATION = 'MODAL_TDAE_CANCEL_UNKNOWN_ACCOUNT_ERROR';
  // `first` is what the first press leads to, an alert's title or the name of a screen, and
  // `debits` how many the sandbox has by then. Where the reply is lost but the records load, the
  // first press already ends as done; where the records fail too, there is one debit that the app
  // can't confirm.
  test.each<[string, Omit<Failure, 'path'>, recordsFail: boolean, first: string, debits: number]>([
    ['refused', { status: 404, code: 'tdae_urssaf_unknown_account' }, false, EXPLANATION, 0],
    ['broken', { status: 500 }, false, AGENCY_ALERT, 0],
    ['carried out, its reply lost', { carriedOut: true, lost: true }, false, DONE, 1],
    ['carried out, its reply unreadable', { carriedOut: true, nonsense: true }, false, DONE, 1],
    ['carried out, and nobody can tell', { carriedOut: true, status: 502 }, true, AGENCY_ALERT, 1],
  ])('a debit that is %s, and pressed for again, is one debit', async (...failing) => {
    const [, failure, recordsFail, first, debits] = failing;
    await app.sandbox.fail({ path: '*/pay', once: true, ...failure });
    // Not limited to once, so the records go on failing until `stopFailing` below.
    if (recordsFail) await app.sandbox.fail({ path: '*/records', status: 500 });
    openRecap();
    const button = screen.getByRole('button', { name: DEBIT });
    await press(DEBIT);
    // Looks in both places at once, as the rows differ in where their outcome shows.
    await waitFor(() => expect([readAlert(), openScreens().split(' ').at(-1)]).toContain(first));
    expect(await app.sandbox.state('debits')).toHaveLength(debits);
    if (first === DONE) return;

    await app.sandbox.stopFailing();
    if (first === EXPLANATION) goBack();
    // Presses again with each attempt until the alert says done, so there may be several presses.
    // The count below has to be 1 all the same, even where the first try had already been carried
    // out.
    await waitFor(() => {
      fireEvent.press(button);
      expect(readAlert()).toBe(DONE);
    });
    expect(await app.sandbox.state('debits')).toHaveLength(1);
  });

  test('the recap shows what was declared, not a correction that wasn’t sent', async () => {
    const others = { ...NO_TURNOVER, turnoverSale: { ht: 800, ttc: 0 } };
    const change = ({ turnover, ...record }: TdaeRecord) => ({
      ...record,
      turnover: { ...turnover, others },
    });
    // Changes the turnover by category and leaves the rest of the record alone, so the totals that
    // the recap shows have to stay as declared.
    await app.run(patchTdaeRecord({ sortKey: tdaeRecord.sortKey, change }));
    openRecap();
    expect(screen.getByText('6 191,04€ HT')).toBeOnTheScreen();
    expect(screen.getByText('1 312,50€')).toBeOnTheScreen();
  });

  test('an information that was asked for before a cancellation doesn’t take it back', async () => {
    // `replyDelay` lets the load be overtaken: its reply arrives after the cancellation, with a
    // status from before it.
    await app.sandbox.fail({ path: '*/info', replyDelay: 1500, once: true });
    const load = app.run(fetchCorporateTdaeInfo());
    // The first of the two is the load in `beforeEach`. The cancellation must wait until this one
    // has been received.
    await waitFor(async () => expect(await countRequests('GET', '/info')).toBe(2));
    await app.run(deleteTdaeMandate());
    expect(await load).toMatchObject({ status: 'Refused' });
  });

  test('“never asked for” is no answer any more once there is an authorisation', async () => {
    // Drops the accepted declaration that `beforeEach` has set, so the load below starts from a
    // company that never asked. The requests are counted from the start again, hence 1 and not 2.
    await app.sandbox.reset();
    await app.sandbox.fail({ path: '*/info', replyDelay: 1500, once: true });
    const load = app.run(fetchCorporateTdaeInfo());
    await waitFor(async () => expect(await countRequests('GET', '/info')).toBe(1));
    await set({ status: 'Undefined', eligibility: 'Eligible' });
    await app.run(postTdaeMandate());
    expect(await load).toMatchObject({ status: 'Accepted' });
  });

  test('a load that began before a debit doesn’t take it back', async () => {
    openRecap();
    await app.sandbox.fail({ path: '*/records', replyDelay: 3000, once: true });
    const load = app.run<TdaeRecord[]>(fetchCorporateTdaeRecords());
    // The second load has been received, after the one in `beforeEach`, and its reply is held for
    // 3 seconds. The debit is made within that time.
    await waitFor(async () => expect(await countRequests('GET', '/records')).toBe(2));
    await press(DEBIT);
    await waitFor(() => expect(readAlert()).toBe(DONE));
    expect((await load).at(-1)).toMatchObject({ status: 'Paid' });
    await act(() => wait(500));
    // Checks the store besides the result of the load: a late reply could correct the one and
    // still overwrite the other.
    expect(selectInProgressRecords(app.getState()).at(-1)).toMatchObject({ status: 'Paid' });
  });
});
