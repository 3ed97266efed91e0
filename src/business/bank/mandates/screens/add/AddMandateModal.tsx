import { t } from '@/core/texts/I18n';
import { createStepNavigator, type StepWrapperProps } from '@/ui/steps/createStepNavigator';
import { ModalStepWrapper } from '@/ui/steps/ModalStepWrapper';
import { MandateAdviceScreen } from './MandateAdviceScreen';
import { SelectMandateTypeScreen } from './SelectMandateTypeScreen';

const Steps = createStepNavigator();

const renderCard = (props: StepWrapperProps) => <ModalStepWrapper {...props} />;

/** Mandates are signed with the creditor. This tells whether something is left to do. */
export function AddMandateModal() {
  return (
    <Steps.Navigator renderWrapper={renderCard}>
      <Steps.Screen
        name="SELECT_MANDATE_TYPE"
        component={SelectMandateTypeScreen}
        options={{ title: t('mandates.addMandate.title') }}
      />
      <Steps.Screen name="MANDATE_ADD_B2B" component={MandateAdviceScreen} />
      <Steps.Screen name="MANDATE_ADD_CORE" component={MandateAdviceScreen} />
    </Steps.Navigator>
  );
}
