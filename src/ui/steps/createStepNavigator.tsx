import {
  createNavigatorFactory,
  type ParamListBase,
  type StackNavigationState,
  type TypedNavigator,
} from '@react-navigation/native';
import type { StackNavigationOptions, StackNavigatorProps, StackTypeBag } from '@react-navigation/stack';
import type { ReactElement, ReactNode } from 'react';
import { createStackNavigator } from '@/ui/navigation/createStackNavigator';
import { stepOptions } from './stepOptions';

type StepScreenOptions = StackNavigationOptions & {
  /** How far the funnel has come, from 0 to 1; without it no progress bar is drawn. */
  step?: number;
};

export type StepWrapperProps = {
  state: StackNavigationState<ParamListBase>;
  /** Both of the step in front. */
  title?: string;
  step?: number;
  /** The steps. */
  children: ReactNode;
};

type StepNavigatorProps = StackNavigatorProps & {
  /** Draws the funnel's header around the steps. It is called as a function, so it must use no hooks itself. */
  renderWrapper: (props: StepWrapperProps) => ReactElement;
};

const Stack = createStackNavigator();

function StepNavigator({ renderWrapper, screenOptions, children, ...props }: StepNavigatorProps) {
  return (
    <Stack.Navigator
      {...props}
      screenOptions={stepOptions}
      layout={({ state, descriptors, children: steps }) => {
        const { title, step }: StepScreenOptions = descriptors[state.routes[state.index].key].options;
        return renderWrapper({ state, title, step, children: steps });
      }}
    >
      <Stack.Group screenOptions={screenOptions}>{children}</Stack.Group>
    </Stack.Navigator>
  );
}

type StepTypeBag<Params extends ParamListBase> = Omit<StackTypeBag<Params>, 'ScreenOptions' | 'Navigator'> & {
  ScreenOptions: StepScreenOptions;
  Navigator: typeof StepNavigator;
};

/** Makes the navigator of a funnel. Its screens take the options `title` and `step`. */
export const createStepNavigator = <const Params extends ParamListBase>(): TypedNavigator<
  StepTypeBag<Params>
> => createNavigatorFactory(StepNavigator)();
