import { NavigationContainer, useFocusEffect } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactElement, useCallback } from 'react';
import { navigationRef } from '@/core/navigation/navigationRef';
import { Text } from '@/design-system/components/typography/Text';
import { createStackNavigator } from '@/ui/navigation/createStackNavigator';
import { createStepNavigator, type StepWrapperProps } from './createStepNavigator';
import { ModalStepWrapper } from './ModalStepWrapper';
import { StepNavigatorDeprecated, type StepPageProps } from './StepNavigatorDeprecated';
import { useStepNavigatorDeprecated } from './useStepNavigatorDeprecated';
import { WhitePageStepWrapper } from './WhitePageStepWrapper';

const Stack = createStackNavigator();
const Steps = createStepNavigator<{ AMOUNT: undefined; LABEL: { title: string } }>();

/** Opens a funnel over another screen. */
function openFunnel(Funnel: () => ReactElement) {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="HOME">{() => null}</Stack.Screen>
        <Stack.Screen name="FUNNEL" component={Funnel} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => navigationRef.navigate('FUNNEL' as 'TABBAR'));
}

const routeName = () => navigationRef.getCurrentRoute()?.name;
const button = (name: string) => screen.queryByRole('button', { name });

const funnelWith = (renderWrapper: (props: StepWrapperProps) => ReactElement) =>
  function Funnel() {
    return (
      <Steps.Navigator renderWrapper={renderWrapper}>
        <Steps.Screen name="AMOUNT" options={{ title: 'Montant', step: 0 }}>
          {() => null}
        </Steps.Screen>
        <Steps.Screen name="LABEL" options={({ route }) => ({ title: route.params.title })}>
          {() => null}
        </Steps.Screen>
      </Steps.Navigator>
    );
  };

test('a funnel in a modal: a cross closes its first step, an arrow leads back from the second', () => {
  openFunnel(funnelWith(ModalStepWrapper));
  screen.getByText('Montant');
  screen.getByRole('progressbar');
  expect(button('Fermer')).not.toBeNull();

  act(() => navigationRef.navigate('LABEL' as 'APP_WEBVIEW', { title: 'Libellé' } as never));
  screen.getByText('Libellé');
  expect(screen.queryByRole('progressbar')).toBeNull();
  fireEvent.press(button('Retour')!);
  expect(routeName()).toBe('AMOUNT');
  fireEvent.press(button('Fermer')!);
  expect(routeName()).toBe('HOME');
});

test('a funnel on a page: nothing leads back from its first step', () => {
  openFunnel(funnelWith(WhitePageStepWrapper));
  expect(button('Retour')).toBeNull();
  act(() => navigationRef.navigate('LABEL' as 'APP_WEBVIEW', { title: 'Libellé' } as never));
  fireEvent.press(button('Retour')!);
  expect(routeName()).toBe('AMOUNT');
});

test('the older pager tells which page is in front', () => {
  let page!: StepPageProps;
  function Page(props: StepPageProps) {
    const { onFocus } = props;
    useFocusEffect(
      useCallback(() => {
        page = props;
        onFocus();
        // biome-ignore lint/correctness/useExhaustiveDependencies: as the pages do, once for each focus
      }, [onFocus]),
    );
    return null;
  }
  const routes = ['ONE', 'TWO', 'THREE'].map((route, index) => ({
    route,
    component: Page,
    step: index / 2,
    title: route.toLowerCase(),
  }));
  openFunnel(function Funnel() {
    const { step, isFirstStep, isLastStep, ...pager } = useStepNavigatorDeprecated(routes);
    return (
      <>
        <Text text={[step.title, isFirstStep && 'first', isLastStep && 'last'].filter(Boolean).join(' ')} />
        <StepNavigatorDeprecated routes={routes} {...pager} />
      </>
    );
  });
  screen.getByText('one first');

  act(() => page.goToNextPage());
  act(() => page.setHeaderTitle?.('Autre titre'));
  screen.getByText('Autre titre');
  act(() => page.goToNextPage({ from: 'two' }));
  screen.getByText('three last');
  expect(page.route.params).toEqual({ from: 'two' });

  act(() => page.goToPreviousPage());
  screen.getByText('two');
  const steps = navigationRef.getRootState()?.routes[1].state?.routes.map(({ name }) => name);
  expect(steps).toEqual(['ONE', 'TWO', 'THREE', 'TWO']);
  expect(() => page.goToPage('FOUR')).toThrow(
    'Tried to navigate to page FOUR that does not exist in StepNavigator.',
  );
});
