/*
 * Runs the hook that builds the slider's cards against a store with the application's root reducer
 * and compares the ids, balances and names it returns. For each run getCards makes a fresh store
 * and dispatches the offer, the accounts and, where given, the steps before it renders, so no case
 * sees the state of another. The table covers which cards appear and in what order, the two tests
 * after it the texts on them.
 */
import { configureStore } from '@reduxjs/toolkit';
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { rootReducer } from '@/app/rootReducer';
import { setAccounts } from '@/business/bank/accounts/accountsSlice';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import type { EnumOfferType } from '@/business/corporate/corporateConstants';
import { setCorporateLifecycle, setSelectedOffer } from '@/business/corporate/corporateSlice';
import type { CorporateLifecycle } from '@/business/corporate/corporateTypes';
import { useComputeSliderItems } from './useComputeSliderItems';

const account = (id: string, source: BankAccount['source'], fields: Partial<BankAccount> = {}) =>
  ({ id, source, name: id, createdAt: '2026-01-01', ...fields }) as BankAccount;

const OWN = account('own', 'internal', { balance: 1234.5 });
const BANK = account('bank', 'external', { balance: -12 });

function getCards(offerType: EnumOfferType, steps: object | null, accounts: BankAccount[]) {
  const store = configureStore({ reducer: rootReducer });
  store.dispatch(setSelectedOffer({ offerType }));
  store.dispatch(setAccounts(accounts));
  if (steps) {
    // The steps of a case override these defaults, so {} means that all three are done, while null
    // leaves the lifecycle as the reducer starts it.
    const KYCStepStatus = { company: 'done', identity: 'done', card: 'done', ...steps };
    store.dispatch(setCorporateLifecycle({ KYCStepStatus } as CorporateLifecycle));
  }
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  return renderHook(useComputeSliderItems, { wrapper }).result.current;
}

/**
 * The opening and the invitation share one id, so only their place tells them apart in the table:
 * the opening stands before 'bank', the invitation after it.
 */
const [OPENING_OR_INVITATION, ADD] = ['noZeltoAccount', 'addAggregatedAccount'];

test.each<[EnumOfferType, object | null, string[]]>([
  ['BASIC_CARD', null, [OPENING_OR_INVITATION, 'bank', ADD]],
  ['BASIC_CARD', { identity: 'under_review' }, [OPENING_OR_INVITATION, 'bank', ADD]],
  ['EXTENDED_CARD', {}, ['own', 'bank', ADD]],
  ['EXTENDED_CARD', { activity: 'todo' }, ['own', 'bank', ADD]],
  ['BASIC_CARD', { identity: 'refused' }, ['bank', ADD]],
  ['BASIC_CARD', { activity: 'refused', card: 'todo' }, ['bank', ADD]],
  ['MANAGEMENT_TOOLS', { company: 'todo' }, ['bank', OPENING_OR_INVITATION, ADD]],
  ['MANAGEMENT_TOOLS', { company: 'refused' }, ['bank', ADD]],
  ['STRICTLY_MANAGEMENT_TOOLS', { company: 'todo' }, ['bank', ADD]],
])('%s with the steps %j', (offerType, steps, ids) => {
  // BANK goes in before OWN, yet 'own' is expected first: the order of the cards doesn't follow
  // the order in which the accounts are passed.
  expect(getCards(offerType, steps, [BANK, OWN]).map(({ accountId }) => accountId)).toEqual(ids);
});

test('balances', () => {
  const blocked = { isUnderInvest: true, blockedStatus: { cardPayment: true, outboundPayment: true } };
  const balancesOf = (...accounts: BankAccount[]) =>
    getCards('BASIC_CARD', {}, accounts).map(({ balance }) => balance);
  expect(balancesOf(OWN, BANK)).toEqual(['1 234,50€', '-12,00€', undefined]);
  expect(balancesOf({ ...OWN, balance: 0 }, { ...BANK, balance: undefined })).toEqual([
    '--,--€',
    '--,--€',
    undefined,
  ]);
  // Both accounts carry the same blocked fields, but only the own one has its balance masked.
  expect(balancesOf({ ...OWN, ...blocked }, { ...BANK, ...blocked })).toEqual([
    '***** €',
    '-12,00€',
    undefined,
  ]);
});

test('cards without a text have a name', () => {
  const cards = getCards('BASIC_CARD', {}, [{ ...OWN, status: 'ZELTO_ERROR' }, BANK]);
  expect(cards.map(({ name }) => name)).toEqual(['own', undefined, 'Ajouter un compte externe']);
});
