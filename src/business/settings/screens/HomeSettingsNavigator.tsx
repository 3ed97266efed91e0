import { t } from '@/core/texts/I18n';
import { NavBarLevel2 } from '@/ui/headers/NavBarLevel2';
import { createStackNavigator } from '@/ui/navigation/createStackNavigator';

const Stack = createStackNavigator();

/** All that the customer can look up or change about the company and its accounts. */
export function HomeSettingsNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerMode: 'screen', headerTransparent: true }}>
      <Stack.Screen
        name="SETTINGS_BANKS"
        getComponent={() =>
          require('@/business/bank/accounts/screens/settings/BankAccountsSettingsScreen')
            .BankAccountsSettingsScreen
        }
        options={{ header: () => <NavBarLevel2 title={t('screens.bankAccountsSettings.title')} /> }}
      />
    </Stack.Navigator>
  );
}
