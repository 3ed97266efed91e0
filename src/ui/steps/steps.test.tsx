/*
 * Runs both kinds of funnel inside a real navigation container and checks which route or header
 * text ends up in front. The newer navigator is driven through its header buttons, the older pager
 * through the functions its page in front was given. Both are opened by the same helper, as the
 * third screen of an outer stack.
 */
import { NavigationContainer, useFocusEffect } from '@react-navigation/native';
import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentType, useCallback } from 'react';
import { Provider } from 'react-redux';
import { navigationRef } from '@/core/navigation/navigationRef';
import { Text } from '@/design-system/components/typography/Text';
import { createStackNavigator } from '@/ui/navigation/createStackNavigator';
import { createStepNavigator } from './createStepNavigator';
import { ModalStepWrapper } from './ModalStepWrapper';
import { StepNavigatorDeprecated, type StepPageProps } from './StepNavigatorDeprecated';
import { useStepNavigatorDeprecated } from './useStepNavigatorDeprecated';
import { WhitePageStepWrapper } from './WhitePageStepWrapper';

const Stack = createStackNavigator();
const Steps = createStepNavigator<{ AMOUNT: undefined; LABEL: { title: string } }>();
const Empty = () => null;

/**
 * AMOUNT has the step 0, LABEL has none and takes its title from the params it is opened with.
 */
const STEPS = (
  <>
    <Steps.Screen name="AMOUNT" component={Empty} options={{ title: 'Montant', step: 0 }} />
    <Steps.Screen name="LABEL" component={Empty} options={({ route }) => ({ title: route.params.title })} />
  </>
);
const InModal = () => <Steps.Navigator renderWrapper={ModalStepWrapper}>{STEPS}</Steps.Navigator>;
const OnPage = () => <Steps.Navigator renderWrapper={WhitePageStepWrapper}>{STEPS}</Steps.Navigator>;

/**
 * The cast only satisfies the types of the app's own routes; the name given is the one used. While
 * the funnel has the focus, its nested navigator takes names such as LABEL.
 */
const navigate = (name: string, params?: object) =>
  act(() => navigationRef.navigate(name as 'APP_WEBVIEW', params as never));
/**
 * Gives the innermost route in front, hence AMOUNT and not FUNNEL while the funnel is open.
 */
const routeName = () => navigationRef.getCurrentRoute()?.name;
const button = (name: string) => screen.getByRole('button', { name });

/** Two presses before the screen has reacted to the first. */
const pressTwice = (element: ReturnType<typeof button>) =>
  act(() => {
    fireEvent.press(element);
    fireEvent.press(element);
  });

/** Opens a funnel over two other screens. */
function open(Funnel: ComponentType) {
  render(
    <Provider store={configureStore({ reducer: () => ({}) })}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="START" component={Empty} />
          <Stack.Screen name="HOME" component={Empty} />
          <Stack.Screen name="FUNNEL" component={Funnel} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  navigate('HOME');
  navigate('FUNNEL');
}

test('a funnel in a modal: a cross closes its first step, an arrow leads back from the second', () => {
  open(InModal);
  screen.getByText('Montant');
  navigate('LABEL', { title: 'Libellé' });
  screen.getByText('Libellé');
  fireEvent.press(button('Retour'));
  expect(routeName()).toBe('AMOUNT');
  // The stack is START, HOME, FUNNEL: a second step back would end on START, so HOME proves that
  // two presses close one screen.
  pressTwice(button('Fermer'));
  expect(routeName()).toBe('HOME');
});

test('a funnel on a page: nothing leads back from its first step', () => {
  open(OnPage);
  expect(screen.queryByRole('button')).toBeNull();
  navigate('LABEL', { title: 'Libellé' });
  fireEvent.press(button('Retour'));
  expect(routeName()).toBe('AMOUNT');
});

/**
 * Set anew by each page that gains the focus, so read it again after a move to reach the new
 * page's functions.
 */
let pageInFront: StepPageProps;

function Page(props: StepPageProps) {
  useFocusEffect(
    useCallback(() => {
      pageInFront = props;
      props.onFocus();
    }, [props]),
  );
  return null;
}

/**
 * Made once, outside the component: the memoised pager then isn't redrawn when the header title
 * changes. A new array would redraw the page, run its `onFocus` again and put the route's own
 * title back. The steps are 0, 0.5 and 1.
 */
const PAGES = ['ONE', 'TWO', 'THREE'].map((route, index) => ({
  route,
  component: Page,
  step: index / 2,
  title: route.toLowerCase(),
}));

function OlderFunnel() {
  const { step, isFirstStep, isLastStep, ...pager } = useStepNavigatorDeprecated(PAGES);
  return (
    <>
      <Text text={`${step.title} ${isFirstStep ? 'first' : ''}${isLastStep ? 'last' : ''}`} />
      <StepNavigatorDeprecated routes={PAGES} {...pager} />
    </>
  );
}

test('the older pager tells which page is in front', () => {
  open(OlderFunnel);
  screen.getByText('one first');

  // Taken from page ONE before the move, so both calls carry its key. After the first, TWO is in
  // front and the second does nothing.
  const { goToNextPage } = pageInFront;
  act(() => {
    goToNextPage();
    goToNextPage();
  });
  // Changes the title but keeps the step of 0.5, which is neither the first nor the last, so no
  // word follows it.
  act(() => pageInFront.setHeaderTitle?.('Autre titre'));
  screen.getByText('Autre titre ');
  act(() => pageInFront.goToNextPage({ from: 'two' }));
  screen.getByText('three last');
  expect(pageInFront.route.params).toEqual({ from: 'two' });

  act(() => pageInFront.goToPreviousPage());
  screen.getByText('two ');
  // FUNNEL is number 2 of the outer stack, after START and HOME. Going back has pushed a second
  // TWO on top of THREE instead of removing THREE.
  const pages = navigationRef.getRootState()?.routes[2].state?.routes.map(({ name }) => name);
  expect(pages).toEqual(['ONE', 'TWO', 'THREE', 'TWO']);
  expect(() => pageInFront.goToPage('FOUR')).toThrow(
    'Tried to navigate to page FOUR that does not exist in StepNavigator.',
  );
});
