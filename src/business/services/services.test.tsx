/*
 * Tests the list of services through the real navigators and store, then two ways out of the
 * application: the lender's page and the form for a new company. openList puts an offer in the
 * store and opens the list, and headings and litChip read from the screen what the user would see.
 * Calls that would leave the application are replaced by spies, so the tests check the address or
 * the decision and open nothing.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking, Platform } from 'react-native';
import { selectCorporateOfferFetchError } from '@/business/corporate/corporateSelectors';
import { setCorporateOfferFetchError, setSelectedOffer } from '@/business/corporate/corporateSlice';
import type { OfferService } from '@/business/corporate/corporateTypes';
import { setAuthenticatedUser } from '@/business/user/userSlice';
import type { AuthenticatedUser } from '@/business/user/userTypes';
import * as truncateModule from '@/core/format/truncate';
import { navigationRef } from '@/core/navigation/navigationRef';
import { openScreens, showNavigators } from '@/testing/showNavigators';
import { handleMansaYounitedBrokenLink } from './handleMansaYounitedBrokenLink';

/**
 * Only these three fields are filled in; the cast hides that the others are undefined.
 */
const service = (id: string, category: string, type = 'SERVICE') => ({ id, category, type }) as OfferService;
const TERMINAL = service('paymentTerminal', 'FINANCING_PAYMENT');
const CREDIT = service('credit', 'FINANCING_PAYMENT');
const ACCOUNTING = service('accounting', 'ADMINISTRATIVE_ACCOUNTING');
const HEALTH = service('healthcare', 'INSURRANCE_ASSISTANCE');

/**
 * The navigators are shown first, because navigationRef can only navigate once they are mounted.
 * The store is returned for tests that go on to change it.
 */
function openList(services: OfferService[], offerType = 'BASIC_CARD') {
  const store = showNavigators();
  act(() => {
    store.dispatch(setSelectedOffer({ services, offerType } as Parameters<typeof setSelectedOffer>[0]));
    navigationRef.navigate('SERVICES_ROOT', { screen: 'SERVICES_MAIN' });
  });
  return store;
}
const headings = () => screen.getAllByRole('heading').map((heading) => heading.children.join(''));
/**
 * getByRole throws when no tab or more than one is selected, so each use also checks that exactly
 * one chip is lit.
 */
const litChip = () => screen.getByRole('tab', { selected: true });

// In the first case the offer names the insurance first, yet its section comes last: the order of
// the sections isn't that of the offer. In the other two the first service is left out, and its
// section with it.
test.each<[string, OfferService[], string[]]>([
  ['in their order', [HEALTH, TERMINAL], ['FINANCEMENT ET PAIEMENT', 'ASSURANCES']],
  ['of a category that is shown nowhere', [service('credit', 'BANK_CARD'), HEALTH], ['ASSURANCES']],
  ['of another type', [service('factoring', 'FINANCING_PAYMENT', 'BANKING'), HEALTH], ['ASSURANCES']],
])('services %s', (_case, services, sections) => {
  openList(services);
  expect(headings()).toEqual(['Services', ...sections]);
});

// The missing text shows as its own key in capitals, which is how the test finds the card.
test('a service that the application does not know has a card that leads nowhere', () => {
  openList([service('parcels', 'DIGITAL_PRESENCE')]);
  const before = openScreens();
  fireEvent.press(screen.getByText('SCREENS.SERVICES.PARCELS.TITLE'));
  expect(openScreens()).toBe(before);
});

// The first row alone gives the special title. The second changes only the number of services and
// the third only the type of offer, so both conditions are needed.
test.each([
  [[TERMINAL], 'STRICTLY_MANAGEMENT_TOOLS', 'Service(s)'],
  [[TERMINAL, HEALTH], 'STRICTLY_MANAGEMENT_TOOLS', 'Services'],
  [[TERMINAL], 'BASIC_CARD', 'Services'],
])('the title for %j with %s', (services, offerType, title) => {
  openList(services, offerType);
  expect(headings()[0]).toBe(title);
});

test('the chips follow the finger, and a chip that was pressed stays lit on the way', () => {
  openList([TERMINAL, CREDIT, ACCOUNTING, HEALTH]);
  const layout = (height: number) => ({ nativeEvent: { layout: { x: 0, y: 0, width: 375, height } } });
  for (const name of ['FINANCEMENT ET PAIEMENT', 'ADMINISTRATIF ET COMPTABILITÉ', 'ASSURANCES']) {
    fireEvent(screen.getByRole('heading', { name }), 'layout', layout(20));
  }
  // The heights give the starts of the sections: 20 + 90 + 100 = 210 for the second, and 210 + 20
  // + 90 = 320 for the third. The insurance card comes last, so no start depends on its height.
  for (const card of ['TERMINAL DE PAIEMENT', 'PRÊT PROFESSIONNEL', 'COMPTABLE EN LIGNE']) {
    fireEvent(screen.getByText(card), 'layout', layout(90));
  }
  // Laid out anew: it counts once.
  fireEvent(screen.getByText('PRÊT PROFESSIONNEL'), 'layout', layout(100));
  // The sections begin at 0, 210 and 320.
  const list = screen.getByTestId('services');
  const scroll = (y: number) => fireEvent.scroll(list, { nativeEvent: { contentOffset: { x: 0, y } } });

  // Counts the drawing of cards through a function they call, starting after the first layout. The
  // check at the end has meaning only while the cards call truncate through this module.
  const drawCard = jest.spyOn(truncateModule, 'truncate').mockClear();
  // No finger has dragged the list yet, so reaching the second section changes no chip.
  scroll(210);
  expect(litChip()).toHaveTextContent('Financement et paiement');
  fireEvent(list, 'scrollBeginDrag');
  // 105 is half of 210: there the first chip is still lit, and one unit further the second takes
  // over.
  scroll(105);
  expect(litChip()).toHaveTextContent('Financement et paiement');
  scroll(106);
  expect(litChip()).toHaveTextContent('Administratif et comptabilité');

  // At 210 the list passes the second section on its way to the third, but the pressed chip stays
  // lit. Only the next drag lets the position decide again.
  fireEvent.press(screen.getByRole('tab', { name: 'Assurances' }));
  scroll(210);
  expect(litChip()).toHaveTextContent('Assurances');
  fireEvent(list, 'scrollBeginDrag');
  scroll(0);
  expect(litChip()).toHaveTextContent('Financement et paiement');
  expect(drawCard).not.toHaveBeenCalled();
});

// The final check looks for a message other than 'no answer', which proves that the button started
// a new load and didn't merely leave the old error in place.
test('a failed load takes the place of the list, and its button loads again', () => {
  const store = openList([TERMINAL]);
  act(() => void store.dispatch(setCorporateOfferFetchError('no answer')));
  expect(headings()).toEqual(['Oups, il y a comme un couac\u00a0! ']);
  fireEvent.press(screen.getByRole('button', { name: 'Réessayer' }));
  // Without a company there is no offer: the new load says so itself.
  expect(selectCorporateOfferFetchError(store.getState())).toMatch(/^La récupération/);
});

const CREDIT_SITE = 'http://www.younited.example/demande';
// On iOS the navigation type decides, and only a click is refused; on Android there is none and
// the address suffices. The last row shows that the address counts even inside the query of
// another one, and the row before it that https may load.
test.each([
  ['android', CREDIT_SITE, undefined, false],
  ['ios', CREDIT_SITE, 'click', false],
  ['ios', CREDIT_SITE, 'other', true],
  ['android', CREDIT_SITE.replace('http:', 'https:'), undefined, true],
  ['android', `https://mansa.example/?next=${CREDIT_SITE}`, undefined, false],
] as const)('on %s the lender’s page may load %s (%s): %s', async (os, url, navigationType, mayLoad) => {
  jest.replaceProperty(Platform, 'OS', os);
  const canOpenURL = jest.spyOn(Linking, 'canOpenURL').mockClear();
  canOpenURL.mockRejectedValue(new Error('no such scheme'));
  expect(handleMansaYounitedBrokenLink({ url, navigationType })).toBe(mayLoad);
  // A refused page is instead offered to the system, which is asked once whether it can open the
  // link.
  expect(canOpenURL).toHaveBeenCalledTimes(mayLoad ? 0 : 1);
});

// Left as they are, & and # would cut the parameter short and + could be read as a space. The @
// stays, although encodeURIComponent on its own would turn it into %40.
test.each([
  ['zoe.martin@mail.example', 'zoe.martin@mail.example'],
  ['zoe+pro&co#1%@mail.example', 'zoe%2Bpro%26co%231%25@mail.example'],
])('the form for a new company gets %s as %s', (email, parameter) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const store = showNavigators();
  act(() => {
    store.dispatch(setAuthenticatedUser({ user: { email } as AuthenticatedUser }));
    navigationRef.navigate('MODAL_LEGAL_PLACE');
  });
  fireEvent.press(screen.getByRole('button', { name: 'Créer ma micro-entreprise' }));
  expect(openURL).toHaveBeenLastCalledWith(
    `https://www.legalplace.example/creation-micro-entreprise?user=${parameter}`,
  );
});
