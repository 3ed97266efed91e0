/*
 * Puts the steps of a transfer into one navigator: beneficiary, amount, label, summary and
 * validation, with a branch for adding a beneficiary. The steps move on by navigating to each
 * other's names, so the order written here isn't what leads the customer through. Each step brings
 * its title and a `step` number that grows along the way.
 */
import { AddBeneficiaryScaVerificationScreen } from '@/business/bank/beneficiaries/screens/add/AddBeneficiaryScaVerificationScreen';
import { AddBeneficiaryScreen } from '@/business/bank/beneficiaries/screens/add/AddBeneficiaryScreen';
import { AddBeneficiaryVerificationScreen } from '@/business/bank/beneficiaries/screens/add/AddBeneficiaryVerificationScreen';
import { BeneficiaryConfirmationScreen } from '@/business/bank/beneficiaries/screens/add/BeneficiaryConfirmationScreen';
import { BeneficiaryTransferListScreen } from '@/business/bank/beneficiaries/screens/BeneficiaryTransferListScreen';
import type { transfersRoutes } from '@/business/bank/transfers/routes';
import { t } from '@/core/texts/I18n';
import { createStepNavigator } from '@/ui/steps/createStepNavigator';
import { ModalStepWrapper } from '@/ui/steps/ModalStepWrapper';
import { AmountScreen } from './AmountScreen';
import { LabelScreen } from './LabelScreen';
import { SummaryScreen } from './SummaryScreen';

/**
 * Picks the steps out of the transfer routes by prefix. `TRANSFER_VALIDATE_TRANSFER` is named
 * apart because it doesn't begin with `CREATE_TRANSFER_`.
 */
type StepName = Extract<
  keyof typeof transfersRoutes,
  `CREATE_TRANSFER_${string}` | 'TRANSFER_VALIDATE_TRANSFER'
>;
/**
 * Takes each step's parameters from the root list, so a step can't be typed differently here than
 * for the rest of the app.
 */
type StepParams = { [Name in StepName]: ReactNavigation.RootParamList[Name] };

/**
 * Created once, outside the component. Created during a render, it would be a new component type
 * each time, and React would mount the steps anew and lose their state.
 */
const Steps = createStepNavigator<StepParams>();

/** Sends money from the customer's own account. The parameter `screen` names the step to begin with. */
export function TransferScreen() {
  // Shared by the four steps that add a beneficiary, which thus keep one title throughout.
  const newBeneficiary = t('screens.transfer.addBeneficiary.title');
  // The numbers run from 0.2 to 1. Checking and confirming a new beneficiary both have 0.5, so the
  // number doesn't identify a step. The last step is loaded by `require` inside `getComponent`:
  // its module isn't evaluated through this one's imports but when the function is called.
  return (
    <Steps.Navigator renderWrapper={(props) => <ModalStepWrapper {...props} />}>
      <Steps.Screen
        name="CREATE_TRANSFER_BENEFICIARY"
        component={BeneficiaryTransferListScreen}
        options={{ title: t('screens.transfer.beneficiaryList.title'), step: 0.2 }}
      />
      <Steps.Screen
        name="CREATE_TRANSFER_ADD_BENEFICIARY"
        component={AddBeneficiaryScreen}
        options={{ title: newBeneficiary, step: 0.3 }}
      />
      <Steps.Screen
        name="CREATE_TRANSFER_ADD_BENEFICIARY_VERIFICATION"
        component={AddBeneficiaryVerificationScreen}
        options={{ title: newBeneficiary, step: 0.4 }}
      />
      <Steps.Screen
        name="CREATE_TRANSFER_VALIDATE_BENEFICIARY"
        component={AddBeneficiaryScaVerificationScreen}
        options={{ title: newBeneficiary, step: 0.5 }}
      />
      <Steps.Screen
        name="CREATE_TRANSFER_BENEFICIARY_CONFIRMATION"
        component={BeneficiaryConfirmationScreen}
        options={{ title: newBeneficiary, step: 0.5 }}
      />
      <Steps.Screen
        name="CREATE_TRANSFER_AMOUNT"
        component={AmountScreen}
        options={{ title: t('screens.transfer.amount.title'), step: 0.6 }}
      />
      <Steps.Screen
        name="CREATE_TRANSFER_LABEL"
        component={LabelScreen}
        options={{ title: t('screens.transfer.label.title'), step: 0.7 }}
      />
      <Steps.Screen
        name="CREATE_TRANSFER_SUMMARY"
        component={SummaryScreen}
        options={{ title: t('screens.transfer.summary.title'), step: 0.8 }}
      />
      <Steps.Screen
        name="TRANSFER_VALIDATE_TRANSFER"
        getComponent={() =>
          require('@/business/sca/screens/TransferScaVerificationScreen').TransferScaVerificationScreen
        }
        options={{ title: t('screens.cardPinCode.verificationCode'), step: 1 }}
      />
    </Steps.Navigator>
  );
}
