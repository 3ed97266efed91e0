/*
 * Drives the turnover declaration from the choice of accounts to the details page, through the
 * rendered screens of one shared application and a sandbox server whose answers can be delayed,
 * refused or lost. Most tests begin with openFunnel, which sets up the server, loads the store
 * from it and shows the first page; they then press buttons by their French labels and check the
 * form, the store or the record the server holds. The helpers share tdaeRecord, which openFunnel
 * assigns, so it has to run before they read it. Payments are mostly answered by dispatching to
 * the store, not by touching their rows.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { deleteAccount, fetchAccounts } from '@/business/bank/accounts/accountsActions';
import { setAccountStatus, setAccounts } from '@/business/bank/accounts/accountsSlice';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { fetchProviders } from '@/business/bank/accounts/aggregationActions';
import {
  getTransactionComplementaryInfo,
  updateCreditTransactionIsTurnover,
  updateCreditTransactionTurnoverType,
  updateTransactionNote,
} from '@/business/bank/transactions/transactionsActions';
import type { TurnoverType } from '@/business/bank/transactions/transactionsConstants';
import { selectTransaction } from '@/business/bank/transactions/transactionsSelectors';
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import { fetchUserCorporate } from '@/business/corporate/corporateActions';
import { ServicesApi } from '@/business/tdae/ServicesApi';
import { getFirstChoices } from '@/business/tdae/screens/funnel/getFirstChoices';
import { fetchCorporateTdaeRecords, postTdaeDeclare } from '@/business/tdae/tdaeActions';
import {
  type EnumTdaeJobStatus,
  EnumTdaeTurnoverTypes,
  type TDAERecordStatus,
  type TDAEState,
} from '@/business/tdae/tdaeConstants';
import { NO_TURNOVER } from '@/business/tdae/tdaeDeclaration';
import { selectTdaeRecord } from '@/business/tdae/tdaeSelectors';
import { setNotCategorizedTransactions, setTdaeRecords } from '@/business/tdae/tdaeSlice';
import type { TdaeRecord, TdaeTurnoverSet, UncategorizedTransaction } from '@/business/tdae/tdaeTypes';
import { fetchCorporateOffer } from '@/business/user/userActions';
import { selectAlert } from '@/core/alerts/alertSlice';
import { dayjs } from '@/core/format/frenchDates';
import { navigationRef } from '@/core/navigation/navigationRef';
import { openScreens, showNavigators } from '@/testing/showNavigators';
import { shareApplication } from '@/testing/startApplication';

// Shortens the pause between two polls of a search to 20 ms, so that searches end within the time
// the queries wait. The other constants keep their actual values.
jest.mock('@/business/tdae/tdaeConstants', () => ({
  ...jest.requireActual('@/business/tdae/tdaeConstants'),
  TDAE_JOB_POLL_DELAY_MS: 20,
}));

/**
 * Jest lifts jest.mock above the imports and lets its factory use an outer variable only if the
 * name begins with "mock". The factory reads it when a row is drawn, and by then it is assigned.
 */
const mockDraw = jest.fn();
jest.mock('@/business/bank/transactions/components/Transaction', () => {
  const { Transaction } = jest.requireActual('@/business/bank/transactions/components/Transaction');
  return {
    // Calls the actual component as a plain function, so its hooks belong to this wrapper.
    // Rendered as an element instead, the row could draw itself again after a change of its own
    // state without mockDraw hearing of it.
    Transaction(props: { data: BankTransaction }) {
      mockDraw(props.data.id);
      return Transaction(props);
    },
  };
});

const OWN = 'account-10000004';
const ATELIER = 'account-thomas-atelier';
const corporateId = 'corporate-thomas';
/**
 * Compared with toBe, so the typographic apostrophe has to match the text of the alert exactly.
 */
const AGENCY_ALERT = 'Une erreur est survenue lors de notre connexion à l’Urssaf.';
const START = 'Commencer la déclaration';
const DECLARE = 'Valider la déclaration';
const OWN_SWITCH = 'Compte Zelto';

const app = shareApplication('thomas@mail.example');
/**
 * The last of the loaded periods, undefined until openFunnel has run. It stays as it was loaded:
 * read later amounts through showInStore or readDeclared.
 */
let tdaeRecord: TdaeRecord;

const button = (name: string) => screen.findByRole('button', { name });
/**
 * Waits for the button to be enabled, because fireEvent.press does nothing on a disabled one and
 * the test would only fail later, at some other step.
 */
async function press(name: string) {
  const found = await button(name);
  await waitFor(() => expect(found).toBeEnabled());
  fireEvent.press(found);
}
/**
 * Toggles, so a test has to know the state the switch begins in, and a second call undoes the
 * first.
 */
const flip = async (name: string) => fireEvent.press(await screen.findByRole('switch', { name }));
const hidden = { includeHiddenElements: true };
const readAlert = () => selectAlert(app.getState()).title;
/**
 * Counts the matching requests in the sandbox's own list, so a test interested in one more request
 * compares with a count taken before.
 */
const countRequests = async (method: string, end: string) =>
  (await app.sandbox.requests()).filter((request) => request.method === method && request.path.endsWith(end))
    .length;
/**
 * Reads the server's copy of the last period, the same position openFunnel takes, and so shows
 * what was really saved and not what the store believes.
 */
const readDeclared = async (): Promise<TdaeRecord> =>
  (await app.sandbox.state('declarants'))[corporateId].records.at(-1);
const showInStore = () => selectTdaeRecord(tdaeRecord.sortKey)(app.getState())!;

/**
 * These values serve both as keys of a turnover set and as test ids of the form's fields.
 */
const TYPES = Object.values(EnumTdaeTurnoverTypes);
type Amounts = Partial<Record<EnumTdaeTurnoverTypes, number>>;
type Turnover = Partial<TdaeRecord['turnover']>;

/**
 * Starts from NO_TURNOVER so that the types not given are there too. For example {
 * turnoverServices: 700 } gives that type an ht of 700 and a ttc of 0, and leaves the others as
 * NO_TURNOVER has them.
 */
const makeSet = (given: Amounts) =>
  ({
    ...NO_TURNOVER,
    ...Object.fromEntries(Object.entries(given).map(([type, ht]) => [type, { ht, ttc: 0 }])),
  }) as TdaeTurnoverSet;
const amounts = (ht: number) => makeSet({ turnoverServices: ht });

/** Gives what the payments of the own account come to, in whole euros and without the types that have none. */
async function openFunnel(choice: Record<string, string> = {}, declare?: (estimate: Amounts) => Turnover) {
  // Comes before the loads below, which read what it sets. The choice is spread last, so a test
  // can replace the default search, which finds no payments, or the status.
  await app.sandbox.act('set-declaration', {
    corporateId,
    status: 'Accepted',
    search: 'finds none',
    ...choice,
  });
  await app.run(fetchUserCorporate());
  await app.run(fetchAccounts());
  await app.run(fetchProviders(undefined));
  tdaeRecord = (await app.run<TdaeRecord[]>(fetchCorporateTdaeRecords())).at(-1)!;
  const { sortKey } = tdaeRecord;
  const place = { corporateId, accountId: OWN, payload: { sortKey } };
  // Asked of the API directly, to give the tests an expected value that doesn't come from the form
  // they check.
  const set = await ServicesApi.apiFetchTdaeTurnoverEstimate(place);
  // Keeps the order of TYPES, so that the tests can pick distinct types by position. An ht of
  // 1234.6 becomes 1235.
  const estimate: Amounts = Object.fromEntries(
    TYPES.filter((type) => set[type].ht).map((type) => [type, Math.round(set[type].ht)]),
  );
  // Declares before any screen is shown, so the funnel opens on a period that already has amounts.
  // The function gets the estimate because some tests must declare exactly what was estimated.
  // What it returns replaces the whole set of a place, and a place it leaves out is declared with
  // nothing.
  if (declare) {
    const turnover = { zelto: NO_TURNOVER, others: NO_TURNOVER, ...declare(estimate) };
    await app.run(postTdaeDeclare({ ...tdaeRecord, turnover }));
  }
  showNavigators(app.store);
  await beginDeclaration();
  return estimate;
}
const typesOf = (estimate: Amounts) => Object.keys(estimate) as EnumTdaeTurnoverTypes[];

async function beginDeclaration() {
  // Opens the choice of accounts for the period in tdaeRecord. Tests call it again after goBack to
  // act out a second visit.
  act(() =>
    navigationRef.navigate('SERVICES_ROOT', {
      screen: 'TDAE_DECLARATION_FUNNEL_ACCOUNT_SELECTION',
      params: { sortKey: tdaeRecord.sortKey },
    }),
  );
  await button(START);
}

const findPayments = () => screen.findByText(/^Vous avez des transactions/);
/**
 * The store groups payments by account, and accountId is added here for the update actions, which
 * are given single payments. The search of the own account must already be in the store, or this
 * throws.
 */
const readPayments = () =>
  app.getState().tdae.notCategorizedTransactions[OWN]!.data.map((each) => ({ ...each, accountId: OWN }));
/** Says of all payments that are unclear, and of those of one type, that they are no turnover. */
const exclude = (type?: EnumTdaeTurnoverTypes) =>
  act(() => {
    // Runs over a fresh array, so the dispatches inside the loop don't disturb it.
    for (const payment of readPayments()) {
      if (payment.isTurnover === false) continue;
      // Payments without a type pass this line whatever the argument. With 'turnoverServices', one
      // of the type 'Services' passes too, while other types are left alone; without an argument
      // each typed payment is left alone.
      if (payment.turnoverType && `turnover${payment.turnoverType}` !== type) continue;
      app.store.dispatch(updateCreditTransactionIsTurnover(payment, false));
    }
  });

/** Says of one that was none that it is turnover of this type. Gives its whole euros. */
function include(type: EnumTdaeTurnoverTypes) {
  // Takes the first payment answered with no, so exclude must have left one, or this throws. A
  // payment of 119.6 returns 120.
  const payment = readPayments().find(({ isTurnover }) => isTurnover === false)!;
  act(() => {
    const name = type.replace('turnover', '') as TurnoverType;
    // The type is set before the payment counts as turnover, so that it never counts under a
    // former type in between.
    app.store.dispatch(updateCreditTransactionTurnoverType(payment, name));
    app.store.dispatch(updateCreditTransactionIsTurnover(payment, true));
  });
  return Math.round(payment.amount);
}
/**
 * Needs the list of payments in view or on its way. It answers the unclear ones, which lets the
 * customer go on, and with a type also removes that type from the next estimate.
 */
async function passPayments(excluded?: EnumTdaeTurnoverTypes) {
  await findPayments();
  exclude(excluded);
  await press('Suivant');
  await findForm();
}

test('an answer draws the row of its payment again, and no other', async () => {
  await openFunnel({ search: 'finds credits' });
  await press(START);
  await findPayments();
  const payment = readPayments().find(({ turnoverType }) => turnoverType)!;
  // Forgets the draws made while the page opened. The ids are then compared as a set, so drawing
  // the right row twice is accepted, but one draw of another row is not.
  mockDraw.mockClear();
  await act(() => app.run(updateCreditTransactionIsTurnover(payment, false)));
  expect(new Set(mockDraw.mock.calls.flat())).toEqual(new Set([payment.id]));
});

/**
 * Throws when it finds no field or several, so it needs exactly one form in view; findForm repeats
 * it until that is so.
 */
const getField = (type: EnumTdaeTurnoverTypes = 'turnoverServices') => screen.getByTestId(type);
const findForm = () => waitFor(() => expect(getField()).toBeOnTheScreen());
/** The amounts of the form in view that aren't 0. */
const readForm = () =>
  Object.fromEntries(
    TYPES.map((type) => [type, Number(getField(type).props.value.replace(/[ €]/g, ''))]).filter(
      ([, amount]) => amount,
    ),
  );

/**
 * The field hands over its whole text at each change, euro sign included, so the typed text has to
 * carry it as well.
 */
const typeAmount = (type: EnumTdaeTurnoverTypes, amount: number) =>
  fireEvent.changeText(getField(type), `${amount} €`);

const makeAccount = (id: string, source: BankAccount['source']) => ({ id, source }) as BankAccount;

// The columns are the status, the account ids, their sources, the saved turnover and then the
// three expected choices. With nothing saved, the own account is chosen; without one, a single
// external account is, but of two none. Saved amounts choose their own places. An amount of the
// account 'gone', which is no longer there, turns on cash in a declared period and is ignored in
// an undeclared one.
test.each<
  [TDAERecordStatus, string[], BankAccount['source'][], object, own: boolean, others: string[], cash: boolean]
>([
  ['NotDeclared', ['own', 'a'], ['internal', 'external'], {}, true, [], false],
  ['NotDeclared', ['a'], ['external'], {}, false, ['a'], false],
  ['NotDeclared', ['a', 'b'], ['external', 'external'], {}, false, [], false],
  [
    'NotDeclared',
    ['own', 'a', 'b'],
    ['internal', 'external', 'external'],
    {
      others: amounts(5),
      externalAccounts: [
        { accountId: 'gone', ...amounts(1) },
        { accountId: 'b', ...amounts(9) },
      ],
    },
    true,
    ['b'],
    true,
  ],
  ['NotDeclared', [], [], { others: amounts(5) }, false, [], true],
  ['Declared', ['own', 'a'], ['internal', 'external'], { others: amounts(5) }, false, [], true],
  [
    'Declared',
    ['own', 'a'],
    ['internal', 'external'],
    { externalAccounts: [{ accountId: 'gone', ...amounts(1) }] },
    false,
    [],
    true,
  ],
  ['Paid', ['own', 'a'], ['internal', 'external'], { zelto: amounts(5) }, true, [], false],
  // Declared with 0 €.
  ['Paid', ['a'], ['external'], {}, false, ['a'], false],
  ['Declared', ['own', 'a'], ['internal', 'external'], {}, true, [], false],
  [
    'NotDeclared',
    ['own', 'new'],
    ['internal', 'external'],
    { externalAccounts: [{ accountId: 'gone', ...amounts(1) }] },
    true,
    [],
    false,
  ],
])('%s, accounts %j (%j), saved %j: own %s, others %j, cash %s', (...row) => {
  // Ids and sources belong together by index, and the saved part is laid over an empty turnover,
  // so a row states only what matters to it.
  const [status, ids, sources, saved, own, selected, cash] = row;
  const turnover = { zelto: NO_TURNOVER, others: NO_TURNOVER, ...saved };
  expect(
    getFirstChoices({
      accounts: ids.map((id, index) => makeAccount(id, sources[index])),
      tdaeRecord: { status, turnover } as TdaeRecord,
    }),
  ).toEqual({
    showZeltoDeclaration: own,
    selectedAggregatedAccountsIds: selected,
    showExternalAccountsDeclaration: cash,
  });
});

/**
 * A payment without an answer, which is enough to keep the search page of its account in the
 * funnel.
 */
const credit = { id: 'credit', amount: 5 } as UncategorizedTransaction;
// A search that is done without payments, or that failed, has no page; one that is still to come,
// or has an unclear payment, does. The expected progress fits 80 divided by the number of pages,
// rounded: 80 / 3 = 26.7 gives 27 and 80 / 6 = 13.3 gives 13.
test.each<[string[], [string, EnumTdaeJobStatus, UncategorizedTransaction[]][], string, number]>([
  [[], [], 'choice, search Zelto, form Zelto, summary', 20],
  [[], [[OWN, 'Done', []]], 'choice, form Zelto, summary', 27],
  [[], [[OWN, 'Error', []]], 'choice, form Zelto, summary', 27],
  [[], [[OWN, 'Done', [credit]]], 'choice, search Zelto, form Zelto, summary', 20],
  [['Compte Zelto'], [], 'choice, summary', 40],
  [
    ['Comptes connectés', 'Crédit Horizon', 'Autre(s) compte(s) ou espèces'],
    [[OWN, 'Done', []]],
    'choice, form Zelto, search Crédit Horizon, form Crédit Horizon, cash, summary',
    13,
  ],
])('after pressing %j, with the searches %j: %s, %d%', async (presses, jobs, pages, progress) => {
  await openFunnel();
  for (const name of presses) {
    // Places are switches and the connected accounts are checkboxes. The presses run in order, as
    // an account can be ticked only after 'Comptes connectés' is on.
    const role = name.startsWith('Crédit') ? 'checkbox' : 'switch';
    fireEvent.press(await screen.findByRole(role, { name }));
  }
  act(() => {
    // Puts the results straight into the store, so the pages follow from known searches without
    // any request.
    for (const [accountId, status, data] of jobs) {
      app.store.dispatch(setNotCategorizedTransactions({ accountId, data: { status, data, jobId: '1' } }));
    }
  });
  // Each pattern covers a whole title, so replacing it leaves just the short name, with the
  // account in $1: "Nous calculons votre chiffre d’affaires Zelto..." becomes "search Zelto". The
  // form's pattern stops at the first bracket and uses [\s\S] to get past line breaks.
  const NAMES: [RegExp, string][] = [
    [/^Sur quel.*/, 'choice'],
    [/^Nous calculons votre chiffre d’affaires (.*)\.\.\.$/, 'search $1'],
    [/^Vous avez des transactions.* compte (.*)$/, 'search $1'],
    [/^Précisez .* votre compte (.*?) \([\s\S]*$/, 'form $1'],
    [/^Veuillez saisir le détail.*/, 'cash'],
    [/^Résumé.*/, 'summary'],
  ];
  // Joins the patterns into one expression and includes hidden elements, because the pages to come
  // are rendered but not in view. The matches arrive in the order of the pages.
  const found = screen
    .getAllByText(new RegExp(NAMES.map(([{ source }]) => source).join('|')), hidden)
    .map(({ props }) => NAMES.reduce((text, [pattern, name]) => text.replace(pattern, name), props.children));
  expect(found.join(', ')).toBe(pages);
  expect(screen.getByLabelText('Progression')).toHaveAccessibilityValue({ now: progress });
});

// A row without a label is the one account that can be ticked; the others are disabled and offer a
// button that leads to the named modal.
test.each([
  ['SUCCESS', undefined, ''],
  ['FAILED', 'Compte désynchronisé', 'MODAL_TAVIX_FAILED'],
  ['USER_ACTION_REQUIRED', 'Compte désynchronisé', 'MODAL_TAVIX_USER_ACTION_REQUIRED'],
  ['PASSWORD_CHANGE_REQUIRED', 'Compte désynchronisé', 'MODAL_TAVIX_PASSWORD_CHANGE_REQUIRED'],
  ['AUTH_FAILED', 'Compte désynchronisé', 'MODAL_ADD_AGGREGATED_ACCOUNT(AGGREGATED_WIDGET)'],
  ['PARTIAL_SUCCESS', 'Resynchroniser le compte', 'MODAL_ADD_AGGREGATED_ACCOUNT(AGGREGATED_WIDGET)'],
] as const)('an account with the status %s: "%s" opens %s', async (status, label, destination) => {
  await openFunnel();
  // The void keeps the result of the dispatch from act, which would take a returned promise for
  // asynchronous work that has to be awaited.
  act(() => void app.store.dispatch(setAccountStatus({ id: ATELIER, status })));
  await flip('Comptes connectés');
  const row = await screen.findByRole('checkbox', { name: 'Crédit Horizon' });
  fireEvent.press(row);
  // Read after the press, so it also shows that pressing a disabled row ticks nothing.
  expect(row.props.accessibilityState).toMatchObject({ checked: !label, disabled: !!label });
  if (!label) return;
  await press(label);
  // The leading space makes sure that the whole name of the last screen is compared, not just its
  // end.
  expect(openScreens().endsWith(` ${destination}`)).toBe(true);
});

describe('the amounts', () => {
  /** On the page of the own account. */
  async function openForm() {
    // The default search finds no payments, so START leads to the form without a list in between.
    await openFunnel();
    await press(START);
    await findForm();
  }

  test('stay as typed while a save is late, and nothing else can be typed or opened', async () => {
    await openForm();
    fireEvent.changeText(getField(), '700 €');
    // With a delay alone the save still succeeds, as the 700 on the server shows at the end. The
    // 400 ms leave time to check the locked page.
    await app.sandbox.fail({ method: 'PATCH', path: '*/records', delay: 400, once: true });
    await press('Suivant');
    expect(getField().props.editable).toBe(false);
    // Must have no effect: if it led away, the value below would not be found in view.
    await press('Retour');
    expect(getField().props.value).toBe('700 €');
    await button(DECLARE);
    expect((await readDeclared()).turnover.zelto.turnoverServices.ht).toBe(700);
  });

  test('stay on their page when a save is refused, and are saved by the next press', async () => {
    await openForm();
    fireEvent.changeText(getField(), '700 €');
    // Applies to one request only, so the second press of the same button gets through without any
    // further typing.
    await app.sandbox.fail({ method: 'PATCH', path: '*/records', status: 500, once: true });
    await press('Suivant');
    await waitFor(() => expect(readAlert()).toBe(AGENCY_ALERT));
    expect(getField().props.value).toBe('700 €');
    expect((await readDeclared()).turnover.zelto.turnoverServices.ht).toBe(0);
    await press('Suivant');
    await button(DECLARE);
    expect((await readDeclared()).turnover.zelto.turnoverServices.ht).toBe(700);
  });

  test.each([
    ['typed', {}, '1.50 €'],
    ['declared before', { lastRecord: 'Declared', charges: 'with cents' }, '6 191,04 €'],
  ])('wait for whole euros, and say so: %s', async (origin, choice, shown) => {
    const REASON = 'Saisissez un montant entier, sans point ni virgule';
    await openFunnel(choice);
    await press(START);
    await findForm();
    if (origin === 'typed') {
      // Types key by key, as the field receives its whole text each time. The last text, '1.500',
      // must be refused, which is why '1.50 €' is expected.
      for (const text of ['1', '1.', '1.5', '1.50', '1.500']) fireEvent.changeText(getField(), `${text} €`);
    }
    expect(getField().props.value).toBe(shown);
    await screen.findByText(REASON);
    // The charges are there by then.
    await screen.findByText(/^[\d ,]+€$/);
    expect(await button('Suivant')).toBeDisabled();
    fireEvent.changeText(getField(), '1500 €');
    expect(screen.queryByText(REASON)).toBeNull();
    await press('Suivant');
    await button(DECLARE);
    expect((await readDeclared()).turnover.zelto.turnoverServices.ht).toBe(1500);
  });

  test('are not taken back by a load of the periods that began before their save', async () => {
    await openForm();
    // The reply is held back for two seconds after the load was asked, so it arrives after the
    // save and still carries the amounts from before it.
    await app.sandbox.fail({ method: 'GET', path: '*/records', replyDelay: 2000, once: true });
    const before = await countRequests('GET', '/records');
    const load = app.run(fetchCorporateTdaeRecords());
    // Makes sure that the load has reached the server before anything is saved; otherwise its
    // answer could already contain the 700.
    await waitFor(async () => expect(await countRequests('GET', '/records')).toBe(before + 1));
    fireEvent.changeText(getField(), '700 €');
    await press('Suivant');
    await button(DECLARE);
    await act(async () => void (await load));
    // Leaves time for whatever follows the late answer. The store is checked then, because the
    // server has the 700 in either case.
    await act(() => wait(600));
    expect(showInStore().turnover.zelto.turnoverServices.ht).toBe(700);
  });
});

describe('the estimate of an account', () => {
  const search = 'finds credits';

  test('changes what was declared as estimated, and neither what was typed nor what is being typed', async () => {
    const estimate = await openFunnel({ search }, (estimated) => {
      // Declares two types as estimated and a third with 900. The fourth, called cleared below, is
      // in the estimate but not declared, which counts as a 0 given by the customer.
      const [left, alsoLeft, typed] = typesOf(estimated);
      return { zelto: makeSet({ [left]: estimated[left], [alsoLeft]: estimated[alsoLeft], [typed]: 900 }) };
    });
    const [left, alsoLeft, typed, cleared] = typesOf(estimate);
    await press(START);
    await passPayments(left);
    // The type left is gone because its payments were excluded, and cleared is missing because
    // readForm leaves out zeros.
    expect(readForm()).toEqual({ [alsoLeft]: estimate[alsoLeft], [typed]: 900 });
    typeAmount(cleared, 50);
    await press('Retour');
    await findPayments();
    // One payment comes back for left, so its field must follow with just that amount, while 900
    // and 50 stay as typed.
    const corrected = { [left]: include(left), [typed]: 900, [cleared]: 50 };
    await passPayments();
    expect(readForm()).toEqual({ ...corrected, [alsoLeft]: estimate[alsoLeft] });
    await press('Suivant');
    await button(DECLARE);

    // Between two visits, as from the list of an account.
    act(() => navigationRef.goBack());
    // Changes the estimate while the funnel is closed. At the next visit alsoLeft must vanish, as
    // it was still declared as estimated.
    exclude(alsoLeft);
    await beginDeclaration();
    await press(START);
    await passPayments();
    expect(readForm()).toEqual(corrected);
  });

  test.each([
    ['never declared', undefined],
    ['declared', (estimate: Amounts) => ({ zelto: makeSet(estimate) })],
  ])('leaves a typed 0, at the next visit of a period that was %s, too', async (_status, declare) => {
    const estimate = await openFunnel({ search }, declare);
    const [cleared] = typesOf(estimate);
    // The estimate without the type that is set to 0, which is what the form must show from then
    // on.
    const { [cleared]: _former, ...rest } = estimate;
    await press(START);
    await passPayments();
    expect(readForm()).toEqual(estimate);
    typeAmount(cleared, 0);
    await press('Suivant');
    await button(DECLARE);

    await press('Retour');
    await press('Retour');
    await findPayments();
    // Gives the cleared type a payment again, so a new estimate has an amount for it. The typed 0
    // must win over it, here and at the next visit.
    include(cleared);
    await passPayments();
    expect(readForm()).toEqual(rest);

    act(() => navigationRef.goBack());
    await beginDeclaration();
    await press(START);
    await passPayments();
    expect(readForm()).toEqual(rest);
  });

  test('changes what was left as estimated, and nothing typed, though nobody learned that it was saved', async () => {
    const estimate = await openFunnel({ search });
    const [left, typed, cleared] = typesOf(estimate);
    await press(START);
    await passPayments();
    typeAmount(typed, 900);
    typeAmount(cleared, 0);
    // The server saves, but its reply is lost. The application shows an error and must later tell
    // typed from estimated amounts by the saved record.
    await app.sandbox.fail({ method: 'PATCH', path: '*/records', carriedOut: true, lost: true, once: true });
    await press('Suivant');
    await waitFor(() => expect(readAlert()).toBe(AGENCY_ALERT));

    // The application is closed, and opened again later.
    act(() => navigationRef.goBack());
    await act(() => app.run(fetchCorporateTdaeRecords()));
    exclude(left);
    await beginDeclaration();
    await press(START);
    await passPayments();
    // An undefined value counts as absent for toEqual, so left and cleared are expected to be
    // missing: one through the excluded payments, the other through the typed 0.
    expect(readForm()).toEqual({ ...estimate, [left]: undefined, [typed]: 900, [cleared]: undefined });
  });

  test('fills in the form of a place that is switched on, whatever was typed there before', async () => {
    const estimate = await openFunnel({ search }, () => ({ others: amounts(100) }));
    // Only cash was declared, so the own account begins switched off.
    expect(await screen.findByRole('switch', { name: OWN_SWITCH })).not.toBeChecked();
    await flip(OWN_SWITCH);
    await press(START);
    await passPayments();
    expect(readForm()).toEqual(estimate);
    for (const type of typesOf(estimate)) typeAmount(type, 0);
    await press('Suivant');
    await screen.findByText(/^Veuillez saisir le détail/);
    expect(readForm()).toEqual({ turnoverServices: 100 });

    // Goes from cash over the form and the list back to the choice.
    for (const _page of [1, 2, 3]) await press('Retour');
    await flip(OWN_SWITCH);
    await press(START);
    await screen.findByText(/^Veuillez saisir le détail/);
    await press('Retour');
    // Switched off and on again, the place must be filled in from the estimate; the zeros typed
    // above don't survive.
    await flip(OWN_SWITCH);
    await press(START);
    await passPayments();
    expect(readForm()).toEqual(estimate);
  });

  test.each([
    ['the form', 'Suivant', false],
    ['the summary', DECLARE, false],
    ['the list of another account', 'Suivant', true],
  ])('is asked for anew when a payment gets another answer while %s stands there', async (...row) => {
    const [page, inView, hasOther] = row;
    const estimate = await openFunnel({ search });
    const [type] = typesOf(estimate);
    if (hasOther) {
      await flip('Comptes connectés');
      fireEvent.press(await screen.findByRole('checkbox', { name: 'Crédit Horizon' }));
    }
    await press(START);
    await passPayments();
    // From the form, this leads to the summary or, with a second account chosen, to the list of
    // that account.
    if (page !== 'the form') await press('Suivant');
    if (hasOther) await findPayments();
    await button(inView);
    // As in the tab of the accounts.
    const [payment] = readPayments();
    await act(() => app.run(getTransactionComplementaryInfo(payment)));
    await act(() => app.run(updateTransactionNote(payment, 'Acompte')));
    // The first look at a new payment makes its notes.
    const seen = { ...payment, id: `${OWN}-new`, complementaryInformations: {} };
    // Neither the note nor this first look changes the turnover, so the page must still be
    // standing afterwards.
    act(() => void app.store.dispatch(updateCreditTransactionIsTurnover(seen, true)));
    await button(inView);

    // Answers of the own account now take 500 ms to be saved. The estimate asked for below must
    // contain them all the same.
    await app.sandbox.fail({ method: 'PUT', path: `*${OWN}-*`, delay: 500 });
    exclude(type);
    // Checked without waiting: the page has to go as soon as the answer is given, back to the
    // choice with its START button.
    expect(screen.queryByRole('button', { name: inView })).toBeNull();
    await press(START);
    await passPayments();
    expect(readForm()).toEqual({ ...estimate, [type]: undefined });
  });

  test.each(['the form', 'the choice of accounts'])(
    'is asked for anew also for a payment that was sorted before, and is on no list: at %s',
    async (page) => {
      const estimate = await openFunnel({ search });
      const [type] = typesOf(estimate);
      await press(START);
      await findPayments();
      const payment = readPayments().find(({ turnoverType }) => `turnover${turnoverType}` === type)!;
      act(() => navigationRef.goBack());
      // From here on the search finds nothing, so the payment picked above is no longer on a list.
      await app.sandbox.act('set-declaration', { corporateId, status: 'Accepted', search: 'finds none' });
      await beginDeclaration();
      await press(START);
      await findForm();
      await act(() => app.run(getTransactionComplementaryInfo(payment)));
      // The payment is in the store only after its details were loaded, and the later updates need
      // that version of it.
      const opened = selectTransaction(OWN, payment.id)(app.getState())!;
      await act(() => app.run(updateTransactionNote(opened, 'Acompte')));
      expect(readForm()).toEqual(estimate);

      // From the form the funnel has to return to the choice by itself; in the other case the
      // customer is already there when the answer changes.
      if (page !== 'the form') await press('Retour');
      await act(() => app.run(updateCreditTransactionIsTurnover(opened, false)));
      await press(START);
      await findForm();
      // The payment may not be the only one of its type, so only a change is expected, not a
      // certain amount.
      expect(readForm()).not.toEqual(estimate);
    },
  );

  test('is asked for until it comes, or the customer types the amounts', async () => {
    const ESTIMATED = /^Montant estimé par Zelto/;
    const [excluded, ...others] = typesOf(await openFunnel({ search }));
    await press(START);
    await findPayments();
    // Without "once", each request for an estimate fails until stopFailing is called.
    await app.sandbox.fail({ path: '*/turnover/estimate', status: 500 });
    exclude(excluded);
    await press('Suivant');
    await waitFor(() => expect(readAlert()).toBe(AGENCY_ALERT));
    await findPayments();
    await app.sandbox.stopFailing();
    await press('Suivant');
    await findForm();
    expect(typesOf(readForm())).toEqual(others);
    expect(screen.getAllByText(ESTIMATED)).not.toHaveLength(0);
    // A 0 typed against an estimate, which would normally last. It is overruled below by zeros
    // typed when there was no estimate.
    typeAmount(others[0], 0);
    await press('Suivant');
    await button(DECLARE);

    await press('Retour');
    await press('Retour');
    await app.sandbox.fail({ path: '*/turnover/estimate', status: 500 });
    await press('Suivant');
    await press('Saisir les montants');
    await press("J'ai compris");
    await findForm();
    expect(screen.queryAllByText(ESTIMATED)).toHaveLength(0);
    for (const type of others) typeAmount(type, 0);
    await press('Suivant');
    await button(DECLARE);

    // Who had no estimate has said nothing against it.
    await app.sandbox.stopFailing();
    act(() => navigationRef.goBack());
    await beginDeclaration();
    await press(START);
    await passPayments();
    // The first of the others is back too: the last zeros were typed without an estimate, so they
    // don't hold against a new one.
    expect(typesOf(readForm())).toEqual(others);
  });

  test('counts what the customer says of a payment, however late', async () => {
    const estimate = await openFunnel({ search });
    const [type] = typesOf(estimate);
    await press(START);
    await findPayments();
    exclude();

    // While the estimate is on its way, the customer opens one more payment.
    await waitFor(async () => expect(await button('Suivant')).toBeEnabled());
    // Holds back the estimate that was asked for before the exclusion below. The funnel must not
    // go on with it, but return to the list.
    await app.sandbox.fail({ path: '*/turnover/estimate', delay: 500, once: true });
    await press('Suivant');
    act(() => navigationRef.navigate('MODAL_CONTACT_SUPPORT'));
    await app.sandbox.fail({ method: 'PUT', path: `*${OWN}-*`, delay: 500 });
    exclude(type);
    act(() => navigationRef.goBack());
    await findPayments();
    await press('Suivant');
    await waitFor(() => expect(getField(type).props.value).toBe('0 €'));
    await press('Suivant');
    await button(DECLARE);

    await press('Retour');
    await press('Retour');
    await findPayments();
    const added = include(type);
    await press('Suivant');
    // Waits, because the field shows its former amount until the new estimate has come.
    await waitFor(() => expect(readForm()[type]).toBe(added));
    await press('Suivant');
    await press(DECLARE);
    await screen.findByText('Modifier ma déclaration');
    expect((await readDeclared()).turnover.zelto).toEqual(makeSet({ ...estimate, [type]: added }));
  });
});

// In the cash row the own account begins switched on at both visits and is switched off each time.
// Cash is switched on once; at the second visit the typed amount has already turned it on.
test.each([
  ['the own account', 'zelto', [], []],
  ['cash', 'others', [OWN_SWITCH, 'Autre(s) compte(s) ou espèces'], [OWN_SWITCH]],
] as const)('what is typed for %s and saved late counts, though the customer begins anew', async (...row) => {
  const [, place, switches, switchesAgain] = row;
  const estimate = await openFunnel();
  for (const name of switches) await flip(name);
  await press(START);
  await findForm();
  typeAmount('turnoverServices', 4000);
  await app.sandbox.fail({ method: 'PATCH', path: '*/records', delay: 800, once: true });
  await press('Suivant');
  // Leaves while the save is still on its way, so the second visit begins before the server has
  // confirmed the 4000.
  act(() => navigationRef.goBack());

  await beginDeclaration();
  for (const name of switchesAgain) await flip(name);
  await press(START);
  await findForm();
  await press('Suivant');
  await press(DECLARE);
  await screen.findByText('Modifier ma déclaration');
  // Spreading false adds nothing, so cash expects the 4000 alone, and the own account its other
  // estimated types as well.
  expect((await readDeclared()).turnover).toEqual({
    zelto: NO_TURNOVER,
    others: NO_TURNOVER,
    [place]: makeSet({ ...(place === 'zelto' && estimate), turnoverServices: 4000 }),
  });
});

test.each([
  ['save', 'PATCH', '*/records', START],
  ['declaration', 'POST', '*/declare', DECLARE],
])(
  'a %s that fails is told in whichever tab the customer is by then',
  async (_order, method, path, label) => {
    await openFunnel();
    await act(() => app.run(fetchCorporateOffer()));
    const params = { sortKey: tdaeRecord.sortKey };
    const funnel = { screen: 'TDAE_DECLARATION_FUNNEL_ACCOUNT_SELECTION', params } as const;
    const showTab = (tab: object) =>
      act(() => navigationRef.navigate('APP', { screen: 'TABBAR', params: tab } as never));
    act(() => navigationRef.goBack());
    showTab({ screen: 'TABBAR_SERVICES', params: funnel });
    // Without the own account no form is left, so START leads straight to the summary and itself
    // sends the save that is to fail.
    await flip('Compte Zelto');
    if (label === DECLARE) await press(START);
    // The 300 ms let the customer reach the other tab before the failure arrives.
    await app.sandbox.fail({ method, path, delay: 300, status: 500 });
    await press(label);
    showTab({ screen: 'TABBAR_HOME' });
    await waitFor(() => expect(readAlert()).toBe(AGENCY_ALERT));
    expect(openScreens()).toMatch('TABBAR_HOME');
  },
);

test('an account keeps its typed amounts when one before it is no longer declared', async () => {
  await openFunnel();
  await flip('Comptes connectés');
  fireEvent.press(await screen.findByRole('checkbox', { name: 'Crédit Horizon' }));
  await press(START);
  await screen.findByText(/encaissé sur votre compte Zelto/);
  await press('Suivant');
  await screen.findByText(/encaissé sur votre compte Crédit Horizon/);
  fireEvent.changeText(getField(), '700 €');
  await press('Retour');
  await press('Retour');
  // Crédit Horizon moves from the second form to the first. Its 700 must follow the account and
  // not the position of the page.
  await flip('Compte Zelto');
  await press(START);
  await screen.findByText(/encaissé sur votre compte Crédit Horizon/);
  expect(getField().props.value).toBe('700 €');
});

// The total is what the account had plus cash: 2000 + 100 before a visit, 2000 + 0 during one.
test.each([
  ['before', 100, '2 100€ HT'],
  // As in the tab of the accounts, while the declaration stays open in its own.
  ['during', 0, '2 000€ HT'],
])(
  'what was declared for an account that is disconnected %s a visit joins what no account has seen',
  async (time, cash, total) => {
    await openFunnel({}, () => ({
      others: amounts(cash),
      externalAccounts: [{ accountId: ATELIER, ...amounts(2000) }],
    }));
    if (time === 'before') act(() => navigationRef.goBack());
    await act(() => app.run(deleteAccount({ accountId: ATELIER })));
    if (time === 'before') await beginDeclaration();
    await press(START);
    await screen.findByText(/^Veuillez saisir le détail/);
    expect(readForm()).toEqual({ turnoverServices: 2000 + cash });
    await press('Suivant');
    await screen.findByText(total);
  },
);

test('what was typed for a bank that is disconnected goes with it while nothing is declared', async () => {
  await openFunnel();
  await flip(OWN_SWITCH);
  await flip('Comptes connectés');
  fireEvent.press(await screen.findByRole('checkbox', { name: 'Crédit Horizon' }));
  await press(START);
  await findForm();
  typeAmount('turnoverServices', 2000);
  await press('Suivant');
  await screen.findByText('2 000€ HT');
  await press('Retour');
  await press('Retour');
  // As in the tab of the accounts, while the declaration stays open in its own.
  await act(() => app.run(deleteAccount({ accountId: ATELIER })));
  // Unlike declared amounts, typed ones don't move to cash when their account goes, so this switch
  // stays off and the declaration ends up empty.
  expect(await screen.findByRole('switch', { name: 'Autre(s) compte(s) ou espèces' })).not.toBeChecked();
  await press(START);
  await press(DECLARE);
  await screen.findByText('Modifier ma déclaration');
  expect((await readDeclared()).turnover).toEqual({
    zelto: NO_TURNOVER,
    others: NO_TURNOVER,
    externalAccounts: [],
  });
});

test('a declared period begins with its places also when the accounts come late', async () => {
  await openFunnel({}, () => ({ zelto: amounts(700) }));
  act(() => {
    navigationRef.goBack();
    // Empties the accounts between two visits, so the funnel opens without any and receives them
    // only after the choice is shown.
    app.store.dispatch(setAccounts([]));
  });
  await beginDeclaration();
  await act(() => app.run(fetchAccounts()));
  expect(await screen.findByRole('switch', { name: OWN_SWITCH })).toBeChecked();
});

test('a search that never ends can be replaced by typing', async () => {
  await openFunnel({ search: 'never ends' });
  await press(START);
  await press('Saisir les montants');
  await screen.findByText('Récupération du chiffre d’affaires impossible');
  await press("J'ai compris");
  await findForm();
});

test('a search that fails while the customer is elsewhere is told of when they come back, once', async () => {
  await openFunnel({ search: 'fails later' });
  await app.sandbox.fail({ path: '*/uncategorizedTransactions', delay: 150 });
  await press(START);
  // The search must have begun before the customer leaves, or its failure would not happen
  // elsewhere.
  await waitFor(() => expect(app.getState().tdae.notCategorizedTransactions[OWN]).toBeDefined());
  act(() => navigationRef.navigate('SETTINGS_HELP_ASSISTANCE'));
  await waitFor(() => expect(app.getState().tdae.notCategorizedTransactions[OWN]?.status).toBe('Error'));
  // Gives a modal time to open; without the wait, the check below would pass before one could
  // appear. The same holds for the second wait.
  await act(() => wait(50));
  expect(openScreens()).toMatch(/SETTINGS_HELP_ASSISTANCE\)$/);

  act(() => navigationRef.goBack());
  await press("J'ai compris");
  await findForm();
  await act(() => wait(50));
  expect(openScreens()).not.toMatch('MODAL_TDAE');
});

test('a declaration that was left open in the tab of the services begins anew after one elsewhere', async () => {
  const estimate = await openFunnel({ search: 'finds credits' });
  await act(() => app.run(fetchCorporateOffer()));
  const funnel = {
    screen: 'TDAE_DECLARATION_FUNNEL_ACCOUNT_SELECTION',
    params: { sortKey: tdaeRecord.sortKey },
  } as const;
  const tab = { screen: 'TABBAR', params: { screen: 'TABBAR_SERVICES', params: funnel } };
  act(() => {
    navigationRef.goBack();
    navigationRef.navigate('APP', tab as never);
  });
  await press(START);
  await passPayments();
  expect(readForm()).toEqual(estimate);

  // Opens a second declaration above the one left at its form in the tab. After going back, START
  // can be pressed there only if the tab has returned to the choice.
  await beginDeclaration();
  act(() => navigationRef.goBack());
  await press(START);
  await passPayments();
  expect(readForm()).toEqual(estimate);
});

test('two presses declare once, nobody leaves meanwhile, and the details take the place of the funnel', async () => {
  await openFunnel();
  await flip('Compte Zelto');
  await press(START);
  await waitFor(async () => expect(await button(DECLARE)).toBeEnabled());
  // Keeps the declaration waiting for 300 ms, so that the second press and both attempts to leave
  // fall into that time.
  await app.sandbox.fail({ method: 'POST', path: '*/declare', delay: 300 });
  const declare = await button(DECLARE);
  // Both presses share one act, so the second comes before React can draw the button as disabled.
  // The helper press isn't used, as it would wait for an enabled button.
  act(() => {
    fireEvent.press(declare);
    fireEvent.press(declare);
  });
  await press('Retour');
  act(() => navigationRef.goBack());
  expect(openScreens()).toMatch(/TDAE_DECLARATION_FUNNEL_ACCOUNT_SELECTION\)\)$/);
  expect(declare).toBeOnTheScreen();
  await button('Modifier ma déclaration');
  // It slides away.
  fireEvent.press(declare);
  expect(openScreens()).toMatch(/SERVICES_ROOT\(TDAE_DECLARATION_DETAILS\)\)$/);
  expect(await countRequests('POST', '/declare')).toBe(1);
});

/**
 * The page holds this text in capitals itself, so the label has to be converted before an exact
 * match.
 */
const SUM = 'Montant total déclaré'.toUpperCase();
// Charges of 312.5 on a declared period are to be paid while it is in progress and have expired
// once it is archived. With charges of 0 the declaration is complete in both states, and an
// archived period offers no action.
test.each<[TDAEState, TDAERecordStatus, number | undefined, string, string[]]>([
  [
    'InProgress',
    'Declared',
    312.5,
    "À payer avant le Aujourd'hui",
    ['Modifier ma déclaration', 'Autoriser le prélèvement'],
  ],
  ['InProgress', 'Declared', 0, 'Déclaration effectuée', ['Modifier ma déclaration']],
  ['InProgress', 'Paid', 312.5, 'Prélèvement autorisé', ['Modifier ma déclaration']],
  ['Archived', 'Declared', 0, 'Déclaration effectuée', []],
  ['Archived', 'Declared', 312.5, 'Déclaration expirée', []],
  ['Archived', 'Paid', 312.5, "Prélevé le Aujourd'hui", []],
])('details: %s, %s, charges of %s: "%s", %j', async (state, status, totalAmount, line, actions) => {
  // Ends today, so that the lines show "Aujourd'hui" whatever the day the tests run.
  const endDate = dayjs().format('YYYY-MM-DD');
  const record = {
    sortKey: 'period',
    state,
    status,
    totalAmount,
    totalTurnover: 1250.5,
    endDate,
  } as TdaeRecord;
  showNavigators(app.store);
  act(() => {
    app.store.dispatch(setTdaeRecords([record]));
    navigationRef.navigate('SERVICES_ROOT', {
      screen: 'TDAE_DECLARATION_DETAILS',
      params: { tdaeRecord: record },
    });
  });
  await screen.findAllByText(line);
  expect(screen.getByText(SUM)).toBeOnTheScreen();
  expect(screen.getByText(`${totalAmount}€`)).toBeOnTheScreen();
  expect(screen.getByText('1250.5€')).toBeOnTheScreen();
  const labels = screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel);
  // Other buttons of the page are filtered out first; what remains must match in order too.
  expect(labels.filter((label) => /^(Modifier|Autoriser)/.test(label))).toEqual(actions);
});

test.each(['TABBAR', 'SERVICES_ROOT'] as const)(
  'the details lead back to the service’s home, once: in %s',
  async (place) => {
    await openFunnel({ lastRecord: 'Declared' });
    await act(() => app.run(fetchCorporateOffer()));
    const details = { screen: 'TDAE_DECLARATION_DETAILS', params: { tdaeRecord } } as const;
    act(() => {
      navigationRef.goBack();
      if (place === 'TABBAR') {
        navigationRef.navigate('APP', {
          screen: 'TABBAR',
          params: { screen: 'TABBAR_SERVICES', params: details },
        } as never);
      } else navigationRef.navigate('SERVICES_ROOT', details);
    });
    await screen.findByText('Modifier ma déclaration');
    // The page may offer both ways out or one of them, depending on where it is shown; the first
    // is taken.
    fireEvent.press(screen.getAllByRole('button', { name: /^(Retour|Fermer)$/ })[0]);
    await waitFor(() => expect(openScreens()).not.toMatch('TDAE_DECLARATION_DETAILS'));
    // Counts the name in the list of open screens, so a home opened a second time above the first
    // would be noticed.
    expect(openScreens().match(/SERVICES_TDAE/g)).toHaveLength(1);
  },
);
