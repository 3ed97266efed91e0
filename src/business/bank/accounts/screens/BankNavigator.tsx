import { WhiteHeader } from '@/ui/headers/headerPresets';
import { createStackNavigator } from '@/ui/navigation/createStackNavigator';
import { AccountsScreenView } from './AccountsScreenView';

const Stack = createStackNavigator();

const SCREEN_OPTIONS = { ...WhiteHeader.headerOptions, headerTransparent: true, headerShown: false };

/** The bank tab. */
export function BankNavigator() {
  return (
    <Stack.Navigator screenOptions={SCREEN_OPTIONS}>
      <Stack.Screen name="BANK_ACCOUNTS" component={AccountsScreenView} />
    </Stack.Navigator>
  );
}
