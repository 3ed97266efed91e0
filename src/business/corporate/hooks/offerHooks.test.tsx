/*
 * Renders the offer hooks by themselves to check which rows and services they make of an offer.
 * `useOfferPackages` gets its offer as an argument and needs no store. The service hooks read the
 * subscribed offer through selectors, so they run inside a `Provider` whose store is filled before
 * the first render.
 */
import { configureStore } from '@reduxjs/toolkit';
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { EnumOfferServiceId } from '@/business/corporate/corporateConstants';
import { corporateReducer, setSelectedOffer } from '@/business/corporate/corporateSlice';
import type { OfferService } from '@/business/corporate/corporateTypes';
import { useOfferPackages } from '@/business/corporate/hooks/useOfferPackages';
import { useOfferServices } from '@/business/corporate/hooks/useOfferServices';
import { useAdditionalServices } from '@/business/services/hooks/useAdditionalServices';

// Rows follow the hook's own order, not that of the ids. "revenueGuarantee" adds its row only
// beside "extendedCard", one "managementPlatform" gives three rows, and "check" gives none.
test.each<[EnumOfferServiceId[], string[]]>([
  [
    ['revenueGuarantee', 'extendedCard'],
    ['card', 'increasedLimits', 'insuranceRevenueLost'],
  ],
  [['revenueGuarantee', 'basicCard'], ['card']],
  [['managementPlatform'], ['documentCreation', 'documentScan', 'accountingSupport']],
  [['check'], []],
])('the packages %j show as %j', (ids, keys) => {
  const offerPackages = ids.map((serviceId) => ({ serviceId }));
  const { result } = renderHook(() => useOfferPackages({ offerPackages }));
  expect(result.current.map(({ key }) => key)).toEqual(keys);
});

test('services asked for by id keep their places, empty ones included', () => {
  const store = configureStore({ reducer: { corporate: corporateReducer } });
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const fraud = { id: 'cardFraud', type: 'INSURANCE_GUARANTEE' } as OfferService;
  const phone = { id: 'phoneSupport', type: 'SUPPORT_ASSISTANCE' } as OfferService;
  const credit = { id: 'credit', type: 'SERVICE' } as OfferService;
  // Stored in another order than the one asked for below, with one service of each type.
  store.dispatch(setSelectedOffer({ services: [phone, fraud, credit] }));

  const byId = renderHook(() => useOfferServices(['check', 'cardFraud', 'phoneSupport']), { wrapper });
  // "check" is not in the offer; "phoneSupport" is, but its type is not among those of this hook.
  // Both leave an empty place.
  expect(byId.result.current.offerServices).toEqual([undefined, fraud, undefined]);
  const { offerServices } = byId.result.current;
  // Runs the callback again with a new array of the same ids, which must not produce a new list.
  byId.rerender({});
  expect(byId.result.current.offerServices).toBe(offerServices);
  expect(renderHook(() => useOfferServices(), { wrapper }).result.current.offerServices).toEqual([fraud]);
  expect(renderHook(() => useAdditionalServices(), { wrapper }).result.current).toEqual({
    additionalServices: [credit],
    isLoading: false,
    error: null,
  });
});
