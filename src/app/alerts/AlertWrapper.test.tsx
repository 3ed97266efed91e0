/*
 * Runs the alert from store to banner and back: each test dispatches into a fresh store, moves
 * fake time on, and looks at what is on screen. The five seconds and the slide come from
 * useBannerSlide, so the waits here have to match its durations. Time passes only through wait,
 * which keeps the tests exact to the millisecond.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { Provider } from 'react-redux';
import { alertReducer, deleteAlertMessage, selectAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { AlertWrapper } from './AlertWrapper';

/**
 * Must equal SLIDE_DURATION in useBannerSlide; the tests add 50 ms so that the last animation
 * frame has run.
 */
const SLIDE = 400;
const createStore = () => configureStore({ reducer: { alert: alertReducer } });
let store: ReturnType<typeof createStore>;

// Fake timers come before the render, so that the banner's timeout and animation are scheduled on
// them.
beforeEach(() => {
  jest.useFakeTimers();
  store = createStore();
  render(
    <Provider store={store}>
      <AlertWrapper>{null}</AlertWrapper>
    </Provider>,
  );
});

function show(title: string, message?: string) {
  act(() => void store.dispatch(setAlertMessage({ title, message, type: 'error' })));
  const layout = { nativeEvent: { layout: { height: 60 } } };
  // The test renderer lays nothing out, and the slide starts its timer only once measured. An
  // empty title draws no banner, so getByTestId would throw.
  if (title) fireEvent(screen.getByTestId('AlertMessage'), 'layout', layout);
}
const wait = (time: number) => act(() => void jest.advanceTimersByTime(time));

test('an alert closes itself after five seconds, counted from its text', () => {
  show('Un');
  wait(3000);
  show('Deux');
  // "Deux" came at 3000 and restarted the timer, so it leaves at 8000: it still stands at 7900.
  wait(4900);
  screen.getByText('Deux');
  wait(100);
  wait(SLIDE + 50);
  expect(screen.queryByTestId('AlertMessage')).toBeNull();
  expect(selectAlert(store.getState()).title).toBeNull();
});

test('the same text once more gets no more time', () => {
  show('Un');
  wait(3000);
  show('Un');
  wait(2000);
  wait(SLIDE + 50);
  expect(screen.queryByTestId('AlertMessage')).toBeNull();
});

test.each(['Deux', 'Un'])('an alert "%s" stays that comes while "Un" slides out', (title) => {
  show('Un');
  fireEvent.press(screen.getByRole('button', { name: 'Fermer' }));
  // Halfway through the slide out, the new alert must cancel the leaving, even when its text is
  // the same.
  wait(SLIDE / 2);
  show(title);
  wait(4900);
  screen.getByText(title);
  wait(100);
  wait(SLIDE + 50);
  expect(screen.queryByTestId('AlertMessage')).toBeNull();
});

test('an alert that is taken back is gone at once', () => {
  show('Un');
  act(() => void store.dispatch(deleteAlertMessage()));
  expect(screen.queryByTestId('AlertMessage')).toBeNull();
  show('Deux');
  wait(4900);
  screen.getByText('Deux');
});

test('a phone speaks each alert once', () => {
  const speak = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mockClear();
  show('Un');
  show('Un');
  show('Deux', 'Réessayez.');
  wait(4900);
  expect(speak.mock.calls.map(([text]) => text)).toEqual(['Un', 'Deux. Réessayez.']);
});

test('without a title there is no banner', () => {
  show('');
  expect(screen.queryByTestId('AlertMessage')).toBeNull();
});
