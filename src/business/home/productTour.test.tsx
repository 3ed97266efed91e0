/*
 * Checks the product tour of the home tab at three levels: which cards appear for a company's
 * situation, how the opening of an account is worded, and where the buttons of the two tours lead.
 * The first and the last fill a real store through enter and render from it, while the wording is
 * checked on describeOpening alone. The navigators are loaded by a require after the tour routes
 * have been changed, and that order must stay.
 */
import '@/testing/emptyScreens';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { featureRoutes } from '@/app/featureRoutes';
import { store as createStore } from '@/app/store';
import { setAccounts } from '@/business/bank/accounts/accountsSlice';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import type { EnumOfferType } from '@/business/corporate/corporateConstants';
import { setCorporate, setCorporateLifecycle, setSelectedOffer } from '@/business/corporate/corporateSlice';
import type { Corporate, CorporateLifecycle } from '@/business/corporate/corporateTypes';
import { HomeProductTour } from '@/business/home/components/tour/HomeProductTour';
import { describeOpening } from '@/business/home/describeOpening';
import { ProductTourAccountingScreen } from '@/business/home/screens/ProductTourAccountingScreen';
import { ProductTourInvoicingScreen } from '@/business/home/screens/ProductTourInvoicingScreen';
import { DocumentsConfigurationStorage } from '@/business/invoice/DocumentsConfigurationStorage';
import { setCountByStatus } from '@/business/invoice/documentSlice';
import { LOCAL_NOTIFICATIONS_STORAGE_KEYS } from '@/business/notifications/LocalNotificationsStorage';
import { setTdaeInformation } from '@/business/tdae/tdaeSlice';
import type { TdaeCorporateInfo } from '@/business/tdae/tdaeTypes';
import { updateLocalNotification } from '@/business/user/userSlice';
import { navigationRef } from '@/core/navigation/navigationRef';
import { collectReports } from '@/testing/collectReports';

// Both tours get their real screens here. An import of showNavigators would run before these two
// lines, wherever it was written, which is why it is a require further down.
featureRoutes.MODAL_PRODUCT_TOUR_ACCOUNTING.load = () => ProductTourAccountingScreen;
featureRoutes.MODAL_PRODUCT_TOUR_INVOICING.load = () => ProductTourInvoicingScreen;
// Only now: the navigators take the screens as they load.
const {
  openScreens,
  showNavigators,
}: typeof import('@/testing/showNavigators') = require('@/testing/showNavigators');

const reports = collectReports();

/**
 * Partial, so that a case names just the steps that differ from DONE.
 */
type Steps = Partial<CorporateLifecycle['KYCStepStatus']>;
const DONE = { company: 'done', activity: 'done', identity: 'done', card: 'done' } as const;
/**
 * The given steps are spread last and win. An explicit undefined wins too: { activity: undefined }
 * removes the "done" of that step, which stands for a company without it.
 */
const lifecycleOf = (steps: Steps, nextAction = 'empty', tdae = 'todo') =>
  ({ KYCStepStatus: { ...DONE, ...steps }, nextAction, services: { tdae } }) as CorporateLifecycle;

/**
 * What a case leaves out takes the default in enter. Defaults replace undefined but not null, so a
 * null lifecycle or null documents get through as null.
 */
type Situation = {
  lifecycle?: CorporateLifecycle;
  offerType?: EnumOfferType;
  /** Null while nobody knows how many there are. */
  documents?: { invoices: Record<string, number>; estimates: Record<string, number> } | null;
  accounts?: BankAccount['source'][];
  mayDeclare?: boolean;
  /** Null for a company that has never asked for the service. */
  declaration?: Partial<TdaeCorporateInfo> | null;
  dismissed?: readonly string[];
};

/** Of a company that has all: nothing is proposed to it. */
function enter({
  lifecycle = lifecycleOf({}),
  offerType = 'BASIC_CARD',
  documents = { invoices: { DRAFT: 1 }, estimates: {} },
  accounts = ['internal', 'external'],
  mayDeclare = false,
  declaration,
  dismissed = [],
}: Situation) {
  // A new store for each call, so that no case sees what another one dispatched.
  const store = createStore();
  store.dispatch(setCorporateLifecycle(lifecycle));
  store.dispatch(setSelectedOffer({ offerType }));
  if (documents) store.dispatch(setCountByStatus(documents));
  // The source serves as the id as well, so a source listed twice would give two accounts with the
  // same id.
  store.dispatch(
    setAccounts(accounts.map((source) => ({ id: source, source, createdAt: '2026-01-01' }) as BankAccount)),
  );
  store.dispatch(
    setCorporate({ corporate: { features: { isUrssafTDAEEligible: mayDeclare } } as never as Corporate }),
  );
  // Undefined and null differ here. Without a dispatch the answer counts as not known yet, and
  // useShowDiscoverUrssaf hides its card; a null is a known answer, and the card may show.
  if (declaration !== undefined) store.dispatch(setTdaeInformation(declaration as TdaeCorporateInfo));
  // Each key is set explicitly, to false as well, so that no card depends on what the slice starts
  // with.
  for (const key of LOCAL_NOTIFICATIONS_STORAGE_KEYS) {
    store.dispatch(updateLocalNotification({ key, deleted: dismissed.includes(key) }));
  }
  return store;
}

/**
 * These texts must match the screen to the letter, including the curly apostrophe in DECLARE.
 */
const TITLE = 'VOUS POUVEZ DÈS MAINTENANT';
const OPEN = 'Ouvrir un compte pro';
const CREATE = 'Créer un devis ou une facture';
const MANAGE = 'Tenir votre comptabilité';
const DECLARE = 'Déclarer à l’Urssaf sans effort';
/**
 * The order matters: the test filters this list and compares the result with toEqual, so each case
 * has to name its cards in this order. A card whose text is missing here would go unnoticed.
 */
const CARDS = [TITLE, DECLARE, OPEN, 'Activer ma carte', CREATE, MANAGE];
const NO_DOCUMENTS = { invoices: {}, estimates: {} };

// Each row holds a name, what sets the company apart from one that has all, and the texts
// expected. For "one without an account" the declaration is null and thus known, but the empty
// list of accounts keeps DECLARE away. A lone TITLE says that none of the other listed texts was
// found, not that nothing else is on the screen.
test.each<[string, Situation, string[]]>([
  ['nothing to do', {}, []],
  ['a company that has no activity to describe', { lifecycle: lifecycleOf({ activity: undefined }) }, []],
  ['an identity to check', { lifecycle: lifecycleOf({ identity: 'todo' }) }, [TITLE, OPEN]],
  ['a card to activate', { lifecycle: lifecycleOf({}, 'activate_card') }, [TITLE, 'Activer ma carte']],
  ['no lifecycle yet', { lifecycle: null as never, accounts: [] }, [TITLE, OPEN]],
  [
    'the tools alone',
    { lifecycle: lifecycleOf({ identity: 'todo' }), offerType: 'STRICTLY_MANAGEMENT_TOOLS' },
    [],
  ],
  ['no document', { documents: NO_DOCUMENTS }, [TITLE, CREATE]],
  ['documents that have not been counted yet', { documents: null }, []],
  ['a quote', { documents: { invoices: {}, estimates: { SENT: 1 } } }, []],
  [
    'no document, and no card ordered',
    {
      documents: NO_DOCUMENTS,
      lifecycle: lifecycleOf({ card: 'todo' }),
      offerType: 'STRICTLY_MANAGEMENT_TOOLS',
    },
    [TITLE],
  ],
  [
    'nothing but a card under review',
    { documents: NO_DOCUMENTS, lifecycle: lifecycleOf({ card: 'under_review' }), accounts: [] },
    [TITLE, OPEN, CREATE, MANAGE],
  ],
  [
    'the same, and all dismissed',
    {
      documents: NO_DOCUMENTS,
      lifecycle: lifecycleOf({ card: 'under_review' }),
      accounts: [],
      dismissed: LOCAL_NOTIFICATIONS_STORAGE_KEYS,
    },
    [],
  ],
  ['a turnover to declare', { mayDeclare: true, declaration: null }, [TITLE, DECLARE]],
  ['one that may be declared already', { mayDeclare: true }, []],
  [
    'one that the agency allows',
    { mayDeclare: true, declaration: { status: 'Undefined', eligibility: 'Eligible' } },
    [TITLE, DECLARE],
  ],
  ['one that waits', { mayDeclare: true, declaration: { status: 'Undefined', eligibility: 'Waiting' } }, []],
  ['one that was refused', { mayDeclare: true, declaration: { status: 'Refused' } }, []],
  ['one without an account', { mayDeclare: true, declaration: null, accounts: [] }, []],
])('the cards for %s', (_case, situation, cards) => {
  render(
    <Provider store={enter(situation)}>
      <NavigationContainer>
        <HomeProductTour />
      </NavigationContainer>
    </Provider>,
  );
  // queryByText gives null for a text that is absent, where getByText would throw. It still throws
  // when a text is found twice, so a doubled card fails the test too.
  expect(CARDS.filter((text) => screen.queryByText(text))).toEqual(cards);
});

const FREE = 'Commencez par un essai gratuit';
const WAITING = 'Vous n’avez rien à faire';

// The columns are the steps, the label, the subtext for a company and for a sole trader, then the
// offer and the next action if they matter. A company counts four steps and a sole trader three,
// as the latter has its company and activity counted as one: an open activity is 2/4 for the first
// and 1/3 for the second.
test.each<[Steps, string, string, string, EnumOfferType?, string?]>([
  [{ company: 'todo' }, OPEN, FREE, FREE],
  [{ identity: 'todo' }, OPEN, FREE, FREE, 'MANAGEMENT_TOOLS'],
  [{ company: 'in_progress' }, OPEN, '1/4 - Votre entreprise', '1/3 - Votre entreprise'],
  [{ activity: 'todo' }, OPEN, '2/4 - Votre activité', '1/3 - Votre activité'],
  [{ identity: 'todo' }, OPEN, '3/4 - Votre identité', '2/3 - Votre identité'],
  [{ identity: 'in_progress', activity: undefined }, OPEN, '3/4 - Votre identité', '2/3 - Votre identité'],
  [{ identity: 'under_review', card: 'todo' }, OPEN, '4/4 - Votre carte', '3/3 - Votre carte'],
  [{ identity: 'under_review' }, 'Dossier en cours d’examen', WAITING, WAITING],
  [
    { identity: 'refused' },
    'Ouverture de compte refusée',
    'Consultez votre dossier',
    'Consultez votre dossier',
  ],
  [
    { identity: 'additional_information_requested', card: 'disabled' },
    'Votre dossier est incomplet',
    'Complétez vos informations',
    'Complétez vos informations',
  ],
  [
    {},
    'Activer ma carte',
    'Votre carte est en route',
    'Votre carte est en route',
    'BASIC_CARD',
    'activate_card',
  ],
  [{ card: 'under_review' }, OPEN, FREE, FREE],
])('the opening with %j', (steps, label, forCompany, forSoleTrader, offerType = 'EXTENDED_CARD', next?) => {
  // Rows without a next action pass undefined here, which lets lifecycleOf fall back to "empty".
  const lifecycle = lifecycleOf(steps, next);
  // Both kinds of company get the same lifecycle and must get the same label; just the subtext may
  // differ.
  for (const [isSoleTrader, subText] of [
    [false, forCompany],
    [true, forSoleTrader],
  ] as const) {
    // toMatchObject compares these two fields and ignores whatever else the description holds.
    expect(describeOpening({ lifecycle, offerType, isSoleTrader })).toMatchObject({ label, subText });
  }
});

/**
 * Parentheses hold the screens inside a navigator, from the bottom to the top. A modal stands
 * after APP(...), beside it, whereas KYC_SELECT_OFFER appears within it.
 */
const HOME = 'APP(APP_LANDING TABBAR(TABBAR_HOME))';
const ACCOUNT = 'Ouvrir un compte Zelto';
const OTHER = 'Ajouter un compte externe';

describe('a tour gives way to the screen that it opens', () => {
  // The two rows for ACCOUNT differ in the offer alone, and that decides between the KYC modal and
  // the choice of an offer.
  test.each<['ACCOUNTING' | 'INVOICING', string, EnumOfferType, string]>([
    ['ACCOUNTING', ACCOUNT, 'BASIC_CARD', `${HOME} MODAL_KYC`],
    ['ACCOUNTING', ACCOUNT, 'MANAGEMENT_TOOLS', 'APP(APP_LANDING TABBAR(TABBAR_HOME) KYC_SELECT_OFFER)'],
    ['ACCOUNTING', OTHER, 'BASIC_CARD', `${HOME} MODAL_CHOOSE_AGGREGATED_ACCOUNT`],
    [
      'INVOICING',
      'Personnaliser mes documents',
      'BASIC_CARD',
      'APP(APP_LANDING TABBAR(TABBAR_HOME) INVOICE_DOCUMENTS_CONFIGURATION)',
    ],
    [
      'INVOICING',
      'Créer une facture ou un devis',
      'BASIC_CARD',
      'APP(APP_LANDING TABBAR(TABBAR_INVOICE(INVOICE_MAIN)))',
    ],
  ])('%s, "%s" with %s', async (tour, name, offerType, screens) => {
    showNavigators(enter({ offerType }));
    // The tabs come first, since the expected strings have them below whatever the tour opens.
    // Each step has its own act, so that one navigation settles before the next begins.
    await act(async () => navigationRef.navigate('TABBAR'));
    await act(async () => navigationRef.navigate(`MODAL_PRODUCT_TOUR_${tour}`));
    await act(async () => fireEvent.press(screen.getByRole('button', { name })));
    // The whole string is compared, so a tour left open under the new screen would fail here.
    expect(openScreens()).toBe(screens);
  });

  // getStep is a function, so the rejected promise is made when the screen asks for it. Made in
  // the table, it would reject with nobody there to handle it.
  test.each<[string, () => Promise<number>, number]>([
    ['where the user stopped', async () => 2, 2],
    ['at the beginning when the phone can’t tell', () => Promise.reject(new Error('disk')), 0],
  ])('the set-up of the documents goes on %s', async (_case, getStep, initialStep) => {
    // Must precede the press, which is what leads to the set-up and its first step.
    jest.spyOn(DocumentsConfigurationStorage, 'getStep').mockImplementation(getStep);
    showNavigators(enter({}));
    await act(async () => navigationRef.navigate('MODAL_PRODUCT_TOUR_INVOICING'));
    await act(async () =>
      fireEvent.press(screen.getByRole('button', { name: 'Personnaliser mes documents' })),
    );
    expect(navigationRef.getCurrentRoute()?.params).toEqual({ initialStep });
    // The error has to be reported in the failing case and must not appear in the other. The check
    // tells them apart by the 0, so a further row that succeeds with step 0 would break it.
    expect(reports.join().includes('disk')).toBe(initialStep === 0);
  });
});
