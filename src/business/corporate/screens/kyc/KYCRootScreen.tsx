/*
 * Sets up the stack of the steps towards an account and puts one modal around it. The summary is
 * registered first and is therefore where the stack starts; the steps are opened on top of it.
 */
import { ArrowLeft } from '@/ui/icons/ArrowLeft';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from '@/ui/modals/Modal';
import { createStackNavigator } from '@/ui/navigation/createStackNavigator';
import { stepOptions } from '@/ui/steps/stepOptions';
import { KYCActivityScreen } from './activity/KYCActivityScreen';
import { KYCCardScreen } from './card/KYCCardScreen';
import { KYCCompanyScreen } from './company/KYCCompanyScreen';
import { KYCIdentityScreen } from './identity/KYCIdentityScreen';
import { KYCSummaryScreen } from './summary/KYCSummaryScreen';

const KycNavigator = createStackNavigator();

/** The way to an account: the list of steps, and each step's own pages above it. */
export function KYCRootScreen() {
  // The modal sits in `layout` because the icon depends on the stack's state: at index 0, the
  // summary, it is a cross, and with a step above it at index 1 it is an arrow.
  return (
    <KycNavigator.Navigator
      screenOptions={stepOptions}
      layout={({ state, children }) => (
        <Modal backIcon={state.index === 0 ? Cross : ArrowLeft}>{children}</Modal>
      )}
    >
      <KycNavigator.Screen name="KYC_SUMMARY" component={KYCSummaryScreen} />
      <KycNavigator.Screen name="KYC_COMPANY" component={KYCCompanyScreen} />
      <KycNavigator.Screen name="KYC_ACTIVITY" component={KYCActivityScreen} />
      <KycNavigator.Screen name="KYC_IDENTITY" component={KYCIdentityScreen} />
      <KycNavigator.Screen name="KYC_CARD" component={KYCCardScreen} />
    </KycNavigator.Navigator>
  );
}
