/*
 * A stack with a single screen and no header of its own.
 */
import { createStackNavigator } from '@/ui/navigation/createStackNavigator';
import { AccountsScreenView } from './AccountsScreenView';

/**
 * Made once, outside the component: a new navigator at each drawing would mount its screens anew.
 */
const Stack = createStackNavigator();

/** The bank tab. */
export function BankNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="BANK_ACCOUNTS" component={AccountsScreenView} />
    </Stack.Navigator>
  );
}
