/*
 * Tests the steps of the KYC at three depths: plain functions through tables, hooks rendered on
 * their own, and whole pages that are pressed and typed into. All share one application: its store
 * feeds what is rendered, and its sandbox answers the requests, which a test can delay, fail or
 * list. Tests that need the user's corporate load it before they show the navigators. Pages are
 * then opened through the shared navigation ref, and openScreens tells as text which ones are
 * open.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, renderHook, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { WebView } from 'react-native-webview';
import { Provider } from 'react-redux';
import { fetchCorporateLifecycle, fetchUserCorporate } from '@/business/corporate/corporateActions';
import { selectCorporate, selectCorporateLifecycle } from '@/business/corporate/corporateSelectors';
import { setCorporate } from '@/business/corporate/corporateSlice';
import type { Corporate, CorporateLifecycle } from '@/business/corporate/corporateTypes';
import { useUbbleSession } from '@/business/corporate/hooks/useUbbleSession';
import { setAlertMessage } from '@/core/alerts/alertSlice';
import { navigationRef } from '@/core/navigation/navigationRef';
import { mayUseCamera } from '@/platform/pictures';
import { openScreens, showNavigators } from '@/testing/showNavigators';
import { shareApplication } from '@/testing/startApplication';
import { getCitySearch } from './identity/birthplace/useCitySearch';
import { useResidenceChoiceForm } from './identity/useResidenceChoiceForm';
import { getNextStep } from './summary/getNextStep';

// Jest lifts this call above the imports, so the hook under test gets the mock too. It returns
// undefined until a test gives it an answer.
jest.mock('@/platform/pictures', () => ({ mayUseCamera: jest.fn() }));

const app = shareApplication('agathe@mail.example');
const corporateId = 'corporate-agathe';

/**
 * Each row overrides only the steps it is about, so no other step can decide where the list leads.
 */
const DONE = { company: 'done', activity: 'done', identity: 'done', card: 'done' };
/**
 * False counts as an answer about the residence: the rows with it expect the pages that come after
 * that question.
 */
const ANSWERED = { isFRPerson: false };

// The last column joins the route and its nested screen with a space, and is empty if there is no
// next step. An undefined requester stands for no corporate at all. The row with
// 'onboarding_refused' shows that this action outranks a card still to do.
test.each([
  [{ company: 'in_progress', activity: 'todo' }, {}, 'KYC_COMPANY KYC_COMPANY_SOLE_PARTNER'],
  [{ activity: 'todo', identity: 'todo' }, {}, 'KYC_ACTIVITY KYC_ACTIVITY_PEDAGOGICAL_DETAILS'],
  [{ activity: undefined, identity: 'todo' }, undefined, 'KYC_IDENTITY KYC_RESIDENCE_CHOICE'],
  [{ identity: 'in_progress' }, ANSWERED, 'KYC_IDENTITY KYC_IDENTITY_BIRTHPLACE'],
  [
    { identity: 'todo' },
    { ...ANSWERED, birthplace: { countryCode: 'ITA' } },
    'KYC_IDENTITY KYC_IDENTITY_UBBLE',
  ],
  [{ identity: 'under_review', card: 'todo' }, {}, 'KYC_CARD'],
  [{ identity: 'under_review' }, {}, 'MODAL_KYC_UNDER_REVIEW'],
  [{ identity: 'additional_information_requested' }, {}, 'MODAL_KYC_INFORMATIONS_REQUESTED'],
  [{ nextAction: 'activate_card' }, {}, 'MODAL_CARD_ACTIVATION'],
  [{ nextAction: 'credit_account' }, {}, ''],
  [{ identity: 'refused' }, {}, ''],
  [{ identity: 'refused', card: 'todo', nextAction: 'onboarding_refused' }, {}, 'KYC_ONBOARDING_REFUSED'],
  [{ company: 'todo', nextAction: '' }, {}, ''],
])('with %p and the answers %p the list leads to "%s"', (change, requester, expected) => {
  // The default replaces only a missing nextAction, so the empty one of the last row is passed on
  // as it is.
  const { nextAction = 'empty', ...steps } = change as { nextAction?: string };
  const lifecycle = { KYCStepStatus: { ...DONE, ...steps }, nextAction } as unknown as CorporateLifecycle;
  // Without a next step the empty array leaves both parts undefined. The filter drops them, so the
  // result is '' and 'KYC_CARD' has no trailing space.
  const [name, params] = getNextStep(lifecycle, requester ? ({ requester } as Corporate) : null) ?? [];
  expect([name, params?.screen].filter(Boolean).join(' ')).toBe(expected);
});

// Only five digits and nothing else make a postcode: a space after or between them turns the whole
// text into a name, and it isn't trimmed.
test.each([
  ['38999', { zipCode: '38999' }],
  ['3899', { cityName: '3899' }],
  ['38999 ', { cityName: '38999 ' }],
  ['38 999', { cityName: '38 999' }],
  ['Saint-Exemple', { cityName: 'Saint-Exemple' }],
])('"%s" is looked up as %p', (text, search) => expect(getCitySearch(text)).toEqual(search));

// Each row changes the starting answers, which are a residence in France, none in the United
// States and a confirmation. Giving up France needs another residence instead, the United States
// bar the way even then, and the confirmation counts only for a company.
test.each([
  ['a person', {}, true],
  ['a person', { confirm: false }, true],
  ['a person', { isFRPerson: false }, false],
  ['a person', { isFRPerson: false, hasOtherFiscalResidences: true }, true],
  ['a person', { isUSPerson: true, hasOtherFiscalResidences: true }, false],
  ['a company', {}, true],
  ['a company', { confirm: false }, false],
])('%s that answers %p may go on: %p', (kind, answers, expected) => {
  // The hook reads the store and the navigation while it renders, so it needs both around it.
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={app.store}>
      <NavigationContainer>{children}</NavigationContainer>
    </Provider>
  );
  // The button depends on no other field of the corporate than this one, so an incomplete object
  // will do.
  const corporate = { isPhysicalPerson: kind === 'a person' } as Corporate;
  const { result } = renderHook(() => useResidenceChoiceForm(corporate), { wrapper });
  act(() => result.current.change(answers));
  expect(result.current.canSubmit).toBe(expected);
});

/** A page of a step, with all that lies under it. */
function openPage(step: string, page: string) {
  // With initial set to false, React Navigation puts the first screen of each navigator below the
  // requested one. Otherwise the page would be alone in its navigator, and going back would skip
  // the list.
  const params = { screen: step, initial: false, params: { screen: page, initial: false } };
  act(() => navigationRef.navigate('MODAL_KYC', params as never));
}

test('another load of the steps takes the place of the list’s own, which shows what that one brought', async () => {
  showNavigators(app.store);
  // The delay keeps the list's own load under way while the second one starts.
  await app.sandbox.fail({ path: '*/lifecycle', delay: 300 });
  act(() => navigationRef.navigate('MODAL_KYC'));
  await act(() => app.run(fetchCorporateLifecycle()));
  await screen.findByText('Renseignez votre entreprise');

  await app.sandbox.stopFailing();
  // The step changes on the server alone, so the new text can only come from the load that
  // follows.
  await app.sandbox.act('set-step', { corporateId, step: 'company', status: 'refused' });
  await act(() => app.run(fetchCorporateLifecycle()));
  await screen.findByText('Échec, veuillez recommencer');
});

test('an owner has a name, not only spaces', async () => {
  await app.run(fetchUserCorporate());
  showNavigators(app.store);
  openPage('KYC_COMPANY', 'KYC_COMPANY_BENEFICIAL_OWNERS');
  fireEvent.press(await screen.findByRole('button', { name: 'Ajouter un actionnaire' }));
  const type = async (label: string, text: string) =>
    fireEvent.changeText(await screen.findByLabelText(label), text);
  await type('Prénom', 'Anne');
  await type('Année de naissance', '1979');
  await type('Nom', 'Roy');
  const save = screen.getByRole('button', { name: 'Valider' });
  // The button has to be enabled once: otherwise it might be disabled for another field, and the
  // space would prove nothing.
  await waitFor(() => expect(save).toBeEnabled());
  await type('Nom', ' ');
  await waitFor(() => expect(save).toBeDisabled());
});

test('the second tap on a bin doesn’t delete the next owner, who has moved up to it', async () => {
  await app.run(fetchUserCorporate());
  showNavigators(app.store);
  openPage('KYC_COMPANY', 'KYC_COMPANY_BENEFICIAL_OWNERS');
  const bin = await screen.findByRole('button', { name: 'Supprimer Bruno Rolland' });
  // The query skips elements hidden from accessibility unless told otherwise.
  const isResting = () => screen.queryByTestId('touchRest', { includeHiddenElements: true }) !== null;
  // Waits for a moment without a rest, so that the one found below was set off by the press.
  await waitFor(() => expect(isResting()).toBe(false));
  fireEvent.press(bin);
  // Checked without waiting, since the rest must already be there when a second tap follows at
  // once.
  expect(isResting()).toBe(true);
});

test('a modal above the owner’s form doesn’t cost what was typed', async () => {
  await app.run(fetchUserCorporate());
  showNavigators(app.store);
  openPage('KYC_COMPANY', 'KYC_COMPANY_BENEFICIAL_OWNERS');
  fireEvent.press(await screen.findByRole('button', { name: 'Modifier Bruno Rolland' }));
  // The register may know no date: the press says what is missing.
  fireEvent.press(await screen.findByRole('button', { name: 'Valider' }));
  await screen.findByText('L’année de naissance du bénéficiaire effectif est requise');
  fireEvent.changeText(screen.getByLabelText('Année de naissance'), '1956');

  act(() => navigationRef.navigate('MODAL_CONTACT_SUPPORT'));
  // The form has to be out of sight first, or finding the value again would not show that it
  // outlived the modal.
  await waitFor(() => expect(screen.queryByLabelText('Année de naissance')).toBeNull());
  act(() => navigationRef.goBack());
  expect(await screen.findByLabelText('Année de naissance')).toHaveProp('value', '1956');
  fireEvent.press(screen.getByRole('button', { name: 'Valider' }));
  // The value of an input doesn't count as text for this query, so the year must now be shown by
  // the page itself.
  await screen.findByText('1956');
});

test('a questionnaire that was sent is not asked again, though the company service could not be told', async () => {
  await app.run(fetchUserCorporate());
  showNavigators(app.store);
  openPage('KYC_ACTIVITY', 'KYC_ACTIVITY_TYPEFORM');
  const form = await waitFor(() => screen.UNSAFE_getByType(WebView as never));
  // Only the first report to the company service fails, and 300 ms late, so the user has left the
  // questionnaire before the failure comes.
  await app.sandbox.fail({ path: '*/activity/submitted', status: 500, delay: 300, once: true });
  fireEvent(form, 'message', { nativeEvent: { data: 'onSubmit', url: 'about:blank' } });
  act(() => navigationRef.goBack());
  await screen.findByRole('button', { name: 'Réessayer' });
  act(() => navigationRef.goBack());
  expect(openScreens()).not.toMatch('KYC_ACTIVITY_TYPEFORM');

  // Opened a second time, the page must tell that the answers were sent instead of showing the
  // questionnaire.
  openPage('KYC_ACTIVITY', 'KYC_ACTIVITY_TYPEFORM');
  await screen.findByText('Vos réponses sont bien envoyées');
});

test('the greeting after the identity check gives its place to the steps', async () => {
  await app.run(fetchUserCorporate());
  showNavigators(app.store);
  act(() => navigationRef.navigate('MODAL_KYC_VALIDATED_IDENTIFICATION'));
  fireEvent.press(await button('Commander ma carte'));
  // The steps lie directly on the landing page: the greeting is no longer in the stack, so going
  // back can't reach it.
  await waitFor(() => expect(openScreens()).toBe('APP(APP_LANDING) MODAL_KYC(KYC_SUMMARY)'));
});

test('the pages of an opened account stay, whatever a later load says', async () => {
  await app.run(fetchUserCorporate());
  // The card is done before the greeting opens, so the lifecycle that it loads leads to the pages
  // of the account.
  await app.sandbox.act('set-step', { corporateId, step: 'card', status: 'done' });
  showNavigators(app.store);
  act(() => navigationRef.navigate('MODAL_KYC_VALIDATED_IDENTIFICATION'));
  await waitFor(() => expect(openScreens()).toMatch(/KYC_CARD_SUCCESS_OFFER/));

  await app.sandbox.act('set-step', { corporateId, step: 'card', status: 'todo' });
  const corporate = { ...selectCorporate(app.getState())! };
  act(() => void app.store.dispatch(setCorporate({ corporate })));
  await waitFor(() => expect(selectCorporateLifecycle(app.getState())?.KYCStepStatus.card).toBe('todo'));
  expect(openScreens()).toMatch(/KYC_CARD_SUCCESS_OFFER/);
});

/**
 * Tests further up use this as well, which works because their bodies run only after the whole
 * module has been read.
 */
const button = (name: string) => screen.findByRole('button', { name });
const birthplace = () => screen.getByLabelText('Pays de naissance');
const unitedStates = () => screen.getByRole('checkbox', { name: 'États-Unis' });

// Each row submits a page with answer, tries to alter it with change, and tells with read what it
// shows.
test.each([
  {
    pages: ['KYC_IDENTITY', 'KYC_IDENTITY_BIRTHPLACE'],
    async answer() {
      fireEvent.changeText(await screen.findByLabelText('Pays de naissance'), 'ital');
      fireEvent.press(await button('Italie'));
      fireEvent.press(await button('Valider'));
    },
    change: () => userEvent.type(birthplace(), 'fr'),
    read: () => birthplace().props.value,
  },
  {
    pages: ['KYC_IDENTITY', 'KYC_RESIDENCE_CHOICE'],
    answer: async () => fireEvent.press(await button('Suivant')),
    change: () => fireEvent.press(unitedStates()),
    read: () => unitedStates().props.accessibilityState,
  },
  {
    pages: ['KYC_COMPANY', 'KYC_COMPANY_BENEFICIAL_OWNERS'],
    answer: async () => fireEvent.press(await button('Valider')),
    change: () => fireEvent.press(screen.getByRole('button', { name: 'Supprimer Bruno Rolland' })),
    // Counting gives 0 for a deleted owner where a get query would throw, so a deletion shows as a
    // difference.
    read: () => screen.queryAllByText('Bruno Rolland').length,
  },
])('$pages.1 keeps the answers that it saves', async ({ pages: [step, page], answer, change, read }) => {
  await app.run(fetchUserCorporate());
  showNavigators(app.store);
  openPage(step, page);
  // Saving takes 600 ms, which leaves time to attempt a change while it is under way.
  await app.sandbox.fail({ method: 'PATCH', path: '/corporate/*', delay: 600 });
  await answer();
  const saved = read();
  await change();
  expect(read()).toEqual(saved);
  // The pattern matches a page name followed by nothing but closing brackets, as KYC_SUMMARY is in
  // 'MODAL_KYC(KYC_SUMMARY)'. The page may thus remain in the stack, but not in front.
  await waitFor(() => expect(openScreens()).not.toMatch(new RegExp(`${page}\\W*$`)));
});

test('communes that could not be looked up are looked up again', async () => {
  await app.run(fetchUserCorporate());
  showNavigators(app.store);
  openPage('KYC_IDENTITY', 'KYC_IDENTITY_BIRTHPLACE');
  fireEvent.changeText(await screen.findByLabelText('Pays de naissance'), 'fran');
  fireEvent.press(await button('France'));
  // Only the first look-up is lost. Nothing is typed after it, so the commune can only be found
  // through the retry.
  await app.sandbox.fail({ path: '/communes/*', lost: true, once: true });
  fireEvent.changeText(screen.getByLabelText('Commune de naissance'), 'bourg');
  fireEvent.press(await button('Réessayer'));
  await button('Bourg-la-Fiction 29999');
});

describe('the page of the identity check', () => {
  const PAGE = /APP\(APP_WEBVIEW\)/;

  async function start(onSessionEnd?: () => void) {
    showNavigators(app.store);
    // The hook is rendered beside the navigators and has only the store in common with them, so
    // the page it opens is looked for through openScreens.
    const wrapper = ({ children }: { children: ReactNode }) => (
      <Provider store={app.store}>{children}</Provider>
    );
    const { result } = renderHook(() => useUbbleSession(), { wrapper });
    await act(async () => void (await result.current[0]({ onSessionEnd })));
  }

  // A refusal stops the check and alerts the user, whereas a question that fails alerts but lets
  // the check go on.
  test.each([
    ['granted', async () => true, { opens: true, alerts: false }],
    ['refused', async () => false, { opens: false, alerts: true }],
    ['broken', () => Promise.reject(new Error('no activity')), { opens: true, alerts: true }],
  ])('on Android, with the permission for the camera %s', async (_, answer, { opens, alerts }) => {
    // The restoreAllMocks at the end undoes this replacement together with the spy.
    jest.replaceProperty(Platform, 'OS', 'android');
    jest.mocked(mayUseCamera).mockImplementation(answer);
    const dispatch = jest.spyOn(app.store, 'dispatch');
    await start();
    expect(PAGE.test(openScreens())).toBe(opens);
    expect(dispatch.mock.calls.some(([action]) => setAlertMessage.match(action))).toBe(alerts);
    const calls = await app.sandbox.requests();
    // After a refusal no session may even be requested, not merely no page shown.
    expect(calls.some(({ path }) => path.endsWith('/identification-session'))).toBe(opens);
    jest.restoreAllMocks();
  });

  const readPage = () => {
    // Takes the callback from the last route of the root, so it must be called while the web page
    // is in front. Calling the result plays the part of the web view that reports a new address.
    const { params } = navigationRef.getRootState()!.routes.at(-1) as {
      params: { params: { webviewProps: { onNavigationStateChange: (page: { url: string }) => void } } };
    };
    return params.params.webviewProps.onNavigationStateChange;
  };

  test('ends once, however often it is told, and leaves open what lies above it', async () => {
    const onSessionEnd = jest.fn();
    await start(onSessionEnd);
    // Read before the modal opens, which then becomes the last route.
    const tell = readPage();
    act(() => navigationRef.navigate('MODAL_CONTACT_SUPPORT'));

    // An address without the callback in it must leave the page open.
    act(() => tell({ url: 'https://identity.example/photo' }));
    expect(openScreens()).toMatch(PAGE);
    // The same final address is reported twice, yet the session may end only once.
    for (const _ of ['start', 'end']) {
      act(() => tell({ url: 'https://identity.example/?next=identification-callback' }));
    }
    expect(openScreens()).toBe('APP(APP_LANDING) MODAL_CONTACT_SUPPORT');
    expect(onSessionEnd).toHaveBeenCalledTimes(1);
  });

  test.each([
    [
      'the steps',
      () => openPage('KYC_IDENTITY', 'KYC_IDENTITY_UBBLE'),
      'Suivant',
      'En cours de vérification (en 48h ouvrées)',
    ],
    [
      'the declaration service',
      () => act(() => navigationRef.navigate('SERVICES_ROOT', { screen: 'TDAE_LIFECYCLE' })),
      'Vérifier mon identité',
      'Validation d’identité en cours',
    ],
  ])('is not offered again in %s, though how it fares can’t be read at once', async (...row) => {
    const [place, open, label, outcome] = row;
    // The two places show different data, the steps the identity step and the service its own
    // status, so both are set alike.
    const setStatus = async (status: string) => {
      await app.sandbox.act('set-situation', { corporateId, tdae: status });
      await app.sandbox.act('set-step', { corporateId, step: 'identity', status });
    };
    await setStatus('todo');
    await app.run(fetchUserCorporate());
    showNavigators(app.store);
    open();
    fireEvent.press(await button(label));
    await waitFor(() => expect(openScreens()).toMatch(PAGE));

    await setStatus('under_review');
    // The corporate stays unreadable and the lifecycle fails once, so the outcome can only appear
    // after a further attempt.
    await app.sandbox.fail({ path: `*/${corporateId}`, status: 500 });
    await app.sandbox.fail({ path: '*/lifecycle', status: 500, once: true });
    act(() => readPage()({ url: 'https://identity.example/identification-callback' }));
    if (place === 'the steps') {
      await button('Réessayer');
      // The page was opened with the residence and the list below it, so two steps back lead to
      // the list.
      for (const _page of ['the check', 'the residence']) act(() => navigationRef.goBack());
    }
    await screen.findByText(outcome, {}, { timeout: 10_000 });
  });
});
