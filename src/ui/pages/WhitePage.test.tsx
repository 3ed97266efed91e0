/*
 * Mounts a scrollable page in a real tab navigator and store, scrolls it, and checks that the
 * offset is stored without a new render.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { configureStore } from '@reduxjs/toolkit';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Profiler } from 'react';
import { Provider } from 'react-redux';
import { scrollReducer } from '@/core/scroll/scrollSlice';
import { Text } from '@/design-system/components/typography/Text';
import { WhitePage } from './WhitePage';

const Tab = createBottomTabNavigator();
/**
 * Called by the profiler whenever something inside it renders and commits.
 */
const onRender = jest.fn();

/**
 * The profiler sits within the screen, so renders of the navigator around it don't count.
 */
function Page() {
  return (
    <Profiler id="page" onRender={onRender}>
      <WhitePage isScrollable scrollViewTestID="page">
        <Text text="Ligne" />
      </WhitePage>
    </Profiler>
  );
}

test('scrolling reaches the store and draws neither the page nor its rows again', () => {
  const store = configureStore({ reducer: { scroll: scrollReducer } });
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Tab.Navigator>
          <Tab.Screen name="PAGE" component={Page} />
        </Tab.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Drops the calls from mounting: only those caused by scrolling count below.
  onRender.mockClear();
  for (const y of [10, 20, 30]) {
    fireEvent.scroll(screen.getByTestId('page'), { nativeEvent: { contentOffset: { x: 0, y } } });
  }
  // Each event replaces the offset before it, so the last one, 30, remains.
  expect(store.getState().scroll.contentOffset).toEqual({ x: 0, y: 30 });
  expect(onRender).not.toHaveBeenCalled();
});
