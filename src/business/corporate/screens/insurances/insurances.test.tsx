/*
 * Runs the insurance pages in a started application against a sandbox server. Each case puts an
 * offer into the store, opens the list through the real navigators, and then looks at the visible
 * rows, the notice button and the requests that reached the sandbox. The last test goes on to a
 * detail page and checks what is handed to the system. The application is shared by all cases, so
 * the shown files and the request log are emptied between them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { setSelectedOffer } from '@/business/corporate/corporateSlice';
import type { CorporateOffer, OfferService } from '@/business/corporate/corporateTypes';
import { visibleInsuranceServices } from '@/business/corporate/visibleInsuranceServices';
import { navigationRef } from '@/core/navigation/navigationRef';
import { collectReports } from '@/testing/collectReports';
import { shownFiles } from '@/testing/deviceFiles';
import { showNavigators } from '@/testing/showNavigators';
import { type Application, startApplication } from '@/testing/startApplication';

// Jest lifts this call above the imports, so the factory has to `require` its module itself.
jest.mock('@/platform/files', () => require('@/testing/deviceFiles'));

let app: Application;
collectReports();
beforeAll(async () => {
  app = await startApplication();
});
afterAll(() => app.stop());
beforeEach(() => {
  // Emptied in place, because the replaced files module holds the same array.
  shownFiles.length = 0;
});

/**
 * In the order of `GUARANTEES`: the first four come with either card, the last three with the
 * extended one only.
 */
const ROWS = [
  'Assistance juridique et fiscale',
  'Utilisation frauduleuse de la carte',
  'Santé en voyage à l’étranger',
  'Autres garanties de voyage',
  'Indemnités d’hospitalisation',
  'Commande de matériel',
  'Garantie constructeur doublée',
];

type Service = Partial<OfferService>;
const insurance = (id: OfferService['id'], fields: Service = {}): Service => ({
  id,
  type: 'INSURANCE_GUARANTEE',
  ...fields,
});
const blackNotice = insurance('noticeBlackCard', { redirectionUrl: '/notices/noire.pdf' });
const whiteNotice = insurance('noticeWhiteCard', { redirectionUrl: '/notices/blanche.pdf' });
const legal: Service = { id: 'administrativeAssistance', type: 'SUPPORT_ASSISTANCE' };
/**
 * Both notices are in, so these cases also show that the black one is preferred.
 */
const all = [
  ...visibleInsuranceServices.slice(0, 6).map((id) => insurance(id)),
  whiteNotice,
  blackNotice,
  legal,
];

/** Addresses begin at the sandbox. */
function openInsurances(offerType: CorporateOffer['offerType'], services: Service[]) {
  // Paths become full sandbox addresses; a service without one keeps `undefined`.
  const withAddresses = services.map(({ redirectionUrl, ...service }) => ({
    ...service,
    redirectionUrl: redirectionUrl && app.sandbox.url + redirectionUrl,
  }));
  app.store.dispatch(setSelectedOffer({ offerType, services: withAddresses as OfferService[] }));
  showNavigators(app.store);
  act(() => navigationRef.navigate('INSURANCES_ROOT', { screen: 'INSURANCES_MAIN' }));
}

// Columns: name, offer type, services, expected rows, and the path of the notice that is fetched,
// or null for no request.
test.each<[string, CorporateOffer['offerType'], Service[], string[], string | null]>([
  ['the extended card', 'EXTENDED_CARD', all, ROWS, '/notices/noire.pdf'],
  ['the same with the basic card', 'BASIC_CARD', all, ROWS.slice(0, 4), '/notices/noire.pdf'],
  ['the white notice alone', 'BASIC_CARD', [whiteNotice], [], '/notices/blanche.pdf'],
  [
    'a black notice without an address',
    'EXTENDED_CARD',
    [whiteNotice, insurance('noticeBlackCard')],
    [],
    null,
  ],
  [
    'services of other kinds under the same names',
    'EXTENDED_CARD',
    [insurance('cardFraud', { type: 'SERVICE' }), { ...legal, type: 'INSURANCE_GUARANTEE' }],
    [],
    null,
  ],
])('%s', async (_case, offerType, services, rows, notice) => {
  // Clears what was requested before, so that the log below holds this case's requests alone.
  await app.sandbox.reset();
  openInsurances(offerType, services);
  expect(ROWS.filter((row) => screen.queryByText(row))).toEqual(rows);

  const button = screen.queryByRole('button', { name: 'Télécharger la notice' });
  // The button depends on a notice being there, not on its address: the black notice without one
  // still shows it.
  expect(button !== null).toBe(services.some(({ id }) => id?.startsWith('notice')));
  if (button) fireEvent.press(button);
  // Sent a token, the insurer would refuse.
  if (notice) await waitFor(() => expect(shownFiles).toHaveLength(1));
  const requests = await app.sandbox.requests();
  // The whole log is compared, so a null notice also proves that the press sent nothing.
  expect(requests.map(({ path }) => path)).toEqual(notice ? [notice] : []);
});

test('on a travel page the number is called as it shows, and the web page gives the attestation', () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const health = insurance('travelAbroadHealthGuarantees', {
    phone: '+33 1 99\u00a000 46 46',
    redirectionUrl: '/pages/Attestation',
  });
  openInsurances('BASIC_CARD', [health]);
  fireEvent.press(screen.getByText('Santé en voyage à l’étranger'));

  fireEvent.press(screen.getByText('+33 1 99\u00a000 46 46'));
  fireEvent.press(screen.getByText('Obtenir mon attestation en ligne'));
  // Both the plain spaces and the no-break space are gone from the dialled number, while the plus
  // sign stays.
  expect(openURL.mock.calls).toEqual([['tel:+33199004646'], [`${app.sandbox.url}/pages/Attestation`]]);
  // This guarantee's web page is for an attestation, so the claim row mustn't appear.
  expect(screen.queryByText('Déclarer un sinistre en ligne')).toBeNull();
});
