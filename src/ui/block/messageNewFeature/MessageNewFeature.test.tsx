/*
 * Tests the one-time message inside a real tab navigator, because the component listens to the
 * focus of its screen and needs a navigation context for that. Each case starts with fake timers
 * and an empty AsyncStorage, opens the page and moves the clock by hand. AsyncStorage is then read
 * directly to see whether the message was recorded, and failures are made by replacing one method
 * of the storage module.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { storage } from '@/platform/storage';
import { MessageNewFeature } from './MessageNewFeature';

const KEY = 'HAS_SEEN_NEW_SCAN_IBAN';
const TEXT = 'Scannez votre IBAN';
const Tab = createBottomTabNavigator();
const onMount = jest.fn();

function Element() {
  useEffect(onMount, []);
  return null;
}

function Page({ route }: { route: { params?: object } }) {
  return (
    <MessageNewFeature storageKey={KEY} placement="bottom" content={TEXT} {...route.params}>
      <Element />
    </MessageNewFeature>
  );
}

async function openPage(triggerMode: 'mount' | 'focus') {
  render(
    <NavigationContainer>
      <Tab.Navigator>
        <Tab.Screen name="PAGE" component={Page} initialParams={{ triggerMode }} />
      </Tab.Navigator>
    </NavigationContainer>,
  );
  // Long enough for the awaited storage calls and the render after them, yet far below the 5800 ms
  // after which the message hides.
  await act(() => jest.advanceTimersByTimeAsync(100));
}

beforeEach(async () => {
  jest.useFakeTimers();
  // Puts back the storage method and console.error that a failing case has replaced.
  jest.restoreAllMocks();
  onMount.mockClear();
  await AsyncStorage.clear();
});

test.each(['mount', 'focus'] as const)(
  'on %s the message shows once, and never disturbs its element',
  async (mode) => {
    await openPage(mode);
    expect(screen.getByText(TEXT)).toBeOnTheScreen();
    expect(await AsyncStorage.getItem(KEY)).toBe('true');

    // Together with the first 100 ms this passes the 5800 ms that the message lasts.
    await act(() => jest.advanceTimersByTimeAsync(6000));
    expect(screen.queryByText(TEXT)).toBeNull();
    // A second mount would mean that showing or hiding the message rebuilds the element and loses
    // its state.
    expect(onMount).toHaveBeenCalledTimes(1);

    // Drops the state of the component, so the second opening depends on what was recorded outside
    // it.
    screen.unmount();
    await openPage(mode);
    expect(screen.queryByText(TEXT)).toBeNull();
  },
);

test.each([
  ['read', false],
  ['write', true],
] as const)('with a storage that fails to %s, the message shows: %s', async (operation, isShown) => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(storage, operation).mockRejectedValue(new Error('full'));
  await openPage('mount');
  expect(screen.queryAllByText(TEXT)).toHaveLength(isShown ? 1 : 0);
  // True for both rows: a failed read ends the attempt before anything is written, and a failed
  // write leaves no value.
  expect(await AsyncStorage.getItem(KEY)).toBeNull();
});
