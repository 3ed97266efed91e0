/*
 * Checks that screens cope with replies that lack fields. Each row of the table names a user, a
 * path, the fields to leave out, a screen and a text that must still appear there. The sandbox is
 * prepared first, then the user signs in, so the records reach the store already incomplete. Only
 * when they have arrived are the navigators shown and the screen opened, because several openers
 * read their parameters from the store. At the end no stray "undefined" or the like may be on
 * view, and no alert may have been raised.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { setDocumentEditor } from '@/business/invoice/documentSlice';
import { fetchMissingDeclarations } from '@/business/tdae/tdaeActions';
import { signIn, signInSuccess } from '@/business/user/userActions';
import { selectAlert } from '@/core/alerts/alertSlice';
import { navigationRef } from '@/core/navigation/navigationRef';
import { TutorialsStorage } from '@/core/storage/TutorialsStorage';
import { collectReports } from '@/testing/collectReports';
import { showNavigators } from '@/testing/showNavigators';
import { shareApplication } from '@/testing/startApplication';
import { PASSWORD } from '../../sandbox/personas';

const app = shareApplication();
collectReports();
beforeAll(() => TutorialsStorage.setHasSeen('HAS_SEEN_TRANSACTION_DEBIT_TUTORIAL_V2'));

/**
 * With a screenName the params go to the nested screen; without one they go to the named route
 * itself. The casts let plain strings through the typed navigate, so a misspelt route is not
 * caught by the compiler.
 */
const go = (name: string, screenName?: string, params?: object) =>
  navigationRef.navigate(name as 'TABBAR', (screenName ? { screen: screenName, params } : params) as never);

/**
 * The keys are the names used in the table and in the test titles. Each function runs after
 * sign-in, so it may read what the store then holds.
 */
const SCREENS = {
  home: () => go('TABBAR', 'TABBAR_HOME'),
  invoicing: () => go('TABBAR', 'TABBAR_INVOICE'),
  customers: () => go('INVOICE_CUSTOMER_SELECTION'),
  editor() {
    // The editor takes its document from the store, not from route parameters, so the draft must
    // be dispatched before the navigation.
    const draft = app.getState().documents.list.find(({ status }) => status === 'DRAFT');
    app.store.dispatch(setDocumentEditor(draft!));
    go('INVOICE_DOCUMENT_MANAGER');
  },
  /** A purchase with VAT. */
  transaction() {
    // Needs this account's transactions to be loaded already, which the test waits for before it
    // opens a screen.
    const { data } = app.getState().transactions['account-10000001']!;
    const transaction = data.find(({ status, missing }) => status === 'BOOKED' && missing === 'receipt');
    go('TRANSACTION_INFORMATION', undefined, { transaction, accountSource: 'internal' });
  },
  beneficiaries: () => go('BENEFICIARY_LIST'),
  transfer: () => go('MODAL_TRANSFER_CREATE', 'CREATE_TRANSFER_BENEFICIARY'),
  'transfer ceilings': () => go('APP_TRANSFER_CEILINGS'),
  card: () => go('CARD_MAIN'),
  ceilings: () => go('APP_CARD_CEILINGS'),
  'other ceilings': () => go('MODAL_CARD_CEILINGS_DETAILS'),
  cheques: () => go('CHEQUE_ROOT', 'CHEQUE_ONBOARDING'),
  mandates: () => go('MANDATES'),
  company: () => go('HOME_SETTINGS_MAIN', 'PROFILE_CORPORATE'),
  contract: () => go('HOME_SETTINGS_MAIN', 'PROFILE_CONTRACT'),
  'subscribed offer': () => go('HOME_SETTINGS_MAIN', 'PROFILE_OFFER_DETAILS'),
  'subscription invoices': () => go('HOME_SETTINGS_MAIN', 'INVOICES_HISTORY'),
  'choice of an offer': () => go('KYC_SELECT_OFFER'),
  'offer before the mandate': () => go('ONBOARDING_SEPA'),
  'mandate for the subscription': () => go('ONBOARDING_SEPA', 'ONBOARDING_SEPA_MANDATE'),
  declarations: () => go('SERVICES_ROOT', 'SERVICES_TDAE'),
  'paid declaration'() {
    // Passes the whole record, while the funnel below passes only the sortKey of the last one.
    const tdaeRecord = app.getState().tdae.records.find(({ status }) => status === 'Paid');
    go('SERVICES_ROOT', 'TDAE_DECLARATION_DETAILS', { tdaeRecord });
  },
  'funnel of a declaration'() {
    const { sortKey } = app.getState().tdae.records.at(-1)!;
    go('SERVICES_ROOT', 'TDAE_DECLARATION_FUNNEL_ACCOUNT_SELECTION', { sortKey });
  },
  // Two levels deep: the params for KYC_IDENTITY in turn name the screen inside it.
  birthplace: () => go('MODAL_KYC', 'KYC_IDENTITY', { screen: 'KYC_IDENTITY_BIRTHPLACE' }),
};

/**
 * The star takes the place of what varies between users, so one pattern serves both sacha and
 * thomas.
 */
const COMPANY = '/corporate/corporates/corporate-*';
const OFFER = '/corporate/corporates/*/offers';
const PERIODS = '/services/*/tdae/records';
const ACCOUNT = '/bank/accounts/*';
/**
 * A single account, where ACCOUNT matches by pattern.
 */
const OWN = '/bank/accounts/account-10000004';
/**
 * Expected where the screen can't do without the lacking fields and offers another attempt
 * instead.
 */
const RETRY = 'Réessayer';

test.each<[user: string, reply: string, lacks: string, where: keyof typeof SCREENS, text: string | RegExp]>([
  ['thomas', '/bank/accounts/providers', 'data', 'home', 'Solde du compte'],
  ['thomas', PERIODS, '', 'home', 'Solde du compte'],
  ['thomas', PERIODS, 'endDate', 'declarations', 'Déclarer mon chiffre d’affaires'],
  ['thomas', PERIODS, 'endDate', 'paid declaration', 'Prélevé'],
  ['thomas', PERIODS, 'turnover startDate', 'funnel of a declaration', 'Commencer la déclaration'],
  ['thomas', '/invoice/documents/countByStatus', 'invoices estimates', 'invoicing', 'Devis'],
  ['thomas', '/invoice/customers', 'data.name', 'customers', /^18 rue des Échantillons/],
  ['thomas', '/invoice/documents', 'data.customer.name', 'editor', /^18 rue des Échantillons/],
  ['camille', '/services/*', 'vat', 'transaction', 'Taux de TVA'],
  ['camille', '/services/*', 'vat.rate', 'transaction', 'Taux de TVA'],
  ['camille', `${ACCOUNT}/beneficiaries`, 'data.creditorAccount', 'beneficiaries', 'Hélène Ménard'],
  ['camille', `${ACCOUNT}/beneficiaries`, 'data.creditor.lastName', 'transfer', /^FR76 9990 2004/],
  ['thomas', `${OWN}/limits`, 'data.parametersRule', 'transfer ceilings', RETRY],
  ['thomas', `${OWN}/limits`, 'data', 'other ceilings', RETRY],
  ['thomas', `${ACCOUNT}/cards/*/limits`, 'data.parametersRule', 'card', 'Paiements en ligne'],
  ['thomas', `${ACCOUNT}/cards/*/limits`, 'data.parametersRule.value', 'ceilings', RETRY],
  ['thomas', `${ACCOUNT}/cards/*/limits`, 'data.parametersRule', 'other ceilings', '-'],
  ['camille', '/bank/accounts', 'data.termsOfUse.lemonway', 'cheques', 'Activer le dépôt de chèques'],
  ['thomas', `${ACCOUNT}/mandates`, '', 'mandates', 'Aucun mandat pour le moment'],
  ['sacha', COMPANY, 'beneficialOwners', 'company', 'Pas de bénéficiaire effectif déclaré'],
  ['sacha', COMPANY, 'beneficialOwners.firstName', 'company', 'Besson - 1988\nBesson - 1990\nThévenin'],
  ['sacha', COMPANY, 'information.address.zipCode', 'company', '12 chemin du Rabot\nGrenoble FRANCE'],
  ['thomas', OFFER, 'services.termsOfUse', 'contract', "Contrat d'adhésion"],
  ['thomas', COMPANY, 'subscriptions.startedAt', 'subscribed offer', '24.9€ HT/mois'],
  ['thomas', OFFER, 'planFee.monthly offerPackages', 'subscribed offer', '-€ HT/mois'],
  ['thomas', '/invoice/monthly/*', 'data', 'subscription invoices', 'Vous n’avez aucune facture'],
  ['nora', '/billing/offers', 'data.offerPackages', 'choice of an offer', /HT\/mois/],
  ['ines', '*/offers', 'data.monthlyPrice planFee.monthly', 'offer before the mandate', RETRY],
  ['ines', '/billing/*/user-sepa-details', 'amount', 'mandate for the subscription', RETRY],
  ['agathe', '/tools/countries', 'data.name', 'birthplace', 'Pays de naissance'],
])('%s, when %s lacks "%s": the %s', async (user, path, lacks, where, text) => {
  await app.sandbox.act('set-declaration', { corporateId: 'corporate-thomas', status: 'Accepted' });
  // Must come before the sign-in, or the first requests would still get complete replies.
  await app.sandbox.fail({ method: 'GET', path, lacks });
  await app.run(signIn({ username: `${user}@mail.example`, password: PASSWORD }));
  await app.run(signInSuccess());
  // Some screens open with what it has only asked for.
  await waitFor(() => {
    // Every account needs its entry in transactions, even an empty one, and the cards must be
    // ready.
    const { accounts, transactions, cards } = app.getState();
    expect(Object.keys(transactions)).toHaveLength(accounts.list.length);
    expect(cards.cardsReady).toBe('READY');
  });
  // The home tab does, which comes first.
  await app.run(fetchMissingDeclarations());
  // Rendered only now, so that the openers find a mounted navigator as well as a filled store.
  showNavigators(app.store);
  await act(async () => SCREENS[where]());
  // Accepts several matches, since a text may stand on more than one mounted screen.
  await screen.findAllByText(text);
  // Catches a lacking value that was put into a text as it is, such as "undefined €" or "NaN".
  expect(screen.queryAllByText(/undefined|null|NaN|Invalid/)).toEqual([]);
  // A lacking field must not surface as an error message either.
  expect(selectAlert(app.getState()).title).toBeNull();
});
