/*
 * Measures what React draws again while a tab page scrolls, with the real `RootNavigator` around a
 * small page that takes the home tab's place. One counter sits in the page, the other in a
 * `Profiler` around the whole tree. The header's shadow, read from the rendered styles, shows that
 * scrolling still has its effect.
 */
import '@/testing/emptyScreens';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Profiler } from 'react';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import { featureRoutes } from '@/app/featureRoutes';
import { store as createStore } from '@/app/store';
import { navigationRef } from '@/core/navigation/navigationRef';
import { NavBarSmall } from '@/ui/headers/NavBarSmall';
import { createStackNavigator } from '@/ui/navigation/createStackNavigator';
import { WhitePage } from '@/ui/pages/WhitePage';
import { RootNavigator } from './RootNavigator';

const drawPage = jest.fn();
const drawAnything = jest.fn();

const Stack = createStackNavigator();

function Page() {
  drawPage();
  return <WhitePage isScrollable scrollViewTestID="page" />;
}

const HomeStack = () => (
  <Stack.Navigator screenOptions={{ header: () => <NavBarSmall title="Accueil" style={{ margin: 1 }} /> }}>
    <Stack.Screen name="PAGE" component={Page} />
  </Stack.Navigator>
);
// Has to happen before `RootNavigator` renders, or the real home tab would load.
featureRoutes.TABBAR_HOME.load = () => HomeStack;

/** Opacity of the header's shadow when the page has moved so far. */
function readOpacity(y: number): number {
  fireEvent.scroll(screen.getByTestId('page'), { nativeEvent: { contentOffset: { x: 0, y } } });
  const styles = screen.UNSAFE_root.findAll(({ props }) => props.style).map(({ props }) => props.style);
  // The margin of 1 given above tells this header from other views with a shadow.
  const header = styles
    .map((style) => StyleSheet.flatten(style))
    .find((style) => style.margin && style.boxShadow);
  // Takes the last number before the closing bracket, which is the colour's opacity.
  return Number(header.boxShadow.match(/([\d.]+)\)$/)[1]);
}

test('while a tab page scrolls, only its header draws again, and past 50 points nothing does', () => {
  jest.useFakeTimers();
  render(
    <Provider store={createStore()}>
      <Profiler id="all" onRender={drawAnything}>
        <RootNavigator />
      </Profiler>
    </Provider>,
  );
  act(() => navigationRef.navigate('TABBAR'));
  act(() => void jest.advanceTimersByTime(1000));
  drawPage.mockClear();

  // The opacity grows evenly to 0.2 at 50 points, so 25 gives 0.1; pulling down to -30 stays at 0.
  expect([-30, 0, 25, 50].map(readOpacity)).toEqual([0, 0, 0.1, 0.2]);
  // Up to 50 points the header may draw, so only this counter starts afresh. `drawPage` keeps
  // counting from before the first scroll.
  drawAnything.mockClear();
  expect([60, 200].map(readOpacity)).toEqual([0.2, 0.2]);
  expect(drawAnything).not.toHaveBeenCalled();
  expect(drawPage).not.toHaveBeenCalled();
});
