/*
 * Checks the company's reducer and selectors together, and the helpers for replies and legal forms
 * on their own, with no store or React. State tests run actions through the real reducer and read
 * the outcome with a selector, so they hold whatever the state looks like inside.
 */
import {
  selectCorporateActiveSubscription,
  selectCorporateOffer,
  selectSelectedOfferPackagesIds,
  selectSelectedOfferServices,
} from '@/business/corporate/corporateSelectors';
import {
  corporateReducer,
  setCorporate,
  setFetchingCorporate,
  setSelectedOffer,
} from '@/business/corporate/corporateSlice';
import type { Corporate, CorporateOffer } from '@/business/corporate/corporateTypes';
import { hydrateCorporate } from '@/business/corporate/hydrateCorporate';
import { GetLegalFormCode, isEIEIRL, isEURLSASU } from '@/business/corporate/legalForms';

type Action = Parameters<typeof corporateReducer>[1];

/**
 * The undefined state makes the reducer begin with its initial one, so `reduce()` without actions
 * gives just that. The result is wrapped in `corporate`, as the selectors expect.
 */
const reduce = (...actions: Action[]) => ({
  corporate: actions.reduce(corporateReducer, corporateReducer(undefined, { type: '' })),
});

/**
 * The cast stands in for the members left out, such as `id` and `planFee`, which these tests don't
 * read.
 */
const OFFER = {
  offerType: 'BASIC_CARD',
  services: [{ id: 'check' }],
  offerPackages: [{ serviceId: 'basicCard' }, { serviceId: 'urssaf' }],
} as CorporateOffer;

test('what the register says of a company counts more than what stands beside it', () => {
  // `name` and `siren` come twice: "Other" and "2" must both lose to what `information` holds.
  const reply = { id: '1', name: 'Other', siren: '2', information: { name: '', siren: '123456789' } };
  expect(hydrateCorporate(reply)).toMatchObject({ id: '1', name: '', siren: '123456789' });
  // A company whose register entry is null, as without one.
  expect(hydrateCorporate({ id: '1', information: null })).toEqual(hydrateCorporate({ id: '1' }));
  // The smallest reply still gets every text, the address and both flags, so readers of these need
  // no check for undefined.
  expect(hydrateCorporate({ id: '1' })).toEqual({
    id: '1',
    name: '',
    siren: '',
    legalFormCode: '',
    legalFormLabel: '',
    activityCode: '',
    activityLabel: '',
    activityStartDate: '',
    address: { street: '', zipCode: '', city: '', country: '' },
    isMicroEntreprise: false,
    isPhysicalPerson: false,
  });
});

test('a picked offer covers the subscribed one, member by member', () => {
  // The second payload has only a type, so services and packages must survive from the first.
  const state = reduce(setSelectedOffer(OFFER), setSelectedOffer({ offerType: 'EXTENDED_CARD' }));
  expect(selectCorporateOffer(state)).toEqual({ ...OFFER, offerType: 'EXTENDED_CARD' });
});

test('lists stay the same while nothing in them changes', () => {
  // Without an offer the lists are fallbacks, with one they come from the state; both ways must be
  // stable.
  for (const actions of [[], [setSelectedOffer(OFFER)]]) {
    const before = reduce(...actions);
    // Changes an unrelated flag, which makes a new state object. `toBe` then asks for the very
    // same list, where `toEqual` would let a copy pass.
    const after = { corporate: corporateReducer(before.corporate, setFetchingCorporate(true)) };
    expect(selectSelectedOfferServices(after)).toBe(selectSelectedOfferServices(before));
    expect(selectSelectedOfferPackagesIds(after)).toBe(selectSelectedOfferPackagesIds(before));
  }
  expect(selectSelectedOfferPackagesIds(reduce(setSelectedOffer(OFFER)))).toEqual(['basicCard', 'urssaf']);
});

// The number is the index of the expected date. In the time zone row, 01:00+02:00 is 23:00 UTC of
// the day before, so 00:30Z is later although its text sorts first.
test.each([
  ['the latest', ['2023-01-01', '2024-01-01'], 1],
  ['the latest, wherever it stands', ['2024-01-01', '2023-01-01'], 0],
  ['the second of two that began together', ['2024-01-01', '2024-01-01'], 1],
  ['the latest moment, whatever its time zone', ['2024-01-01T01:00+02:00', '2024-01-01T00:30Z'], 1],
  ['none', [], undefined],
])('the active subscription is %s', (_case, dates, expected) => {
  const subscriptions = dates.map((startedAt, index) => ({ offerId: String(index), startedAt }));
  const state = reduce(setCorporate({ corporate: { subscriptions } as Corporate }));
  // The index serves as `offerId`. Index 0 becomes "0", while undefined passes through `?.` for
  // the empty list.
  expect(selectCorporateActiveSubscription(state)?.offerId).toBe(expected?.toString());
});

test.each([
  ['1000', true, false],
  ['5498', false, true],
  ['5710', false, false],
  ['', undefined, undefined],
])('the legal form %s is told apart', (legalFormCode, isSoleTrader, isSinglePartner) => {
  const corporate = { legalFormCode } as Corporate;
  // `toEqual` tells undefined from false here, so the last row fails if a helper answers false.
  expect([isEIEIRL(corporate), isEURLSASU(corporate)]).toEqual([isSoleTrader, isSinglePartner]);
});

test('the code of a legal form is known unless it is "other"', () => {
  expect([GetLegalFormCode('EURL_SARL'), GetLegalFormCode('OTHER')]).toEqual(['5499', undefined]);
});
