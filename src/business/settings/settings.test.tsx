/*
 * Checks the settings at three levels: the rendered notice on the next step, the pure functions
 * that describe an offer and a company, and an invoice export that fails. The first three tests
 * are tables, where each row gives an input and the exact texts or ids expected from it. Each case
 * that needs a store creates its own, so no state passes from one to the next.
 */
import { NavigationContainer } from '@react-navigation/native';
import { render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store as createStore } from '@/app/store';
import type {
  EnumGlobalStatus,
  EnumOfferServiceId,
  EnumOfferType,
} from '@/business/corporate/corporateConstants';
import {
  setCorporateLifecycle,
  setGlobalStatus,
  setSelectedOffer,
} from '@/business/corporate/corporateSlice';
import type { Corporate, CorporateLifecycle } from '@/business/corporate/corporateTypes';
import { hydrateCorporate } from '@/business/corporate/hydrateCorporate';
import { InvoiceApi } from '@/business/invoice/InvoiceApi';
import { describeCompany } from '@/business/settings/describeCompany';
import { describeOffer } from '@/business/settings/describeOffer';
import { AccountNextActionNotification } from '@/business/settings/screens/subscription/AccountNextActionNotification';
import { exportSubscriptionInvoice } from '@/business/settings/settingsActions';
import { collectReports } from '@/testing/collectReports';

collectReports();

const SUGGESTION = 'Découvrez le compte pro Zelto';
const FINISH = "Finaliser l'ouverture du compte";
const DETAILS = 'Consulter le détail de mon offre';
const OFFER = 'Mon offre';

type Situation = { offerType?: EnumOfferType; isRefused?: boolean; status?: EnumGlobalStatus };

// A refused identity changes the outcome for MANAGEMENT_TOOLS, from the suggestion to finishing
// the opening, but not for STRICTLY_MANAGEMENT_TOOLS, which goes on showing its details.
test.each<[Situation, string[]]>([
  [{}, [FINISH]],
  [{ offerType: 'MANAGEMENT_TOOLS' }, [SUGGESTION]],
  [{ offerType: 'MANAGEMENT_TOOLS', isRefused: true }, [OFFER, FINISH]],
  [{ offerType: 'BASIC_CARD', status: 'PARTIAL' }, [OFFER, FINISH]],
  [{ offerType: 'EXTENDED_CARD', status: 'VALIDATED' }, [OFFER, DETAILS]],
  [{ offerType: 'STRICTLY_MANAGEMENT_TOOLS', isRefused: true }, [OFFER, DETAILS]],
])('what comes next with %j', (situation, expected) => {
  const { offerType, isRefused, status } = situation;
  const store = createStore();
  if (offerType) store.dispatch(setSelectedOffer({ offerType, title: OFFER }));
  if (status) store.dispatch(setGlobalStatus(status));
  // Company and card are the same in each case, so that only the identity step can make a
  // difference.
  const KYCStepStatus = { company: 'done', identity: isRefused ? 'refused' : 'todo', card: 'todo' };
  store.dispatch(setCorporateLifecycle({ KYCStepStatus } as CorporateLifecycle));
  render(
    <Provider store={store}>
      <NavigationContainer>
        <AccountNextActionNotification />
      </NavigationContainer>
    </Provider>,
  );
  // Filtering this fixed list makes the result follow its order, not the order on the screen. Rows
  // of the table must therefore name SUGGESTION, OFFER, FINISH and DETAILS in that sequence.
  const shown = [SUGGESTION, OFFER, FINISH, DETAILS].filter((text) => screen.queryByText(text));
  expect(shown).toEqual(expected);
  // Nobody knows since when: the company isn't loaded.
  expect(screen.queryByText(/Souscrite/)).toBeNull();
});

const TOOLS: EnumOfferServiceId[] = ['bankingAggregation', 'managementPlatform', 'urssaf'];
const GUARANTEES: EnumOfferServiceId[] = ['hospitalizationGuarantee', 'administrativeAssistance'];
/**
 * Five rows come from the three ids in TOOLS, because managementPlatform alone unfolds into
 * invoices, documents and accounting.
 */
const ALL_TOOLS = 'Outils: bankingAggregation invoices documents accounting urssaf';

// Row ids needn't match the service ids. frIban appears without being asked for, extendedCard
// shows as basicCard, and some services yield nothing for an offer: BASIC_CARD drops both
// guarantees, and STRICTLY_MANAGEMENT_TOOLS drops cardFraud.
test.each<[EnumOfferType, EnumOfferServiceId[], string[]]>([
  [
    'BASIC_CARD',
    ['basicCard', 'check', 'phoneSupport', 'cardFraud', ...GUARANTEES],
    ['Compte pro: frIban basicCard check', 'Assurances et assistance: cardFraud phoneSupport'],
  ],
  [
    'EXTENDED_CARD',
    ['extendedCard', ...GUARANTEES, ...TOOLS],
    ['Compte pro: frIban basicCard', `Assurances et assistance: ${GUARANTEES.join(' ')}`, ALL_TOOLS],
  ],
  [
    'STRICTLY_MANAGEMENT_TOOLS',
    ['emailSupport', 'cardFraud', ...TOOLS],
    ['Assistance: emailSupport', ALL_TOOLS],
  ],
  ['MANAGEMENT_TOOLS', ['managementPlatform'], ['Outils: invoices documents accounting']],
])('what %s includes', (offerType, services, expected) => {
  const groups = describeOffer(offerType, services);
  expect(groups.map(({ title, rows }) => `${title}: ${rows.map(({ id }) => id).join(' ')}`)).toEqual(
    expected,
  );
  // A line without its text would show as an empty one.
  expect(JSON.stringify(groups)).not.toMatch(/"(text|label|desc)":""/);
});

/**
 * One owner for each form of a birthdate: a full date is cut to its year, 1970, a bare year stays
 * as it is, and a missing one also drops the dash.
 */
const OWNERS = [
  { firstName: 'Ada', lastName: 'Un', birthdate: '1970-05-01' },
  { firstName: 'Bob', lastName: 'Deux', birthdate: '1982' },
  { firstName: 'Cléo', lastName: 'Trois' },
];
const requester = { isUniqueOwner: true } as Corporate['requester'];

// The row with a single owner passes the full list as well, which shows that isUniqueOwner wins
// over beneficialOwners.
test.each<[string, Partial<Corporate>, string[]]>([
  [
    'several',
    { beneficialOwners: OWNERS },
    ['Bénéficiaire effectif', 'Ada Un - 1970\nBob Deux - 1982\nCléo Trois'],
  ],
  ['none told', {}, ['Bénéficiaire effectif', 'Pas de bénéficiaire effectif déclaré']],
  ['a single one', { requester, beneficialOwners: OWNERS }, ["Vous êtes l'unique associé ?", 'Oui']],
  ['a sole trader', { isPhysicalPerson: true }, ['Forme juridique', '-']],
])('the owners of a company: %s', (_case, company, expected) => {
  // The owners come last in the description, so only the last entry is compared. For a sole trader
  // that entry is the legal form, as no owners follow it.
  const last = describeCompany({ ...hydrateCorporate({ id: '1' }), ...company }).at(-1)!;
  expect([last.label, last.value]).toEqual(expected);
});

test('an invoice that can’t be downloaded is told of', async () => {
  const { dispatch, getState } = createStore();
  jest.spyOn(InvoiceApi, 'getDocumentHistoryUrl').mockRejectedValue(new Error('no answer'));
  dispatch(exportSubscriptionInvoice({ corporateId: '1', documentNumber: '2', year: '2026', month: '12' }));
  // The dispatch returns before the saga has met the rejected request, so the alert has to be
  // waited for.
  await waitFor(() => expect(getState().alert.title).toMatch('Une erreur est apparue'));
});
