/*
 * Plays the choice of an offer through the real navigators and store, against a sandbox that can
 * be told to fail. The first test covers loading and the offers shown, the second the ways out of
 * the page and the order itself. Both start from `openOffers`, which leaves the offers as the only
 * screen on the main stack.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { loadBillingOffers, selectBillingOffers, setBillingOffers } from '@/business/corporate/billingSlice';
import { fetchUserCorporate } from '@/business/corporate/corporateActions';
import { selectSelectedOfferType } from '@/business/corporate/corporateSelectors';
import type { BillingOffer } from '@/business/corporate/corporateTypes';
import { resetMainStack } from '@/core/navigation/navigationHelpers';
import { navigationRef } from '@/core/navigation/navigationRef';
import { openScreens, showNavigators } from '@/testing/showNavigators';
import { shareApplication } from '@/testing/startApplication';

const app = shareApplication('nora@mail.example');
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

/** As after the choice of a company, when nothing lies beneath. */
async function openOffers() {
  // The company is fetched before anything is drawn, so the screens find it in the store.
  await app.run(fetchUserCorporate());
  showNavigators(app.store);
  await act(async () => resetMainStack([{ name: 'KYC_SELECT_OFFER' }]));
}

test('offers that can’t be loaded are asked for again, and one without a price is left out', async () => {
  // Loaded first only to get hold of real offers. They are then altered, taken out of the store
  // and put back later by hand.
  await app.run(loadBillingOffers());
  const offers = selectBillingOffers(app.getState()).map((offer) =>
    offer.offerType === 'BASIC_CARD' ? { ...offer, planFee: { monthly: {} } } : offer,
  ) as BillingOffer[];
  // With offers still in the store, `useBankOffers` would show them at once, and the failure would
  // not be seen.
  app.store.dispatch(setBillingOffers([]));
  await app.sandbox.fail({ path: '/billing/offers', status: 500 });
  await openOffers();
  await screen.findByText('Réessayer');

  // Filling the store is enough, with no second request: the page reads its offers from there. The
  // one stripped of its monthly price gets no tab, which leaves the extended offer at 24.9€ in
  // front.
  act(() => void app.store.dispatch(setBillingOffers(offers)));
  expect(screen.getAllByRole('tab')).toHaveLength(1);
  await screen.findByText('24.9€');
  press('Choisir cette offre');
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ offerId: 'offer-extended' });
});

test('the tabs take the place of the offers, by the cross as well as by the confirmation', async () => {
  await openOffers();
  press('Fermer');
  expect(openScreens()).toMatch(/^APP\(TABBAR/);

  // The cross has put the tabs in place of the offers, so the stack is set up again.
  await act(async () => resetMainStack([{ name: 'KYC_SELECT_OFFER' }]));
  await screen.findByText('9.9€');
  press('Choisir cette offre');
  fireEvent.press(await screen.findByRole('checkbox'));
  await app.sandbox.fail({ method: 'PATCH', path: '*/offers', status: 500, delay: 300, once: true });
  press('Confirmer');
  act(() => navigationRef.goBack());
  await waitFor(() => expect(screen.getByRole('button', { name: 'Confirmer' })).toBeEnabled());
  expect(openScreens()).toMatch(/ MODAL_CONFIRM_OFFER$/);

  // The failure was set for one request only, so this second try goes through. The first was held
  // back for 300 ms to let `goBack` fall in the middle of it, and the modal had to outlast both.
  press('Confirmer');
  await waitFor(() => expect(openScreens()).toMatch(/^APP\(TABBAR\(.*\) MODAL_KYC/));
  expect(selectSelectedOfferType(app.getState())).toBe('BASIC_CARD');
  // All that is missing to the account is its card.
  fireEvent.press(await screen.findByRole('button', { name: 'Continuer' }));
  await screen.findByText('Où envoyer votre carte ?');
});
