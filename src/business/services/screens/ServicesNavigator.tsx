import type { Routes } from '@/app/routes/records';
import { TdaeDeclarationDetails } from '@/business/tdae/screens/details/TdaeDeclarationDetails';
import { TdaeRouter } from '@/business/tdae/screens/entry/TdaeRouter';
import { TdaeDeclarationFunnel } from '@/business/tdae/screens/funnel/TdaeDeclarationFunnel';
import { TdaeLifecycleScreen } from '@/business/tdae/screens/lifecycle/TdaeLifecycleScreen';
import { WhiteHeader } from '@/ui/headers/headerPresets';
import { createStackNavigator } from '@/ui/navigation/createStackNavigator';
import { loadStandIn } from '@/ui/stand-ins/loadStandIn';

const Stack = createStackNavigator<Routes>();

/** The partners' screens and those of the declaration service. */
export function ServicesNavigator() {
  return (
    <Stack.Navigator
      // Until the list of services is there to lead to it.
      initialRouteName="SERVICES_TDAE"
      screenOptions={{ ...WhiteHeader.headerOptions, headerMode: 'screen', headerTransparent: true }}
    >
      {/* STAND-IN SERVICES_MAIN */}
      <Stack.Screen name="SERVICES_MAIN" getComponent={loadStandIn} />
      <Stack.Screen name="SERVICES_TDAE" component={TdaeRouter} />
      <Stack.Screen name="TDAE_LIFECYCLE" component={TdaeLifecycleScreen} />
      <Stack.Screen name="TDAE_DECLARATION_DETAILS" component={TdaeDeclarationDetails} />
      <Stack.Screen name="TDAE_DECLARATION_FUNNEL_ACCOUNT_SELECTION" component={TdaeDeclarationFunnel} />
    </Stack.Navigator>
  );
}
