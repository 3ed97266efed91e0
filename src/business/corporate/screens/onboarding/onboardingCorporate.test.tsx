/*
 * Tests the way from the question about the company to its confirmation, mostly through the real
 * screens and store against a sandbox that stands in for the server. `openFunnel` signs a user in
 * and opens the funnel; `press` and `type` act as the user, and `waitForScreens` compares the open
 * steps. Several tests hold back or fail a request to check what happens when the user moves on
 * before the answer. The application starts once for all tests, and the sandbox is reset before
 * each.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { store as createStore } from '@/app/store';
import { CorporateApi } from '@/business/corporate/CorporateApi';
import { updateCorporate } from '@/business/corporate/corporateActions';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { selectCompanyInformation, setCompanyInformation } from '@/business/corporate/setupCorporateSlice';
import { signIn } from '@/business/user/userActions';
import { navigationRef } from '@/core/navigation/navigationRef';
import { hasBiometrics } from '@/platform/biometrics';
import { collectReports } from '@/testing/collectReports';
import { openScreens, showNavigators } from '@/testing/showNavigators';
import { type Application, startApplication } from '@/testing/startApplication';
import { PASSWORD } from '../../../../../sandbox/personas';
import { fetchCorporate } from './fetchCorporate';
import { useSelectCorporate } from './useSelectCorporate';

// Without a value set by a test the mock returns undefined, so no biometrics count as present
// until a test says so.
jest.mock('@/platform/biometrics', () => ({ hasBiometrics: jest.fn() }));

let app: Application;
collectReports();
beforeAll(async () => {
  app = await startApplication();
});
afterAll(() => app.stop());
beforeEach(() => app.sandbox.reset());

/**
 * The navigators are shown only after the sign-in and the optional patch, because the first step
 * reads the stored answer once, when it mounts.
 */
async function openFunnel(user = 'paul', isDeclaredExisting = false) {
  await app.run(signIn({ username: `${user}@mail.example`, password: PASSWORD }));
  if (isDeclaredExisting) {
    await app.run(updateCorporate({ corporateId: `corporate-${user}`, corporate: { isDeclaredExisting } }));
  }
  showNavigators(app.store);
  act(() => navigationRef.navigate('ONBOARDING_CORPORATE'));
}

const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
const field = () => screen.findByPlaceholderText('Nom d’entreprise ou SIREN...');
const type = async (text: string) => fireEvent.changeText(await field(), text);
/**
 * Compares the whole stack, so a step too many beneath the expected one fails as well.
 */
const waitForScreens = (steps: string) =>
  waitFor(() => expect(openScreens()).toBe(`APP(APP_LANDING ONBOARDING_CORPORATE(${steps}))`));

// Covers the order of the checks: a company that fails both gets the message about diffusion. A
// missing flag counts like false, as the third and the last case show.
test.each([
  ['SUMMARY', { diffusible: true, isLegalFormValid: true }],
  ['MODAL_INVALID_LEGAL_FORM', { diffusible: true, isLegalFormValid: false }],
  ['MODAL_INVALID_LEGAL_FORM', { diffusible: true }],
  ['MODAL_NON_DIFFUSIBLE_CORPORATE', { diffusible: false, isLegalFormValid: true }],
  ['MODAL_NON_DIFFUSIBLE_CORPORATE', { diffusible: false, isLegalFormValid: false }],
  ['MODAL_NON_DIFFUSIBLE_CORPORATE', { isLegalFormValid: true }],
])('%s follows the choice of a company that is %p', (expected, company) => {
  // The hook leaves through `goToPage` or through `navigationRef`. Both write into this one list,
  // so the test also proves that exactly one of them is used, once.
  const openedScreens: string[] = [];
  const open = (name: unknown) => void openedScreens.push(name as string);
  const navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation(open);
  const store = createStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useSelectCorporate(open), { wrapper });
  act(() => result.current({ siren: '000000158', ...company }));
  navigate.mockRestore();

  expect(openedScreens).toEqual([expected]);
  // The company is in the store even when it was refused. It has no name here, hence the hidden
  // attributes.
  expect(selectCompanyInformation(store.getState())).toMatchObject({
    ...company,
    isCorporateWithHiddenAttributes: true,
    isMicroEntreprise: false,
  });
});

test('who has said that the company exists is asked again only on the way back', async () => {
  await openFunnel('paul', true);
  await waitForScreens('LEGAL_PLACE SELECT');
  await press('Retour');
  await waitForScreens('LEGAL_PLACE');

  // Every save of the answer now fails, and yet yes has to lead on, with an alert.
  await app.sandbox.fail({ method: 'PATCH', path: '/corporate/*', status: 500 });
  await press('Oui');
  // Without an answer on file the next step is still of use.
  await waitForScreens('LEGAL_PLACE SELECT');
  expect(app.getState().alert.title).toBe("Les informations n'ont pas pu être modifiées");
});

// The save is held open by a promise that the test settles itself, after the user has gone back.
// The late answer must not open the modal for founding a company.
test('the partner for new companies stays away from whoever has left the question', async () => {
  await openFunnel();
  await waitForScreens('LEGAL_PLACE');
  let save = (_: Corporate) => {};
  const saved = new Promise<Corporate>((resolve) => {
    save = resolve;
  });
  jest.spyOn(CorporateApi, 'patchCorporate').mockReturnValueOnce(saved);
  fireEvent.press(screen.getByRole('button', { name: 'Non' }));
  act(() => navigationRef.goBack());
  // The async `act` lets everything that follows from the answer run before the screens are
  // compared.
  await act(async () => save(app.getState().corporate.corporate!));
  expect(openScreens()).toBe('APP(APP_LANDING)');
});

test('the search begins when the typing ends, and a failed one can be made again', async () => {
  await openFunnel('anna');
  await waitForScreens('SELECT');
  // Anna's funnel starts at the search, so there is no step to go back to.
  expect(screen.queryByRole('button', { name: 'Retour' })).toBeNull();
  // The three changes come faster than the pause of the search, so only the last text may reach
  // the server.
  for (const text of ['S', 'Soc', 'Société C']) await type(text);
  await screen.findByText('Société Caron Conseil');
  const searches = (await app.sandbox.requests()).filter(({ path }) => path.endsWith('/search'));
  expect(searches).toHaveLength(1);

  // Only the next search gets lost. The retry has to succeed with the text still in the field.
  await app.sandbox.fail({ path: '/corporate/corporates/search', lost: true, once: true });
  await type('Société Caron');
  await press('Réessayer');
  await screen.findByText('Société Caron Conseil');
  expect((await field()).props.value).toBe('Société Caron');

  await type('Vergers de l’Île');
  await screen.findByText('Société des Vergers de l’Île');
});

// Runs `fetchCorporate` directly: "000 000 034 00012" loses its spaces and is cut to the nine
// digits 000000034, while a lone space gives an empty list.
test.each([
  // As official papers write a SIREN, and with the space that a keyboard adds behind a word.
  ['000 000 034', ['Société Caron Conseil']],
  // A SIRET: the SIREN, and which of the company's places it is.
  ['000 000 034 00012', ['Société Caron Conseil']],
  ['Conseil ', ['Société Caron Conseil']],
  [' ', []],
])('"%s" finds %p', async (text, names) => {
  await app.run(signIn({ username: 'paul@mail.example', password: PASSWORD }));
  expect((await fetchCorporate(text)).map(({ name }) => name)).toEqual(names);
});

test('a company saved while the user went back is theirs, and nothing leads back to the search', async () => {
  await openFunnel();
  await press('Oui');
  await type('caron');
  await press(/Société Caron Conseil/);
  // The delay leaves time to go back to the search while the save is still under way.
  await app.sandbox.fail({ method: 'PATCH', path: '/corporate/*', delay: 300 });
  await press('Valider votre entreprise');
  await press('Retour');
  await waitForScreens('LEGAL_PLACE SELECT');
  await screen.findByText('Votre entreprise est validée');
  // The success page stands alone in the stack, so going back can't reach the search.
  expect(openScreens()).toBe('APP(ONBOARDING_CORPORATE_SUCCESS)');

  jest.mocked(hasBiometrics).mockResolvedValue(true);
  await press('Continuer');
  await waitFor(() => expect(openScreens()).toMatch('APP_BIOMETRICS'));
  act(() => navigationRef.goBack());
  // The button must work again after a return from the next page, not stay in its loading state.
  expect(await screen.findByRole('button', { name: 'Continuer' })).toBeEnabled();
});

test('another company chosen during the save is saved after it, and leads nobody back', async () => {
  await openFunnel();
  await waitForScreens('LEGAL_PLACE');
  // Taken before the spy replaces it, or the mock would call itself without end.
  const save = CorporateApi.patchCorporateInformations;
  const answers: (() => void)[] = [];
  // Each save waits until the test releases it; `answers` keeps the releases in the order of the
  // calls.
  const patch = jest.spyOn(CorporateApi, 'patchCorporateInformations').mockImplementation(async (company) => {
    await new Promise<void>((resolve) => void answers.push(resolve));
    return save(company);
  });
  // Opens the summary directly, so the company must be in the store before the step mounts. Going
  // back after the first makes the second visit mount a new summary, which reads the second
  // company.
  for (const siren of ['000000034', '000000133']) {
    app.store.dispatch(setCompanyInformation({ siren }));
    act(() => navigationRef.navigate('ONBOARDING_CORPORATE', { screen: 'SUMMARY' } as never));
    await press('Valider votre entreprise');
    if (siren === '000000034') act(() => navigationRef.goBack());
  }
  // Both companies are confirmed, but only one request has begun: the second waits for the first
  // to end.
  await waitFor(() => expect(answers).toHaveLength(1));
  answers[0]();
  await waitFor(() => expect(answers).toHaveLength(2));
  await screen.findByText('Votre entreprise est validée');
  // By now the user is past the search. The end of the second save must store its company and
  // leave the open page alone.
  act(() => navigationRef.navigate('KYC_SELECT_OFFER'));
  answers[1]();
  await waitFor(() => expect(app.getState().corporate.corporate?.siren).toBe('000000133'));
  await act(async () => {});
  expect(openScreens()).toMatch('KYC_SELECT_OFFER');
  patch.mockRestore();
});
