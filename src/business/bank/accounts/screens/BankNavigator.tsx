import { WhiteHeader } from '@/ui/headers/headerPresets';
import { createStackNavigator } from '@/ui/navigation/createStackNavigator';
import { AccountsScreenView } from './AccountsScreenView';

const Stack = createStackNavigator();

const SCREEN_OPTIONS = {
  ...WhiteHeader.headerOptions,
  headerTransparent: true,
  headerShown: false,
  // In a browser the page would be as high as its list, which would then load to its end at once.
  cardStyle: { flex: 1 },
};

/** The bank tab. */
export function BankNavigator() {
  return (
    <Stack.Navigator screenOptions={SCREEN_OPTIONS}>
      <Stack.Screen name="BANK_ACCOUNTS" component={AccountsScreenView} />
    </Stack.Navigator>
  );
}
