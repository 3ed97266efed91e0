/*
 * Turns the `SCREENS` list into a stack navigator, with one `Stack.Screen` and one titled bar for
 * each entry. An entry holds a route name, a text key and a loader, so adding a screen means
 * adding an entry here and an `inner` route of the same name in `settingsRoutes`.
 */
import type { ComponentType } from 'react';
import { THEME } from '@/core/brand/theme';
import { type TextKey, t } from '@/core/texts/I18n';
import { NavBarLevel2 } from '@/ui/headers/NavBarLevel2';
import { createStackNavigator } from '@/ui/navigation/createStackNavigator';

/**
 * Created once, outside the component: a new stack at each render would be a new component type,
 * and React would remount the screens and lose their state.
 */
const Stack = createStackNavigator();

/** The first is the one that opens. */
const SCREENS: [name: string, title: TextKey, load: () => ComponentType][] = [
  ['SETTINGS', 'headers.settings', () => require('./SettingsScreen').SettingsScreen],
  [
    'SETTINGS_BANKS',
    'screens.bankAccountsSettings.title',
    () =>
      require('@/business/bank/accounts/screens/settings/BankAccountsSettingsScreen')
        .BankAccountsSettingsScreen,
  ],
  [
    'SUBSCRIPTION',
    'screens.subscription.title',
    () => require('./subscription/SubscriptionScreen').SubscriptionScreen,
  ],
  ['PROFILE', 'screens.profile.title', () => require('./profile/ProfileScreen').ProfileScreen],
  [
    'PROFILE_USER_INFO',
    'screens.profile.links.personalInformations.title',
    () => require('./profile/UserInfoScreen').UserInfoScreen,
  ],
  [
    'PROFILE_CORPORATE',
    'screens.profile.links.corporate.title',
    () => require('./profile/CorporateScreen').CorporateScreen,
  ],
  [
    'PROFILE_CONTRACT',
    'screens.profile.links.contract.title',
    () => require('./profile/ContractScreen').ContractScreen,
  ],
  [
    'PROFILE_OFFER_DETAILS',
    'screens.profile.offerDetails.title',
    () => require('./subscription/OfferDetails').OfferDetails,
  ],
  [
    'INVOICES_HISTORY',
    'screens.profile.links.invoicesHistory.title',
    () => require('./subscription/InvoicesHistoryScreen').InvoicesHistoryScreen,
  ],
];

/** All that the customer can look up or change about the company and its accounts. */
export function HomeSettingsNavigator() {
  // `getComponent` receives the loader itself, so a screen's module is required when that screen
  // is first needed. The transparent header floats over the content, hence the white background of
  // the bar, which hides what scrolls behind it. `t(title)` runs when the header is drawn, not
  // when the list is built.
  return (
    <Stack.Navigator screenOptions={{ headerMode: 'screen', headerTransparent: true }}>
      {SCREENS.map(([name, title, load]) => (
        <Stack.Screen
          key={name}
          name={name}
          getComponent={load}
          options={{ header: () => <NavBarLevel2 title={t(title)} backgroundColor={THEME.white} /> }}
        />
      ))}
    </Stack.Navigator>
  );
}
