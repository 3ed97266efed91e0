/*
 * Tests the two ways of asking users for their opinion: surveys started by events, and the prompt
 * to rate the application. Both depend on what the phone remembers and on who is signed in, so
 * each test begins with empty storage and a new store. The surveys run through store actions
 * against a mocked service, while the prompt runs in the real navigators with its own screen
 * filled in.
 */
import { EnumCommonTestIds } from '@/design-system/components/EnumCommonTestIds';
import '@/testing/emptyScreens';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { store as createStore } from '@/app/store';
import { useReviewZeltoNavigation } from '@/business/settings/hooks/useReviewZeltoNavigation';
import { useSurvicateInitialisation } from '@/business/settings/hooks/useSurvicateInitialisation';
import { useSurvicateTriggerEvent } from '@/business/settings/hooks/useSurvicateTriggerEvent';
import { ReviewZeltoStoreModalScreen } from '@/business/settings/screens/review/ReviewZeltoStoreModalScreen';
import { triggerSurvey } from '@/business/settings/settingsActions';
import { forgetFormerUser } from '@/business/user/userActions';
import { setAuthenticatedUser, setSignInSuccess } from '@/business/user/userSlice';
import type { AuthenticatedUser } from '@/business/user/userTypes';
import { navigationRef } from '@/core/navigation/navigationRef';
import { UserStorage } from '@/core/storage/UserStorage';
import { surveys } from '@/platform/surveys';
import { collectReports } from '@/testing/collectReports';
import { fillScreen } from '@/testing/emptyScreens';
import { openScreens, showNavigators } from '@/testing/showNavigators';

let store: ReturnType<typeof createStore>;
/**
 * Reads the variable when it renders, so it picks up the store that beforeEach has just created.
 */
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

beforeEach(async () => {
  // What has been shown is kept in storage and outlives a store; without this, one test would
  // silence the next.
  await AsyncStorage.clear();
  collectReports();
  store = createStore();
});

describe('surveys', () => {
  let invoked: string[];
  beforeEach(() => {
    invoked = [];
    // Records the names in the order of the calls and keeps the real service out of it.
    jest.spyOn(surveys, 'invoke').mockImplementation((name) => void invoked.push(name));
  });

  test('the service knows the user, also where it hears nothing before its start', () => {
    // The mock ignores identify until start has been called, so the test fails if the hook
    // identifies the user too early.
    let hears = false;
    const known: string[] = [];
    jest.spyOn(surveys, 'start').mockImplementation(() => {
      hears = true;
    });
    jest.spyOn(surveys, 'identify').mockImplementation((id) => void (hears && known.push(id)));
    // The user is in the store before the hook runs: it has to read the present state and can't
    // wait for a later change.
    store.dispatch(setAuthenticatedUser({ user: { corporateId: 'company' } as AuthenticatedUser }));
    renderHook(useSurvicateInitialisation, { wrapper });
    expect(known).toEqual(['company']);
  });

  /** Settles when the turn of this event is over. */
  const trigger = (name: string) =>
    new Promise((resolve) => void store.dispatch({ ...triggerSurvey(name), resolve, reject: resolve }));

  // Both events are dispatched before either is finished, so the second arrives while the first is
  // still at work. The stored list must name only the survey that was shown.
  test('of two events at once one shows its survey, and it alone counts as shown', async () => {
    await Promise.all([trigger('account'), trigger('bookkeeping')]);
    expect(invoked).toEqual(['account']);
    expect(await UserStorage.getSurvicateDisplayedSurveys()).toEqual(['account']);
  });

  // Forgetting the user frees the turn for another survey but keeps the phone's list. The repeated
  // 'account' is refused because of that list, and it doesn't use up the new user's turn.
  test('the next user gets another survey, but none that this phone has shown', async () => {
    await trigger('account');
    store.dispatch(forgetFormerUser());
    await trigger('account');
    await trigger('invoicing');
    expect(invoked).toEqual(['account', 'invoicing']);
  });

  test('an unreadable list shows nothing and holds up nobody', async () => {
    // Only the first read fails. The event that made it shows nothing, and the one waiting behind
    // it still gets its turn.
    jest.spyOn(AsyncStorage, 'getItem').mockRejectedValueOnce(new Error('busy'));
    await Promise.all([trigger('account'), trigger('invoicing')]);
    expect(invoked).toEqual(['invoicing']);
  });

  // The limit of one survey can't rest on the stored list alone: here the write fails, yet
  // 'invoicing' is still held back.
  test('a list that can’t be written still lets only one survey through', async () => {
    jest.spyOn(AsyncStorage, 'setItem').mockRejectedValueOnce(new Error('full'));
    await Promise.all([trigger('account'), trigger('invoicing')]);
    expect(invoked).toEqual(['account']);
  });

  test('an event whose condition doesn’t hold leaves the survey to the next', async () => {
    const account = { actionName: 'account', additionalCheckCondition: false };
    // Triggered first, so if it took the turn despite its false condition, 'invoicing' would not
    // be shown.
    renderHook(() => useSurvicateTriggerEvent(account), { wrapper }).result.current.triggerEvent();
    await trigger('invoicing');
    expect(invoked).toEqual(['invoicing']);
  });
});

describe('the rating prompt', () => {
  // The form in which openScreens reports the state: a navigator is followed by its open screen in
  // brackets, and whatever lies above it comes after a space.
  const HOME = 'APP(APP_LANDING TABBAR(TABBAR_HOME))';
  // The async act lets promises started by the press settle before the test looks at the screens.
  const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

  let navigateToReview: () => Promise<void>;
  // Two calls at the same moment must open the prompt once, which a check made only after a slow
  // read would not ensure.
  const askTwice = () => act(async () => void (await Promise.all([navigateToReview(), navigateToReview()])));

  beforeEach(() => {
    // The hook needs the navigation and the store around it, so it runs inside a screen.
    // navigateToReview has no value until TABBAR_HOME has rendered, hence the navigation to TABBAR
    // below.
    fillScreen('TABBAR_HOME', () => {
      navigateToReview = useReviewZeltoNavigation().navigateToReviewZeltoIfNotSeen;
      return null;
    });
    fillScreen('REVIEW_ZELTO_STORE', ReviewZeltoStoreModalScreen);
    showNavigators(store);
    act(() => navigationRef.navigate('TABBAR'));
  });

  test('waits for a signed-in user, and comes once for all of them', async () => {
    // Asking without a signed-in user opens nothing, and it doesn't count as having been seen:
    // after the sign-in the prompt still comes.
    await askTwice();
    expect(openScreens()).toBe(HOME);

    act(() => void store.dispatch(setSignInSuccess()));
    await askTwice();
    expect(openScreens()).toBe(`${HOME} REVIEW_ZELTO_STORE(REVIEW_ZELTO)`);
    await press('Fermer');
    expect(openScreens()).toBe(HOME);

    // Another sign-in on the same phone doesn't bring the prompt back.
    store.dispatch(forgetFormerUser());
    act(() => void store.dispatch(setSignInSuccess()));
    await askTwice();
    expect(openScreens()).toBe(HOME);
  });

  // Goes two answers deep before closing, so the cross has to remove the whole prompt and not just
  // its last step, while MODAL_KYC stays open.
  test('leaves what was begun beneath it open, whatever closes it', async () => {
    act(() => void store.dispatch(setSignInSuccess()));
    act(() => navigationRef.navigate('MODAL_KYC'));
    await askTwice();
    await press('Non');
    await press('Je n’ai pas vraiment d’avis');
    // The cross; the button below it says the same.
    await act(async () => fireEvent.press(screen.getByTestId(EnumCommonTestIds.modalBackIcon)));
    expect(openScreens()).toBe(`${HOME} MODAL_KYC`);
  });
});
