/*
 * Drives the sheet from a page inside `ActionsSheetContainer`, as a screen of the application
 * would. `Screen` copies the context's value to `sheet`, through which `open` fills and opens it,
 * and `makeAction` gives an action that the test ends by hand. The tests follow what closes the
 * sheet, what leaves it open and where the screen reader's focus goes.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';
import { Provider } from 'react-redux';
import { pressBackButton } from '@/testing/pressBackButton';
import { ListItem } from '@/ui/list/ListItem';
import { ActionsSheetContainer } from './ActionsSheetContainer';
import { type ActionsSheetState, useActionsSheetContext } from './ActionsSheetContext';

let sheet: ActionsSheetState;

function Screen() {
  // A change of the context draws this again, so after an `act` the tests read the latest value,
  // not the one they opened with.
  sheet = useActionsSheetContext();
  return <Text>Mes comptes</Text>;
}

function open(label: string, onPress: () => void) {
  act(() => {
    sheet.setActionOn(true);
    sheet.setActions([{ id: label, component: ListItem, label, onPress }]);
  });
}

/** An action that ends when told. */
function makeAction() {
  let resolve = () => {};
  const promise = new Promise<void>((end) => {
    resolve = end;
  });
  return { resolve, run: jest.fn(() => promise) };
}

/** Only the open sheet dims the screen. */
const isOpen = () => screen.queryByLabelText('Fermer') !== null;

beforeEach(() => {
  render(
    <Provider store={configureStore({ reducer: () => ({}) })}>
      <ActionsSheetContainer>
        <Screen />
      </ActionsSheetContainer>
    </Provider>,
  );
});

test('a slow action keeps the sheet open, with a spinner on its row, until it is done', async () => {
  const { run, resolve } = makeAction();
  open('Chèque', run);
  fireEvent.press(screen.getByText('Chèque'));
  // This renews the rows and their wrapped `onPress`, while the press under way goes on waiting
  // for the promise it began with.
  act(() => sheet.setActionIsLoadingById('Chèque', true));
  expect(isOpen()).toBe(true);
  expect(screen.getByRole('button', { name: 'Chèque', busy: true })).toBeTruthy();
  // The asynchronous `act` lets the provider go on after its `await`, and so close the sheet,
  // before the next line looks.
  await act(async () => resolve());
  expect(isOpen()).toBe(false);
  expect(run).toHaveBeenCalledTimes(1);
});

test('a failing action is reported and leaves the sheet open', async () => {
  const report = jest.spyOn(console, 'error').mockImplementation();
  open('Chèque', () => Promise.reject(new Error('offline')));
  // The wrapped `onPress` catches the error itself, so this waits for the report and doesn't
  // throw.
  await act(async () => sheet.actions[0].onPress?.());
  expect(report.mock.calls.flat()).toContainEqual(expect.objectContaining({ message: 'offline' }));
  expect(isOpen()).toBe(true);
});

test('the dimmed screen closes the sheet; the action that still runs closes what is open when it ends', async () => {
  const { run, resolve } = makeAction();
  open('Chèque', run);
  fireEvent.press(screen.getByText('Chèque'));
  fireEvent.press(screen.getByLabelText('Fermer'));
  expect(isOpen()).toBe(false);

  open('RIB', () => {});
  // "Chèque" ends while "RIB" is open: closing the sheet cancelled nothing, and a finished action
  // closes whatever is shown.
  await act(async () => resolve());
  expect(isOpen()).toBe(false);
});

test('a screen reader goes on in the sheet, not on the page beneath, until the back button closes it', async () => {
  const moveTo = jest.mocked(AccessibilityInfo.sendAccessibilityEvent).mockClear();
  open('Chèque', () => {});
  expect(screen.queryByText('Mes comptes', { includeHiddenElements: false })).toBeNull();
  // The focus moves only once the slide of 300 ms has finished, hence the wait.
  await waitFor(() => expect(moveTo).toHaveBeenCalledTimes(1));
  const [view, event] = moveTo.mock.lastCall as unknown as [{ props: object }, string];
  expect([view.props, event]).toEqual([screen.getByRole('button', { name: 'Chèque' }).props, 'focus']);

  await pressBackButton();
  expect(isOpen()).toBe(false);
  expect(screen.getByText('Mes comptes', { includeHiddenElements: false })).toBeVisible();
});
