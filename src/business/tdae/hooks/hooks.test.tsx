/*
 * Renders the hooks of the declaration against a started application and its sandbox service, then
 * checks what they return, which alert the store holds and which modal is open. One application
 * and store serve the whole run, so state carries over from test to test unless a test resets the
 * sandbox, clears the alert or overwrites the records. Delays and failures are set in the sandbox
 * before the request they are meant for.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { fetchUserCorporate } from '@/business/corporate/corporateActions';
import { useFetchTdaeNotCategorizedTransactions } from '@/business/tdae/hooks/useFetchTdaeNotCategorizedTransactions';
import { useFetchTdaeTurnoverChargeEstimate } from '@/business/tdae/hooks/useFetchTdaeTurnoverChargeEstimate';
import { useGetTdaeTurnoverEstimate } from '@/business/tdae/hooks/useGetTdaeTurnoverEstimate';
import { useIsAccountTransactionsAllCategorized } from '@/business/tdae/hooks/useIsAccountTransactionsAllCategorized';
import { useShowDeclareTdaeNotification } from '@/business/tdae/hooks/useShowDeclareTdaeNotification';
import { useTdaeHandleError } from '@/business/tdae/hooks/useTdaeHandleError';
import { fetchCorporateTdaeRecords } from '@/business/tdae/tdaeActions';
import type { TDAERecordStatus, TDAEStatus } from '@/business/tdae/tdaeConstants';
import { NO_TURNOVER } from '@/business/tdae/tdaeDeclaration';
import { setTdaeInformation, setTdaeRecords } from '@/business/tdae/tdaeSlice';
import type { TdaeCorporateInfo, TdaeRecord } from '@/business/tdae/tdaeTypes';
import { deleteAlertMessage, selectAlert } from '@/core/alerts/alertSlice';
import { collectReports } from '@/testing/collectReports';
import { openScreens, showNavigators } from '@/testing/showNavigators';
import { type Application, startApplication } from '@/testing/startApplication';

// Jest hoists this call above the imports, so the hooks read the short delay when they load.
// Polling then fits in the one second that waitFor allows by default; the other constants stay
// real.
jest.mock('@/business/tdae/tdaeConstants', () => ({
  ...jest.requireActual('@/business/tdae/tdaeConstants'),
  TDAE_JOB_POLL_DELAY_MS: 60,
}));

/**
 * Compared with toBe, so it has to match the French text to the letter, the curly apostrophe
 * included.
 */
const ALERT = 'Une erreur est survenue lors de notre connexion à l’Urssaf.';
const accountId = 'account-10000004';
const aggregatedId = 'account-thomas-atelier';

let app: Application;
/**
 * Reads the store at render time, which is why it can be defined before beforeAll has filled app.
 */
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={app.store}>{children}</Provider>;
beforeAll(async () => {
  collectReports();
  app = await startApplication();
});
afterAll(() => app.stop());

describe('the pages of the accounts', () => {
  let tdaeRecord: TdaeRecord;
  beforeEach(async () => {
    await app.sandbox.reset();
    await app.signIn('thomas@mail.example');
    await app.run(fetchUserCorporate());
    tdaeRecord = (await app.run<TdaeRecord[]>(fetchCorporateTdaeRecords())).at(-1)!;
    // Comes last, so that an alert found by a test was raised by that test and not by the one
    // before or by this preparation.
    app.store.dispatch(deleteAlertMessage());
  });

  // The account stays fixed for the life of a page; rerender changes only whether it is in view.
  const showPage = (id: string, isInViewPort: boolean) =>
    renderHook(
      (props: { isInViewPort: boolean }) =>
        useFetchTdaeNotCategorizedTransactions({ tdaeRecord, accountId: id, ...props }),
      { wrapper, initialProps: { isInViewPort } },
    );
  const isLoading = ({ result }: ReturnType<typeof showPage>) =>
    result.current.isNotCategorizedTransactionsInitializationLoading;
  const countSearches = async () =>
    (await app.sandbox.requests()).filter(({ path }) => path.endsWith('/uncategorizedTransactions')).length;

  test('search once each, when they come into view; one that another ended searches again', async () => {
    const own = showPage(accountId, true);
    const aggregated = showPage(aggregatedId, false);
    // A page out of view that has not searched yet counts as loading too.
    expect([isLoading(own), isLoading(aggregated)]).toEqual([true, true]);

    // The first page leaves while its search is running and the second starts its own. The first
    // stops loading without a result, and the null title shows that being replaced isn't told to
    // the user as a failure.
    own.rerender({ isInViewPort: false });
    aggregated.rerender({ isInViewPort: true });
    await waitFor(() => expect(isLoading(own)).toBe(false));
    expect(selectAlert(app.getState()).title).toBeNull();
    await waitFor(() => expect(isLoading(aggregated)).toBe(false));
    expect(aggregated.result.current.categorizedTransactionsList).not.toHaveLength(0);

    // The interrupted search didn't count as done, so coming back into view starts it again.
    own.rerender({ isInViewPort: true });
    expect(isLoading(own)).toBe(true);
    await waitFor(() => expect(isLoading(own)).toBe(false));
    expect(own.result.current.notCategorizedTransactionsList).not.toHaveLength(0);
    // Taken once both pages have their results: leaving and coming back must then add no request.
    const count = await countSearches();
    own.rerender({ isInViewPort: false });
    own.rerender({ isInViewPort: true });
    expect(await countSearches()).toBe(count);
  });

  test('tell of a failed search, and can start it again', async () => {
    // With once, only the first search fails, and the restart below gets through.
    await app.sandbox.fail({ path: '/services/*/uncategorizedTransactions', status: 500, once: true });
    const page = showPage(accountId, true);
    const summary = renderHook(() => useIsAccountTransactionsAllCategorized(), { wrapper });
    const judge = () => summary.result.current.isAccountTransactionsAllCategorized(accountId);
    await waitFor(() => expect(isLoading(page)).toBe(false));
    expect(selectAlert(app.getState()).title).toBe(ALERT);
    // After a failure nothing is known about the transactions, so an absent list must not pass for
    // one that is all categorized.
    expect(judge()).toEqual({ isTransactionsAllCategorized: false, shouldSkipCategorization: false });

    await app.sandbox.act('set-declaration', { corporateId: 'corporate-thomas', search: 'finds none' });
    // The void drops the promise, which keeps act synchronous. The next line can then still see
    // the loading state before the search ends.
    act(() => void page.result.current.restartNotCategorizedTransactionsInitialization());
    expect(isLoading(page)).toBe(true);
    await waitFor(() => expect(isLoading(page)).toBe(false));
    expect(judge()).toEqual({ isTransactionsAllCategorized: true, shouldSkipCategorization: true });
  });

  test('get the account’s turnover, or nothing when it can’t be had or another page’s request replaced theirs', async () => {
    const { sortKey } = tdaeRecord;
    const [own, aggregated] = [accountId, aggregatedId].map((id) =>
      renderHook(() => useGetTdaeTurnoverEstimate({ sortKey, accountId: id }), { wrapper }),
    );
    // The delay keeps the first request pending while the second starts; without it the first
    // could finish before anything replaced it.
    await app.sandbox.fail({ path: '/services/*/estimate', delay: 50 });
    await act(async () => {
      // Deliberately not awaited here, so that both requests overlap. Its promise still resolves,
      // with null rather than a rejection.
      const replaced = own.result.current.fetchTurnoverEstimate();
      const latest = await aggregated.result.current.fetchTurnoverEstimate();
      expect(await replaced).toBeNull();
      expect(latest).toEqual(app.getState().tdae.turnoverEstimates[aggregatedId]);
    });
    expect(aggregated.result.current.turnoverEstimate).not.toEqual(NO_TURNOVER);
    expect(own.result.current).toMatchObject({
      isLoadingTurnoverEstimate: false,
      turnoverEstimate: NO_TURNOVER,
    });

    // Set without once, so it holds for later estimates as well. This page already had a turnover,
    // so finding NO_TURNOVER afterwards proves that a failure clears the old figure.
    await app.sandbox.fail({ path: '/services/*/estimate', status: 500 });
    await act(async () => {
      expect(await aggregated.result.current.fetchTurnoverEstimate()).toBeNull();
    });
    expect(aggregated.result.current.turnoverEstimate).toEqual(NO_TURNOVER);
    expect(selectAlert(app.getState()).title).toBe(ALERT);
  });
});

// Stands outside the group above, so it has to reset, sign in and fetch the corporate itself.
test('two pages that ask at the same time both get the charges', async () => {
  await app.sandbox.reset();
  await app.signIn('thomas@mail.example');
  await app.run(fetchUserCorporate());
  const request = { date: '2026-10-01T12:00:00.000Z', turnoverDetail: NO_TURNOVER };
  await app.sandbox.fail({ path: '/services/*/estimate', delay: 50 });
  const [form, summary] = [1, 2].map(() =>
    renderHook(() => useFetchTdaeTurnoverChargeEstimate(), { wrapper }),
  );
  act(() => form.result.current.updateChargeEstimate(request));
  act(() => summary.result.current.updateChargeEstimate(request));
  // Unlike the turnover requests, the later one must not cancel the earlier: both pages finish
  // without an error.
  for (const page of [form, summary]) {
    await waitFor(() => expect(page.result.current.isChargeEstimateLoading).toBe(false));
    expect(page.result.current.error).toBeNull();
  }
  // The same request again must not go back to loading, since its charges are already there.
  act(() => form.result.current.updateChargeEstimate(request));
  expect(form.result.current.isChargeEstimateLoading).toBe(false);
});

// The fourth code differs from the first only by a trailing underscore, which shows that codes
// match whole and not by prefix. The last row has no error at all.
test.each([
  ['tdae_urssaf_mandate_not_found', 'MODAL_TDAE_MANDATE_ALREADY_CANCELLED_ERROR'],
  ['tdae_urssaf_unknown_account', 'MODAL_TDAE_CANCEL_UNKNOWN_ACCOUNT_ERROR'],
  ['tdae_urssaf_mandate_not_found_info_status_has_been_set_to_refused', 'MODAL_TDAE_UNKNOWN_MANDATE_ERROR'],
  ['tdae_urssaf_mandate_not_found_', undefined],
  [undefined, undefined],
])('the failure "%s" opens %s', (code, modal) => {
  app.store.dispatch(deleteAlertMessage());
  showNavigators(app.store);
  const { result } = renderHook(() => useTdaeHandleError(), { wrapper });
  // The service says beside its code what the user may read.
  const refusal = { message: 'Une erreur est survenue', rawData: { error: { message: code } } };
  act(() => result.current.handleTdaeError(code && refusal));
  // With a modal, its name must end the list of open screens. Without one, the pattern allows
  // nothing after the closing bracket of APP.
  expect(openScreens()).toMatch(modal ? new RegExp(` ${modal}$`) : /^APP\([^)]*\)$/);
  expect(selectAlert(app.getState()).title).toBe(modal ? null : ALERT);
});

// The reminder needs an accepted status and a period to declare; a declared period beside an
// undeclared one hides it, and so does an empty list.
test.each<[TDAEStatus, TDAERecordStatus[], boolean, boolean]>([
  ['Accepted', ['NotDeclared'], true, false],
  ['Accepted', ['NotDeclared', 'NotDeclared', 'NotDeclared'], true, true],
  ['Accepted', ['NotDeclared', 'Declared'], false, false],
  ['Accepted', ['NotOpen'], false, false],
  ['Accepted', [], false, false],
  ['Refused', ['NotDeclared'], false, false],
])('%s with the periods %j: reminder %s, of several %s', (status, statuses, isShown, isOfSeveral) => {
  // Undeclared but archived, and put first in the store. In the first row two records are thus
  // undeclared, yet "several" stays false and the record to declare is the one in progress.
  const archived = { sortKey: 'old', state: 'Archived', status: 'NotDeclared' } as TdaeRecord;
  const records = statuses.map(
    (each, index) => ({ sortKey: `${index}`, state: 'InProgress', status: each }) as TdaeRecord,
  );
  app.store.dispatch(setTdaeInformation({ status } as TdaeCorporateInfo));
  app.store.dispatch(setTdaeRecords([archived, ...records]));
  const { result } = renderHook(() => useShowDeclareTdaeNotification(), { wrapper });
  // The record is given even when the reminder is hidden, as in the refused row. With no periods
  // the expected value is undefined.
  expect(result.current).toEqual({
    showDeclareTdaeNotification: isShown,
    hasMultipleTdaeRecordsToDeclare: isOfSeveral,
    recordToDeclare: records[0] && expect.objectContaining(records[0]),
  });
});
