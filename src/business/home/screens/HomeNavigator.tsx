/*
 * Wraps the home screen in a stack of its own, which gives it HomeHeader in place of the stack's
 * default header.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { WhiteHeader } from '@/ui/headers/headerPresets';
import { createStackNavigator } from '@/ui/navigation/createStackNavigator';
import { HomeHeader } from './HomeHeader';
import { HomeScreen } from './HomeScreen';

const Stack = createStackNavigator();

/**
 * The preset is spread first so that the two options below win. A transparent header floats over
 * the screen, which must therefore leave room for it.
 */
const SCREEN_OPTIONS: StackNavigationOptions = {
  ...WhiteHeader.headerOptions,
  headerTransparent: true,
  header: () => <HomeHeader />,
};

/** The home tab. */
export function HomeNavigator() {
  return (
    <Stack.Navigator screenOptions={SCREEN_OPTIONS}>
      <Stack.Screen name="Home" component={HomeScreen} />
    </Stack.Navigator>
  );
}
