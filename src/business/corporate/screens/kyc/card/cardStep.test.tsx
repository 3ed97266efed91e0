/*
 * Tests the card step from its list of pages to the outcome of an order, with the app's store and
 * navigators running against a sandbox server. A test first sets what the server knows or how it
 * fails, then fetches it into the store, opens the screens and presses as a user would.
 * `openRecap` prepares a complete order, `showRecap` opens its last page and `order` presses the
 * button. Outcomes are mostly read from `openScreens`, which writes the open screens as one string
 * with nested ones in brackets.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { fetchAccounts } from '@/business/bank/accounts/accountsActions';
import { selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import { fetchCards } from '@/business/bank/cards/cardsActions';
import {
  fetchCorporateLifecycle,
  fetchGlobalStatus,
  fetchUserCorporate,
} from '@/business/corporate/corporateActions';
import type { EnumOfferType } from '@/business/corporate/corporateConstants';
import { selectDeliveryAddress, selectSelectedOfferType } from '@/business/corporate/corporateSelectors';
import { setCardPin, setDeliveryAddress, setSelectedOffer } from '@/business/corporate/corporateSlice';
import type { Corporate, DeliveryAddress } from '@/business/corporate/corporateTypes';
import { fetchCorporateOffer, signOut } from '@/business/user/userActions';
import { navigationRef } from '@/core/navigation/navigationRef';
import { milestones } from '@/platform/milestones';
import { collectReports } from '@/testing/collectReports';
import { openScreens, showNavigators } from '@/testing/showNavigators';
import { shareApplication } from '@/testing/startApplication';
import { formatDeliveryAddress, getInitialAddress } from './deliveryAddress';
import { useKycCardRoutes } from './useKycCardRoutes';

const app = shareApplication('rose@mail.example');
/**
 * Searched for the PIN once an order has gone through.
 */
const reports = collectReports();

/**
 * `line2` is empty on purpose of the format: an empty part must leave no blank line in the written
 * address.
 */
const ADDRESS: DeliveryAddress = {
  firstName: 'Rose',
  lastName: 'Moreau',
  line1: '6 rue de l’Objectif',
  line2: '',
  zipCode: '33000',
  city: 'Bordeaux',
  country: 'FRANCE',
};

/**
 * Page names without their `KYC_CARD_` prefix, joined by spaces, as the first test builds them
 * from the routes: `KYC_CARD_ADDRESS` becomes `ADDRESS`.
 */
const ORDER = 'ADDRESS CODE CONFIRM VALID_OFFER';
const OPENED = 'SUCCESS_OFFER IBAN DELIVERY_INFOS';

// The offer page comes first when there is no offer yet or just `MANAGEMENT_TOOLS`, but not for
// `STRICTLY_MANAGEMENT_TOOLS`. In the last case an account exists already, which outweighs the
// offer and leaves the closing pages alone.
test.each<[string, EnumOfferType | undefined, string]>([
  ['rose', undefined, `SELECT_OFFER ${ORDER} ${OPENED}`],
  ['rose', 'MANAGEMENT_TOOLS', `SELECT_OFFER ${ORDER} ${OPENED}`],
  ['rose', 'BASIC_CARD', `${ORDER} ${OPENED}`],
  ['rose', 'EXTENDED_CARD', `${ORDER} ${OPENED}`],
  ['rose', 'STRICTLY_MANAGEMENT_TOOLS', `${ORDER} ${OPENED}`],
  ['camille', 'MANAGEMENT_TOOLS', OPENED],
])('the card step of %s with the offer %s: %s', async (name, offerType, pages) => {
  await app.signIn(`${name}@mail.example`);
  // The accounts must be in the store before the hook first renders, because `useKycCardRoutes`
  // notes then whether there is one and does not look again.
  await app.run(fetchAccounts());
  app.store.dispatch(setSelectedOffer({ offerType }));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={app.store}>{children}</Provider>
  );
  const { result } = renderHook(useKycCardRoutes, { wrapper });
  expect(result.current.map(({ route }) => route.replace('KYC_CARD_', '')).join(' ')).toBe(pages);
});

test('the offer on show stays when something opens above the page', async () => {
  app.store.dispatch(setSelectedOffer({ offerType: 'MANAGEMENT_TOOLS' }));
  showNavigators(app.store);
  act(() => navigationRef.navigate('MODAL_KYC', { screen: 'KYC_CARD' } as never));
  // The tab has the name in mixed case and the card has it in capitals. Text queries heed case, so
  // finding `ZELTO NOIRE` shows that the card itself has changed.
  fireEvent.press(await screen.findByRole('tab', { name: 'Zelto Noire' }));
  await screen.findByText('ZELTO NOIRE');
  act(() => navigationRef.navigate('MODAL_CONTACT_SUPPORT'));
  act(() => navigationRef.goBack());
  await screen.findByText('ZELTO NOIRE');
});

// The value before the choice matters because it must come back afterwards. With undefined no
// offer is fetched, so the step has to restore the absence of one.
test.each(['MANAGEMENT_TOOLS', undefined])(
  'an offer that was chosen but not ordered can be chosen anew, with the offer %s before it',
  async (offerType) => {
    await app.signIn('nora@mail.example');
    await app.run(fetchUserCorporate());
    if (offerType) await app.run(fetchCorporateOffer());
    showNavigators(app.store);
    const open = () => act(() => navigationRef.navigate('MODAL_KYC', { screen: 'KYC_CARD' } as never));
    open();
    fireEvent.press(await screen.findByRole('tab', { name: 'Zelto Noire' }));
    // The press on the card takes the offer and leads on to the address page, whose heading is
    // awaited next.
    fireEvent.press(await screen.findByText('ZELTO NOIRE'));
    await screen.findByText('Où envoyer votre carte ?');
    expect(selectSelectedOfferType(app.getState())).toBe('EXTENDED_CARD');
    // What opens above the step ends nothing.
    act(() => navigationRef.navigate('MODAL_CONTACT_SUPPORT'));
    act(() => navigationRef.goBack());
    expect(selectSelectedOfferType(app.getState())).toBe('EXTENDED_CARD');
    // The support page is closed by now, so this step back ends the card step itself.
    // `EXTENDED_CARD` was never ordered and has to give way to the earlier offer.
    act(() => navigationRef.goBack());
    expect(selectSelectedOfferType(app.getState())).toBe(offerType);
    // With the earlier value back, `useKycCardRoutes` puts the offer page first again, which the
    // tab proves.
    open();
    await screen.findByRole('tab', { name: 'Zelto Blanche' });
  },
);

/**
 * Holds just the parts of a company's record that `getInitialAddress` reads.
 */
const KNOWN = { requester: { firstName: 'Rose', lastName: 'Moreau' }, deliveryAddress: ADDRESS };

// Each case gives what was typed, what the record knows and the fields to expect. In the case of
// the emptied town the typed street wins, while the empty `city` falls back to Bordeaux. The long
// last name has 24 characters and is cut to 20, which drops `-Mer`.
test.each<[string, Partial<DeliveryAddress> | null, object | null, Partial<DeliveryAddress>]>([
  ['nothing known', null, null, { firstName: '', line1: '', country: 'FRANCE' }],
  ['only the company', null, KNOWN, ADDRESS],
  [
    'an emptied town',
    { ...ADDRESS, line1: '1 quai Neuf', city: '' },
    KNOWN,
    { ...ADDRESS, line1: '1 quai Neuf' },
  ],
  [
    'names that are too long',
    null,
    { requester: { firstName: 'Rose', lastName: 'de Saint-Exemple-sur-Mer' } },
    { lastName: 'de Saint-Exemple-sur' },
  ],
])('the address form begins with what is known: %s', (_case, typed, corporate, expected) => {
  const form = getInitialAddress(typed as DeliveryAddress | null, corporate as Corporate | null);
  expect(form).toMatchObject(expected);
});

test('an address of which the company’s record knows no name is written without', () => {
  // Takes the two names out, so that the first line of the address comes out empty and is dropped,
  // as is the empty `line2`. Three lines remain.
  const { firstName, lastName, ...known } = ADDRESS;
  expect(formatDeliveryAddress(known as DeliveryAddress)).toBe('6 rue de l’Objectif\n33000 Bordeaux\nFRANCE');
});

/** Everything is chosen: only the order is missing. */
async function openRecap() {
  await Promise.all([fetchUserCorporate(), fetchAccounts()].map(app.run));
  await app.run(fetchCorporateLifecycle());
  app.store.dispatch(setSelectedOffer({ id: 'offer-basic', offerType: 'BASIC_CARD' }));
  app.store.dispatch(setDeliveryAddress(ADDRESS));
  // The order test searches the reports for this very PIN, so the two values have to change
  // together.
  app.store.dispatch(setCardPin('2580'));
  showNavigators(app.store);
  await showRecap();
}
/**
 * `initial: false` keeps the first screen of the navigator beneath the one that is opened. The
 * address and the PIN are still in the store after a failed order, so this can be called again
 * without choosing them anew.
 */
async function showRecap() {
  const params = { screen: 'KYC_CARD', initial: false, params: { screen: 'KYC_CARD_VALID_OFFER' } };
  act(() => navigationRef.navigate('MODAL_KYC', params as never));
  fireEvent.press(await screen.findByRole('checkbox'));
}
/**
 * Looks for the button at once, without waiting, so the recap must already be on the screen.
 */
const order = () => fireEvent.press(screen.getByRole('button', { name: 'Commander ma carte' }));

// Each case gives the identity's status, the screens to end on and the milestones to be logged, in
// order. An identity under review completes the card's part alone, while one that is done
// completes the registration too.
test.each([
  ['under_review', 'MODAL_KYC_UNDER_REVIEW', ['card_info_completed']],
  [
    'done',
    'MODAL_KYC(KYC_SUMMARY KYC_CARD(KYC_CARD_SUCCESS_OFFER))',
    ['card_info_completed', 'registration_completed'],
  ],
])('with the identity %s at the press, the order leads to %s', async (status, expected, events) => {
  const setIdentity = (to: string) =>
    app.sandbox.act('set-step', { corporateId: 'corporate-rose', step: 'identity', status: to });
  const logEvent = jest.spyOn(milestones, 'logEvent');
  // Set before `openRecap` fetches the lifecycle, so the store knows this status at the press. The
  // later change to `in_progress` must not alter where the order leads.
  await setIdentity(status);
  await openRecap();
  // The list of steps beneath learns of it while the order runs.
  await setIdentity('in_progress');
  // Drops whatever was logged while the recap opened, so that the order's own milestones are
  // counted.
  logEvent.mockClear();
  order();
  // Waits for up to five seconds, as the order and the fetches around it can outlast the library's
  // default of one.
  await waitFor(() => expect(openScreens()).toBe(`APP(APP_LANDING) ${expected}`), { timeout: 5000 });
  // What mounts late still counts.
  await act(() => app.run(fetchCorporateLifecycle()));
  expect(logEvent.mock.calls.map(([name]) => name)).toEqual(events);
  expect(reports.join()).not.toContain('2580');
  logEvent.mockRestore();
});

// A refusal with status 400 leads to the support page. A lost answer leaves open whether the order
// was carried out, so it leads to the general error instead.
test.each([
  ['refused', { status: 400 }, 'MODAL_KYC_CONTACT_SUPPORT'],
  // Nobody was refused: the account may be open.
  ['without an answer', { lost: true }, 'MODAL_TECHNICAL_ERROR'],
])('an order that is %s leads to what can be done about it, each time', async (_, failure, expected) => {
  await openRecap();
  await app.sandbox.fail({ method: 'POST', path: '/bank/accounts', ...failure });
  // Reading the accounts fails as well, so the app can't learn from them whether one was opened.
  await app.sandbox.fail({ method: 'GET', path: '/bank/accounts', status: 403 });
  order();
  await waitFor(() => expect(openScreens()).toBe(`APP(APP_LANDING) ${expected}`));
  act(() => navigationRef.goBack());
  // The failures are still in force, so the second order meets the same ones and must end on the
  // same screen.
  await showRecap();
  order();
  await waitFor(() => expect(openScreens()).toBe(`APP(APP_LANDING) ${expected}`));
});

test.each([
  ['under_review', /MODAL_KYC_UNDER_REVIEW$/],
  ['done', /KYC_CARD_SUCCESS_OFFER\)\)$/],
])('with the identity %s, too, one learns that of two orders the first counts', async (status, expected) => {
  await app.sandbox.act('set-step', { corporateId: 'corporate-rose', step: 'identity', status });
  await openRecap();
  // The server opens the account but its answer is lost, and the failing read of the accounts
  // hides that from the app. The first order therefore counts although the user sees an error.
  await app.sandbox.fail({ method: 'POST', path: '/bank/accounts', carriedOut: true, lost: true });
  await app.sandbox.fail({ method: 'GET', path: '/bank/accounts', status: 500 });
  order();
  await waitFor(() => expect(openScreens()).toMatch(/MODAL_TECHNICAL_ERROR$/));
  // From here on the server answers again, so the second order can find the account that the first
  // one opened.
  await app.sandbox.stopFailing();
  act(() => navigationRef.goBack());
  // A different PIN makes the second order differ from the first, so it matters to the user which
  // of them counts.
  act(() => void app.store.dispatch(setCardPin('8025')));
  await showRecap();
  order();
  await screen.findByText(/^Votre première commande avait bien été enregistrée/);
  // Closing the message has to lead where the first order would have led: to the review or to the
  // success page.
  act(() => navigationRef.goBack());
  expect(openScreens()).toMatch(expected);
});

// The flag tells whether the identity is verified before the order or after it. Both ways must end
// with a card that can be activated.
test.each([
  ['before the order', true],
  ['after it', false],
])('a customer whose identity is found to be right %s may use the card', async (_, isFirst) => {
  const verify = () =>
    app.sandbox.act('set-step', { corporateId: 'corporate-rose', step: 'identity', status: 'done' });
  if (isFirst) await verify();
  await openRecap();
  order();
  // Either screen will do here, since the status at the press decides which one appears.
  await waitFor(() => expect(openScreens()).toMatch(/SUCCESS_OFFER|UNDER_REVIEW/));
  if (!isFirst) await verify();
  await act(async () => {
    await app.run(fetchGlobalStatus());
    // The order has opened the account by now, which is why its id can be read without a check.
    // The cards are fetched for that account.
    await app.run(fetchCards({ accountId: selectInternalAccount(app.getState())!.id }));
  });
  act(() => navigationRef.navigate('CARD_MAIN'));
  await screen.findByRole('button', { name: 'Activer ma carte' });
});

test('an order can’t be left or changed, but the sign-out ends it', async () => {
  await openRecap();
  const recap = openScreens();
  // The delay of a second keeps the order running while the test tries to go back and to change
  // the choices.
  await app.sandbox.fail({ method: 'POST', path: '/bank/accounts', delay: 1000 });
  order();
  act(() => navigationRef.goBack());
  for (const button of screen.getAllByRole('button', { name: 'Modifier' })) fireEvent.press(button);
  expect(openScreens()).toBe(recap);
  // Signing out is the one way tried here that does close the recap, even with the order under
  // way.
  await act(() => app.run(signOut()));
  expect(openScreens()).toMatch(/^APP\(APP_LANDING SIGNIN_EMAIL\)$/);
});

test('an address that is being typed is kept for its owner, and for nobody else', async () => {
  await app.run(fetchUserCorporate());
  showNavigators(app.store);
  const open = () => act(() => navigationRef.navigate('MODAL_REQUEST_NEW_CARD'));
  const typeStreet = async (street: string) =>
    fireEvent.changeText(await screen.findByLabelText('Adresse'), street);
  open();
  await typeStreet('1 quai Neuf');
  // Leaves without sending the form, so the street can reach the store just through the cleanup in
  // `useDeliveryAddressForm`.
  act(() => navigationRef.goBack());
  open();
  // Takes the last match, because the form that was left may still be in the tree beside the new
  // one.
  expect((await screen.findAllByLabelText('Adresse')).at(-1)).toHaveProp('value', '1 quai Neuf');

  // The sign-out takes the form off the screen as well, so its cleanup runs once more and must not
  // write the address back.
  await act(() => app.run(signOut()));
  await waitFor(() => expect(screen.queryByText('Où envoyer votre carte ?')).toBeNull());
  // The next customer's form would begin with it.
  expect(selectDeliveryAddress(app.getState())).toBeNull();
});

test('spaces alone are neither a name nor an address', async () => {
  await app.run(fetchUserCorporate());
  app.store.dispatch(setDeliveryAddress(ADDRESS));
  showNavigators(app.store);
  act(() => navigationRef.navigate('MODAL_REQUEST_NEW_CARD'));
  const next = await screen.findByRole('button', { name: 'Suivant' });
  // Each field is made valid again before the next is emptied, so a disabled button can be put
  // down to that field alone.
  for (const label of ['Prénom', 'Nom', 'Adresse', 'Ville']) {
    fireEvent.changeText(screen.getByLabelText(label), ' ');
    await waitFor(() => expect(next).toBeDisabled());
    fireEvent.changeText(screen.getByLabelText(label), 'Anne');
    await waitFor(() => expect(next).toBeEnabled());
  }
});
