/*
 * Gathers the cheque screens in one stack under a shared, transparent header. The stack does not
 * look at the state of the service: the caller picks the entry screen, and the screens then
 * navigate among themselves by route name. One message component serves three of the routes and
 * tells them apart by name.
 */
import { t } from '@/core/texts/I18n';
import { NavBarLevel2 } from '@/ui/headers/NavBarLevel2';
import { createStackNavigator } from '@/ui/navigation/createStackNavigator';
import { ChequeDepositOnboardingScreen } from './ChequeDepositOnboardingScreen';
import { ChequeDepositProcessScreen } from './ChequeDepositProcessScreen';
import { ChequeDepositTypeformScreen } from './ChequeDepositTypeformScreen';
import { ChequeMessageScreen } from './ChequeMessageScreen';

const Stack = createStackNavigator();

/**
 * Defined outside the navigator so that it stays the same component from one render to the next.
 */
const Header = () => <NavBarLevel2 title={t('cheque.title')} />;

/** Cheques: first the service is asked for, then they can be deposited. Whoever opens it names the screen. */
export function ChequeNavigator() {
  // The two confirmations hide the header, and with it any way back it offers.
  return (
    <Stack.Navigator screenOptions={{ headerMode: 'screen', headerTransparent: true, header: Header }}>
      <Stack.Screen name="CHEQUE_ONBOARDING" component={ChequeDepositOnboardingScreen} />
      <Stack.Screen name="CHEQUE_PENDING" component={ChequeMessageScreen} />
      <Stack.Screen name="CHEQUE_PROCESS" component={ChequeDepositProcessScreen} />
      <Stack.Screen name="CHEQUE_TYPEFORM" component={ChequeDepositTypeformScreen} />
      <Stack.Group screenOptions={{ headerShown: false }}>
        <Stack.Screen name="CHEQUE_CONFIRMATION_PROCESSING" component={ChequeMessageScreen} />
        <Stack.Screen name="CHEQUE_CONFIRMATION_ONBOARDING" component={ChequeMessageScreen} />
      </Stack.Group>
    </Stack.Navigator>
  );
}
