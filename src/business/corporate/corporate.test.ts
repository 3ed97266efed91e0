/*
 * Runs the corporate actions through a live store and checks what they leave in the state, in the
 * banner and in the list of sent requests. Each test first signs somebody in, as the actions work
 * on that person's company. `app.run` dispatches an action and gives a promise of its outcome.
 * `app.sandbox` plays the server: it can refuse, delay, strip or lose an answer, and it lists what
 * it was sent. The last block orders cards and checks above all that pressing again after a lost
 * answer doesn't order twice.
 */
import { inspect } from 'node:util';
import type { UnknownAction } from '@reduxjs/toolkit';
import { fetchAccounts } from '@/business/bank/accounts/accountsActions';
import { loadBillingOffers } from '@/business/corporate/billingSlice';
import { CorporateApi } from '@/business/corporate/CorporateApi';
import {
  createZeltoAccount,
  fetchCities,
  fetchCorporateChecksFormUrl,
  fetchCorporateLifecycle,
  fetchCountries,
  fetchGlobalStatus,
  fetchUserCorporate,
  requestNewCard,
  submitCorporateOnboardingActivity,
  updateCorporate,
  updateCorporateChecksWallet,
  updateCorporateInformations,
  updateCorporateOffer,
} from '@/business/corporate/corporateActions';
import {
  selectCorporate,
  selectCorporateLifecycle,
  selectCorporateOffer,
  selectDeliveryAddress,
  selectGlobalStatus,
  selectPinCode,
  selectSelectedOfferServices,
} from '@/business/corporate/corporateSelectors';
import { setCardPin, setDeliveryAddress } from '@/business/corporate/corporateSlice';
import type { CardOrderOutcome, Corporate, DeliveryAddress } from '@/business/corporate/corporateTypes';
import { fetchCorporateOffer } from '@/business/user/userActions';
import { selectAlert } from '@/core/alerts/alertSlice';
import { ApiClient } from '@/core/requests/ApiClient';
import { shareApplication } from '@/testing/startApplication';

/**
 * The city tells two orders apart: before a second press it is changed to Brest, so Quimper at the
 * end means that the first order counted.
 */
const ADDRESS: DeliveryAddress = {
  firstName: 'Camille',
  lastName: 'Arnaud',
  line1: '4 rue des Essais',
  zipCode: '29000',
  city: 'Quimper',
  country: 'FRANCE',
};

const app = shareApplication();

/** Signs somebody in with the company loaded. */
async function openCompanyOf(name: string): Promise<Corporate> {
  // The name decides where the test starts: `camille` has an offer and open accounts, `jade` a
  // company that isn't identified yet, `nora` no account to order a card for. `noe` has no company
  // at all, so this helper would reject for him.
  await app.signIn(`${name}@mail.example`);
  return app.run<Corporate>(fetchUserCorporate());
}

/**
 * A function, so that each call reads the banner as it stands then. The title is null while there
 * is nothing to show.
 */
const banner = () => selectAlert(app.getState()).title;

test('the company, its status, its steps and its offer are read into the store', async () => {
  const corporate = await openCompanyOf('camille');
  await Promise.all([fetchGlobalStatus(), fetchCorporateLifecycle(), fetchCorporateOffer()].map(app.run));
  // Taken only after all three reads have resolved: the state is a snapshot, which later actions
  // don't change.
  const state = app.getState();
  expect(selectCorporate(state)).toEqual(corporate);
  expect(corporate).toMatchObject({ id: 'corporate-camille', siren: '000000018', isMicroEntreprise: true });
  expect(corporate).not.toHaveProperty('information');
  expect(selectGlobalStatus(state)).toBe('VALIDATED');
  expect(selectCorporateLifecycle(state)?.KYCStepStatus.card).toBe('done');
  expect(selectCorporateOffer(state)).toMatchObject({
    offerType: 'BASIC_CARD',
    planFee: { monthly: { withoutVAT: 9.9 } },
  });
});

test('a user without a company sends no request and sees a banner', async () => {
  await app.signIn('noe@mail.example');
  await expect(app.run(fetchUserCorporate())).rejects.toThrow();
  expect(banner()).toContain("Les informations n'ont pas pu être chargées");
  // Signing in may send requests of its own, so only the paths under `/corporate/` count.
  const paths = (await app.sandbox.requests()).map(({ path }) => path);
  expect(paths.filter((path) => path.startsWith('/corporate/'))).toEqual([]);
});

test('an offer that can’t be read leaves a reason, also when the server names none', async () => {
  await app.signIn('camille@mail.example');
  await app.run(fetchUserCorporate());
  jest.spyOn(CorporateApi, 'getCorporateOffer').mockRejectedValueOnce(new Error(''));
  // A rejection is swallowed here, because the test is about the reason that stays in the store
  // and not about how the action ends.
  await app.run(fetchCorporateOffer()).catch(() => {});
  expect(app.getState().corporate.corporateOfferFetchError).toBeTruthy();
});

test('an update changes what it names and keeps the rest of the requester', async () => {
  const { id } = await openCompanyOf('camille');
  const requester = { isUSPerson: true };
  await app.run(updateCorporate({ corporateId: id, corporate: { requester } }));
  // `firstName` isn't part of the change, so it can only come from the requester as it was before.
  expect(selectCorporate(app.getState())?.requester).toMatchObject({
    firstName: 'Camille',
    isUSPerson: true,
  });
});

test('a refused update shows the reason and rejects', async () => {
  const { id } = await openCompanyOf('camille');
  await app.sandbox.fail({ method: 'PATCH', path: '/corporate/*', status: 400, code: 'wrong_siret_format' });
  const update = updateCorporate({ corporateId: id, corporate: { isDeclaredExisting: true } });
  // The server's code becomes the message of the error, while the banner shows the sentence that
  // belongs to that code.
  await expect(app.run(update)).rejects.toThrow('wrong_siret_format');
  expect(banner()).toBe("Le numéro SIRET saisi n'est pas au bon format");
  // The flag must fall on the failing path too, or the company would seem to be loading for ever.
  expect(app.getState().corporate.isFetchingCorporate).toBe(false);
});

test.each([
  ['owners', updateCorporate, { beneficialOwners: [] }, { beneficialOwners: [{ firstName: 'Ana' }] }],
  ['company', updateCorporateInformations, { siren: '000000034' }, { siren: '000000133' }],
])('of two saves of the %s the later one stays, however slow the first', async (_, save, former, latter) => {
  const { id: corporateId } = await openCompanyOf('jade');
  // Delays only the first PATCH. If both saves ran side by side, the second would finish first and
  // the late one would then overwrite it. The 'queue' order in `corporateSagas` makes the second
  // wait for its turn.
  await app.sandbox.fail({ method: 'PATCH', path: '/corporate/*', delay: 300, once: true });
  // The two action creators take different payloads, so no single argument type suits both;
  // `never` is assignable to either. Both saves are dispatched at once, the former first.
  const saves = [former, latter].map((corporate) => app.run(save({ corporateId, corporate } as never)));
  await Promise.all(saves);
  expect(selectCorporate(app.getState())).toMatchObject(latter);
  // Reads the company again, as the store could be right while the server had kept the former
  // save.
  expect(await app.run(fetchUserCorporate())).toMatchObject(latter);
});

// Each row holds a function instead of an action, because the company's id is known only after the
// sign-in.
test.each<[string, (corporateId: string) => UnknownAction, object]>([
  [
    'an update',
    (corporateId) => updateCorporate({ corporateId, corporate: { isDeclaredExisting: true } }),
    { isDeclaredExisting: true },
  ],
  [
    'another company of the register',
    (corporateId) => updateCorporateInformations({ corporateId, corporate: { siren: '000000133' } }),
    { siren: '000000133' },
  ],
  ['cheques', () => updateCorporateChecksWallet('PENDING'), { checksWallet: { status: 'PENDING' } }],
])('%s that is answered without the company shows as it was stored', async (_case, getAction, expected) => {
  const { id } = await openCompanyOf('camille');
  // Tries two kinds of incomplete answer; the second is a company without its id. Neither may
  // replace the company in the store, and the caller, too, gets the whole company with its id and
  // the change.
  for (const lacks of ['', 'id']) {
    await app.sandbox.fail({ method: 'PATCH', path: '/corporate/*', lacks });
    expect(await app.run(getAction(id))).toMatchObject({ id, ...expected });
    expect(selectCorporate(app.getState())).toMatchObject({ id, ...expected });
  }
  // The change itself went through, so an incomplete answer is no reason to alarm the user.
  expect(banner()).toBeNull();
});

test('a new user gives the company its name and gets on with the steps', async () => {
  const { id, siren } = await openCompanyOf('jade');
  expect(siren).toBe('');
  const found = { siren: '000000067', name: 'Ferrand Transports', legalFormCode: '5710' };
  await app.run(updateCorporateInformations({ corporateId: id, corporate: found }));
  // `subBankId` isn't among the data that was sent, so it shows that the company holds more than
  // what was picked.
  expect(selectCorporate(app.getState())).toMatchObject({ siren: '000000067', subBankId: '1' });

  await app.run(submitCorporateOnboardingActivity());
  await app.run(fetchCorporateLifecycle());
  expect(selectCorporateLifecycle(app.getState())).toMatchObject({
    KYCStepStatus: { company: 'todo', activity: 'done' },
    nextAction: 'company',
  });
});

test('a changed offer is read anew; a refused one resolves with its error', async () => {
  await openCompanyOf('camille');
  await app.run(updateCorporateOffer('offer-extended'));
  expect(selectCorporateOffer(app.getState())?.offerType).toBe('EXTENDED_CARD');
  // The error arrives as the resolved value, so a caller has to look at the result; a `catch`
  // would not see it. The offer in the store stays the one that was taken before.
  expect(await app.run(updateCorporateOffer('offer-unknown'))).toBeInstanceOf(Error);
  expect(selectCorporateOffer(app.getState())?.offerType).toBe('EXTENDED_CARD');
  expect(banner()).not.toBeNull();
});

// The columns are the case, what goes wrong with the order, the status that refuses to read the
// company, and how often the user presses. With `carriedOut` and `lost` the server takes the offer
// but its answer never arrives. In the second row the company can't be read either, so the first
// press ends in an error and the second finds the offer already taken.
test.each([
  ['its answer is lost', { carriedOut: true, lost: true }, undefined, 1],
  ['all answers are lost', { carriedOut: true, lost: true }, 500, 2],
  ['its answer tells nothing, and to read the company is refused', { lacks: 'id' }, 403, 1],
])('an offer is taken once, though %s', async (_, failure, status, presses) => {
  await openCompanyOf('camille');
  await app.sandbox.fail({ method: 'PATCH', path: '*/offers', ...failure, once: true });
  const company = '/corporate/corporates/corporate-camille';
  if (status) await app.sandbox.fail({ method: 'GET', path: company, status, once: true });
  // She has had the same one before.
  const order = () => app.run(updateCorporateOffer('offer-basic'));
  if (presses === 2) expect(await order()).toBeInstanceOf(Error);
  expect(await order()).toBeUndefined();
  // One subscription from before and one from this order make 2; an offer ordered twice would make
  // 3.
  expect(selectCorporate(app.getState())?.subscriptions).toHaveLength(2);
  expect((await app.run<Corporate>(fetchUserCorporate())).subscriptions).toHaveLength(2);
});

test('an offer that was taken counts, though its details can’t be read: nobody takes it once more', async () => {
  await openCompanyOf('jade');
  // Loaded before the failure is set up, so that the store already knows the offers when the
  // details of the taken one can't be read.
  await app.run(loadBillingOffers());
  await app.sandbox.fail({ method: 'GET', path: '*/offers', status: 500 });
  await app.run(updateCorporateOffer('offer-basic'));
  expect(selectCorporateOffer(app.getState())?.offerType).toBe('BASIC_CARD');
});

test('a company without any subscription may choose again after a failed choice', async () => {
  // Set before the company is opened, as that already reads it. Without `once` it holds for later
  // reads too, so the saga never gets a list of subscriptions to compare.
  await app.sandbox.fail({ method: 'GET', path: '/corporate/corporates/*', lacks: 'subscriptions' });
  await openCompanyOf('camille');
  // Without `carriedOut` the server doesn't take the offer, and `once` lets the second press
  // through.
  await app.sandbox.fail({ method: 'PATCH', path: '*/offers', lost: true, once: true });
  expect(await app.run(updateCorporateOffer('offer-extended'))).toBeInstanceOf(Error);
  expect(await app.run(updateCorporateOffer('offer-extended'))).toBeUndefined();
});

test('a service that comes under another name is known all the same', async () => {
  await openCompanyOf('camille');
  // The second id differs from the one in `EnumOfferServiceId` only in its capitals, and has to
  // come out in the constant's spelling.
  const services = [{ id: 'financing' }, { id: 'otherServicesOmbrel' }];
  // Replaces the answer to a single GET, so the company has to be loaded before this line or it
  // would use up the answer.
  jest.spyOn(ApiClient, 'get').mockResolvedValueOnce({ data: { services } });
  await app.run(fetchCorporateOffer());
  const ids = selectSelectedOfferServices(app.getState()).map(({ id }) => id);
  expect(ids).toEqual(['financing', 'otherServicesOMBREL']);
});

test('the cheque form depends on how far the service is', async () => {
  await openCompanyOf('camille');
  expect(await app.run(updateCorporateChecksWallet('PENDING'))).toMatchObject({
    checksWallet: { status: 'PENDING' },
  });
  const asked: string[] = [];
  for (const status of ['PENDING', 'VALIDATED']) {
    // The company isn't read again after this change, so the action for the form has to find out
    // the new status by itself.
    await app.sandbox.act('set-cheque-wallet', { corporateId: 'corporate-camille', status });
    const { uri } = await app.run<{ uri: string }>(fetchCorporateChecksFormUrl());
    // The greedy pattern cuts everything up to the last slash and leaves the form's name:
    // 'forms/D%C3%A9p%C3%B4t' gives 'Dépôt'.
    asked.push(decodeURIComponent(uri).replace(/.*\//, ''));
  }
  expect(asked).toEqual(['Ouverture du service de chèques', 'Dépôt de chèque']);
});

test('places are looked up without the token, and a failure gives null', async () => {
  await app.signIn('camille@mail.example');
  // The beginning of a name in lower case is enough, and a city with two postcodes comes once for
  // each.
  expect(await app.run(fetchCities({ cityName: 'saint-ex' }))).toEqual([
    { cityName: 'Saint-Exemple', zipCode: '38998' },
    { cityName: 'Saint-Exemple', zipCode: '38999' },
    { cityName: 'Saint-Exemple-sur-Mer', zipCode: '13999' },
  ]);
  // A place may have no postcode; `toContainEqual` would also accept one that is undefined.
  expect(await app.run(fetchCities({ cityName: 'bourg-l' }))).toContainEqual({ cityName: 'Bourg-l’Ancien' });
  // The postcode counts when both are given.
  expect(await app.run(fetchCities({ cityName: 'bourg', zipCode: '13999' }))).toHaveLength(1);
  expect(await app.run(fetchCountries())).toContainEqual({ code: 'FRA', name: 'France' });
  await app.sandbox.fail({ path: '/communes/*', lost: true });
  expect(await app.run(fetchCities({ zipCode: '13999' }))).toBeNull();
  // These lookups fail quietly, so null is the only sign that the caller gets.
  expect(banner()).toBeNull();
});

describe('ordering a card', () => {
  // The order actions carry no payload: the address and the PIN must be in the store before one
  // runs, besides the company and its accounts.
  const prepare = async (name: string) => {
    await openCompanyOf(name);
    await app.run(fetchAccounts());
    app.store.dispatch(setDeliveryAddress(ADDRESS));
    app.store.dispatch(setCardPin('2580'));
  };

  test('opens the account with it, and forgets the PIN', async () => {
    await prepare('jade');
    await app.run(updateCorporateOffer('offer-basic'));
    const { accounts } = await app.run<CardOrderOutcome>(createZeltoAccount());
    expect(accounts).toEqual([expect.objectContaining({ source: 'internal' })]);
    // The PIN goes as soon as the order has succeeded. After a failed one it stays for the next
    // try, as the table below checks.
    expect(selectPinCode(app.getState())).toBeNull();
    expect(selectCorporate(app.getState())?.deliveryAddress).toEqual(ADDRESS);
  });

  test('for an account that is open saves the account with the new PIN', async () => {
    await prepare('camille');
    expect((await app.run<CardOrderOutcome>(requestNewCard())).accounts).toHaveLength(4);
    expect(selectPinCode(app.getState())).toBeNull();
  });

  test('for a missing account sends nothing', async () => {
    await prepare('nora');
    await expect(app.run(requestNewCard())).rejects.toThrow('errors.front.missing_zelto_account');
    // Preparing sends no PATCH, so a single one in the list would come from the order.
    expect((await app.sandbox.requests()).some(({ method }) => method === 'PATCH')).toBe(false);
  });

  // `method` tells the two orders apart: a first card opens an account by POST, another one
  // changes an account by PATCH. It serves both to set the failure and to count the orders sent.
  const FIRST = { name: 'jade', order: createZeltoAccount, method: 'POST' };
  const ANOTHER = { name: 'camille', order: requestNewCard, method: 'PATCH' };
  const REFUSED = { status: 400 };
  const LOST = { carriedOut: true, lost: true };
  const WORDLESS = { lacks: '' };

  // The fourth column, `canLook`, tells whether the accounts can be read after the order. Take a
  // first card with all answers lost: the POST is carried out, but neither its answer nor the list
  // arrives, so press one rejects. Press two finds the earlier order and sends nothing, which
  // makes 2 presses, 1 order and the first address, Quimper. After a refusal nothing was ordered,
  // so press two sends a second order, with Brest.
  test.each([
    ['a first card, refused', FIRST, REFUSED, true, { presses: 2, orders: 2, city: 'Brest' }],
    ['a first card, its answer lost', FIRST, LOST, true, { presses: 1, orders: 1, city: 'Quimper' }],
    ['a first card, all answers lost', FIRST, LOST, false, { presses: 2, orders: 1, city: 'Quimper' }],
    ['a first card, the list refused', FIRST, {}, false, { presses: 2, orders: 1, city: 'Quimper' }],
    ['another card, refused', ANOTHER, REFUSED, true, { presses: 2, orders: 2, city: 'Brest' }],
    ['another card, its answer lost', ANOTHER, LOST, true, { presses: 1, orders: 1, city: 'Quimper' }],
    ['another card, all answers lost', ANOTHER, LOST, false, { presses: 2, orders: 1, city: 'Quimper' }],
    [
      'a first card, answered with nothing',
      FIRST,
      WORDLESS,
      true,
      { presses: 1, orders: 1, city: 'Quimper' },
    ],
    ['another card, the same', ANOTHER, WORDLESS, true, { presses: 1, orders: 1, city: 'Quimper' }],
  ])('%s', async (_case, { name, order, method }, failure, canLook, { presses, orders, city }) => {
    // Comes before `prepare`, so that the accounts loaded there already show this status.
    await app.sandbox.act('set-card', { id: 'card-account-10000001-4021', status: 'CAN' });
    await prepare(name);
    // Compares by identity: only the rows that use this very object get the same poor answer when
    // the company is saved.
    if (failure === WORDLESS) await app.sandbox.fail({ method: 'PATCH', path: '/corporate/*', ...failure });
    await app.sandbox.fail({ method, path: '/bank/accounts*', ...failure, once: true });
    // Set only now, since `prepare` reads the accounts itself. It has no `once` and so lasts until
    // `stopFailing`.
    if (!canLook) await app.sandbox.fail({ method: 'GET', path: '/bank/accounts', status: 403 });
    if (presses === 2) {
      await expect(app.run(order())).rejects.toThrow();
      expect(selectPinCode(app.getState())).toBe('2580');
      // When another card fails, a banner appears; a first card only rejects and leaves the banner
      // empty.
      expect(Boolean(banner())).toBe(name === 'camille');
      await app.sandbox.stopFailing();
      // The user changes address and PIN between the presses. If the first order was carried out,
      // the change comes too late and the store must return to Quimper.
      app.store.dispatch(setDeliveryAddress({ ...ADDRESS, city: 'Brest' }));
      app.store.dispatch(setCardPin('8025'));
    }
    const { isEarlierOrder } = await app.run<CardOrderOutcome>(order());
    // 2 presses with 1 order give true, as the last press only found the earlier order; 2 with 2
    // and 1 with 1 give false.
    expect(isEarlierOrder).toBe(presses > orders);
    expect(selectPinCode(app.getState())).toBeNull();
    expect(selectDeliveryAddress(app.getState())?.city).toBe(city);
    expect(selectCorporate(app.getState())?.deliveryAddress?.city).toBe(city);
    const sent = (await app.sandbox.requests()).filter(
      (request) => request.method === method && request.path.startsWith('/bank/accounts'),
    );
    expect(sent).toHaveLength(orders);

    // `depth: null` prints nested objects in full. By default the deeper ones shrink to
    // '[Object]', and a PIN inside them would go unnoticed.
    const reports = inspect(jest.mocked(console.error).mock.calls, { depth: null });
    // Makes sure that something was reported at all, or the next check would pass on an empty
    // list.
    expect(reports).toContain('/bank/accounts');
    expect(reports).not.toMatch(/2580|8025/);
  });
});
