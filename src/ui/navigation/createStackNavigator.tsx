import { createNavigatorFactory } from '@react-navigation/native';
// biome-ignore lint/style/noRestrictedImports: this is the one place that takes it
import { createStackNavigator as createStack, type StackNavigatorProps } from '@react-navigation/stack';
import { returningRouter } from './returningRouter';

const Stack = createStack();

function StackNavigator(props: StackNavigatorProps) {
  return <Stack.Navigator UNSTABLE_router={returningRouter} {...props} />;
}

/** Every stack of the application is made here, so that `navigate` works the same way in all of them. */
export const createStackNavigator: typeof createStack = createNavigatorFactory(StackNavigator);
