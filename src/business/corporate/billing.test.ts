/*
 * Checks the catalogue of offers, the mandate's details and the ordering of a direct debit against
 * a sandbox back end. One application serves the whole run, so the store and the back end carry
 * over from test to test: the first test needs a catalogue that isn't loaded yet, and the last
 * compares with the payment methods known when it begins.
 */
import { loadBillingOffers, selectBankOffers, selectBillingOffers } from '@/business/corporate/billingSlice';
import {
  createCorporatePaymentServiceProvider,
  fetchCorporatePaymentServiceCustomer,
  fetchCorporateUserSepaDetails,
} from '@/business/corporate/corporateActions';
import {
  selectCorporatePaymentMethodIds,
  selectCorporateUserSepaDetails,
} from '@/business/corporate/corporateSelectors';
import { selectAlert } from '@/core/alerts/alertSlice';
import { type Application, startApplication } from '@/testing/startApplication';

let app: Application;
beforeAll(async () => {
  app = await startApplication();
  await app.signIn('ines@mail.example');
});
afterAll(() => app.stop());
beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

test('a failed load of the catalogue resolves and leaves the earlier one in place', async () => {
  expect(selectBankOffers(app.getState())).toEqual([]);
  await app.run(loadBillingOffers());
  const offers = selectBillingOffers(app.getState());
  expect(offers.map(({ offerType }) => offerType)).toEqual([
    'BASIC_CARD',
    'EXTENDED_CARD',
    'MANAGEMENT_TOOLS',
    'STRICTLY_MANAGEMENT_TOOLS',
  ]);
  // The price with VAT is 14.9 × 1.2 as floating-point arithmetic gives it, unrounded, hence the
  // last digits.
  expect(offers[3]).toMatchObject({
    title: 'Gestion seule',
    planFee: { monthly: { withoutVAT: 14.9, withVAT: 17.880000000000003 } },
  });
  expect(selectBankOffers(app.getState())).toEqual(offers.slice(0, 2));

  await app.sandbox.fail({ path: '/billing/offers', status: 500, once: true });
  await app.run(loadBillingOffers());
  // `toBe` asks for the same array, so the failed load must not even replace it with an equal one.
  expect(selectBillingOffers(app.getState())).toBe(offers);
});

test('the details of the mandate are read', async () => {
  await app.run(fetchCorporateUserSepaDetails());
  expect(selectCorporateUserSepaDetails(app.getState())).toMatchObject({
    name: 'Inès Etienne',
    amount: 14.9,
  });
});

const REFUSED = { status: 400 };
const LOST = { carriedOut: true, lost: true };

// `canLook` tells whether the look for a new payment method can succeed after the failed order,
// and `presses` how many orders it takes. After a refusal there is nothing to find, so a second
// order is needed. After a lost answer the look finds what was created, and one is enough. If the
// look fails too, the second order must end with that same single addition.
test.each([
  ['a refusal', REFUSED, true, 2],
  ['a lost answer', LOST, true, 1],
  ['an empty answer', { lacks: '' }, true, 1],
  ['an answer that doesn’t name it', { lacks: 'paymentMethodId' }, true, 1],
  ['lost answers to the look as well', LOST, false, 2],
])('after %s there is one new direct debit', async (_case, failure, canLook, presses) => {
  // The one before proves nothing.
  const known = await app.run<string[]>(fetchCorporatePaymentServiceCustomer());
  await app.sandbox.fail({ method: 'POST', path: '/billing/*', ...failure, once: true });
  if (!canLook) await app.sandbox.fail({ path: '/billing/*/customer', status: 500, once: true });
  if (presses === 2) {
    // The failed order resolves with an error instead of rejecting, and leaves the known ids as
    // they were.
    expect(await app.run(createCorporatePaymentServiceProvider())).toBeInstanceOf(Error);
    expect(selectCorporatePaymentMethodIds(app.getState())).toEqual(known);
    expect(selectAlert(app.getState()).title).not.toBeNull();
  }
  const created = await app.run<{ paymentMethodId: string }>(createCorporatePaymentServiceProvider());
  const all = [...known, created.paymentMethodId];
  expect(selectCorporatePaymentMethodIds(app.getState())).toEqual(all);
  // Asks the back end again, so a second direct debit that the store doesn't know of would show up
  // here.
  expect(await app.run(fetchCorporatePaymentServiceCustomer())).toEqual(all);
});
