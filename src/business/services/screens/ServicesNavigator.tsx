import { TdaeLifecycleScreen } from '@/business/tdae/screens/lifecycle/TdaeLifecycleScreen';
import { WhiteHeader } from '@/ui/headers/headerPresets';
import { createStackNavigator } from '@/ui/navigation/createStackNavigator';
import { loadStandIn } from '@/ui/stand-ins/loadStandIn';

const Stack = createStackNavigator();

/** The partners' screens and those of the declaration service. */
export function ServicesNavigator() {
  return (
    <Stack.Navigator
      screenOptions={{ ...WhiteHeader.headerOptions, headerMode: 'screen', headerTransparent: true }}
    >
      {/* STAND-IN SERVICES_MAIN */}
      <Stack.Screen name="SERVICES_MAIN" getComponent={loadStandIn} />
      {/* STAND-IN SERVICES_TDAE */}
      <Stack.Screen name="SERVICES_TDAE" getComponent={loadStandIn} />
      <Stack.Screen name="TDAE_LIFECYCLE" component={TdaeLifecycleScreen} />
      {/* STAND-IN TDAE_DECLARATION_FUNNEL_ACCOUNT_SELECTION */}
      <Stack.Screen name="TDAE_DECLARATION_FUNNEL_ACCOUNT_SELECTION" getComponent={loadStandIn} />
    </Stack.Navigator>
  );
}
