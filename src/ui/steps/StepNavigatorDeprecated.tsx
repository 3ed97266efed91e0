import type { ParamListBase } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { memo, useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { createStackNavigator } from '@/ui/navigation/createStackNavigator';
import { stepOptions } from './stepOptions';
import type { StepRoute } from './useStepNavigatorDeprecated';

type StepNavigatorProps = {
  routes: StepRoute[];
  onStepChange: (step: StepRoute) => void;
  setHeaderTitle?: (title: string) => void;
  /** Of the pages' cards, in place of white ones. */
  style?: StyleProp<ViewStyle>;
};

const Stack = createStackNavigator();

/** What each page of the pager is given. Every way leads on to a new page, also the one to the previous step. */
export type StepPageProps<Params = Record<string, unknown>, Props = object> = {
  goToPreviousPage: (params?: object) => void;
  /** `isReplacing` puts the next page in this one's place. */
  goToNextPage: (params?: object, isReplacing?: boolean) => void;
  goToPage: (route: string, params?: object) => void;
  /** Each page calls it whenever it gains the focus. */
  onFocus: () => void;
  setHeaderTitle?: (title: string) => void;
  route: { name: string; params?: Params };
  routeProps?: Props;
};

type PageProps = Omit<StepNavigatorProps, 'style'> & StackScreenProps<ParamListBase> & { index: number };

function Page({ routes, index, onStepChange, setHeaderTitle, navigation, route }: PageProps) {
  const { component: Component, props } = routes[index];
  const { key } = route;
  // The same functions at every drawing: pages have effects that depend on them.
  const ways = useMemo(() => {
    function open(name: string, params: object, way: 'push' | 'replace' = 'push') {
      // The keyboard's return key, pressed twice, would open the new page twice.
      if (navigation.getState().routes.at(-1)?.key === key) navigation[way](name, params);
    }
    return {
      goToPreviousPage: (params = {}) => {
        if (index > 0) open(routes[index - 1].route, params);
      },
      goToNextPage: (params = {}, isReplacing = false) => {
        const next = routes[index + 1];
        if (next) open(next.route, params, isReplacing ? 'replace' : 'push');
      },
      goToPage: (name: string, params = {}) => {
        if (!routes.some((each) => each.route === name)) {
          throw new Error(`Tried to navigate to page ${name} that does not exist in StepNavigator.`);
        }
        open(name, params);
      },
      onFocus: () => onStepChange(routes[index]),
    };
  }, [routes, index, onStepChange, navigation, key]);
  return <Component {...ways} setHeaderTitle={setHeaderTitle} route={route} routeProps={props} />;
}

/** The pager of the older funnels, which draw their headers themselves with `useStepNavigatorDeprecated`. */
export const StepNavigatorDeprecated = memo(function StepNavigatorDeprecated({
  style,
  ...props
}: StepNavigatorProps) {
  const screenOptions = { ...stepOptions, keyboardHandlingEnabled: false };
  return (
    <View style={{ flex: 1, width: '100%' }}>
      <Stack.Navigator screenOptions={style ? { ...screenOptions, cardStyle: style } : screenOptions}>
        {props.routes.map(({ route }, index) => (
          <Stack.Screen key={route} name={route}>
            {(screen) => <Page {...props} {...screen} index={index} />}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </View>
  );
});
