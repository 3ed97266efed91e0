/*
 * Checks the tab bar through the navigators: what a press does to the shared scroll offset and to
 * a tab's own stack, and how the tabs share the width. The services hook is mocked, and `showTabs`
 * sets its result before mounting, because it decides whether the fourth tab exists.
 */
import '@/testing/emptyScreens';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { featureRoutes } from '@/app/featureRoutes';
import { useServicesCategories } from '@/business/services/hooks/useServicesCategories';
import { navigationRef } from '@/core/navigation/navigationRef';
import { setOffset } from '@/core/scroll/scrollSlice';
import { openScreens, showNavigators } from '@/testing/showNavigators';
import { createStackNavigator } from '@/ui/navigation/createStackNavigator';

jest.mock('@/business/services/hooks/useServicesCategories');

const Stack = createStackNavigator();
const BankStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="FIRST">{() => null}</Stack.Screen>
    <Stack.Screen name="SECOND">{() => null}</Stack.Screen>
  </Stack.Navigator>
);
// Swapped before anything is mounted, so the bank tab holds a stack whose open screens show up in
// `openScreens`.
featureRoutes.TABBAR_BANK.load = () => BankStack;

const tab = (name: string) => screen.getByRole('button', { name });

function showTabs(sections: unknown[]) {
  jest.mocked(useServicesCategories).mockReturnValue(sections as never);
  const store = showNavigators();
  act(() => navigationRef.navigate('TABBAR'));
  return store;
}

test('another tab starts with an unscrolled page; the focused one keeps its screens', () => {
  jest.useFakeTimers();
  const store = showTabs([]);
  const offset = { x: 0, y: 120 };
  act(() => void store.dispatch(setOffset(offset)));
  fireEvent.press(tab('Comptes'));
  expect(store.getState().scroll.contentOffset.y).toBe(0);

  act(() => navigationRef.navigate('SECOND' as 'TABBAR'));
  act(() => void store.dispatch(setOffset(offset)));
  // This time the tab has the focus: the offset of 120 stays, and SECOND isn't popped even after a
  // second of timers.
  fireEvent.press(tab('Comptes'));
  act(() => void jest.advanceTimersByTime(1000));
  expect(openScreens()).toContain('TABBAR(TABBAR_BANK(FIRST SECOND))');
  expect(store.getState().scroll.contentOffset).toEqual(offset);
});

test.each([
  [3, []],
  [4, [{ category: 'FINANCING_PAYMENT' }]],
])('%i tabs of the same width', (count, sections) => {
  showTabs(sections);
  const widths = ['Accueil', 'Comptes', 'Facturation', 'Services']
    .slice(0, count)
    .map((name) => tab(name).props.style.width);
  // Equal widths leave a single value in the set.
  expect(new Set(widths).size).toBe(1);
  expect(screen.queryAllByText('Services')).toHaveLength(count - 3);
});
