/*
 * Draws the top of the sign-up: a progress bar for the current step and, laid over its left side,
 * a button to leave the page. SignUpScreen passes the step and tells whether it is the last, which
 * decides both the icon and the label.
 */
import { View } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { goBackWithRef } from '@/core/navigation/navigationHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { ArrowLeft } from '@/ui/icons/ArrowLeft';
import { Cross } from '@/ui/icons/Cross';
import { StepNavigatorProgressBar } from '@/ui/pages/StepNavigatorProgressBar';
import type { StepRoute } from '@/ui/steps/useStepNavigatorDeprecated';

type SignUpHeaderProps = {
  step: StepRoute;
  /** Nothing leads back from the last step but out of the sign-up. */
  isLastStep: boolean;
};

export function SignUpHeader({ step, isLastStep }: SignUpHeaderProps) {
  const { t } = useTranslation();
  // Only the icon and the label change on the last step; the press calls goBackWithRef either way.
  const BackIcon = isLastStep ? Cross : ArrowLeft;
  return (
    <View style={{ height: scaleUsingWidth(56), justifyContent: 'center' }}>
      <StepNavigatorProgressBar step={step} />
      <Buttons.Icon
        icon={<BackIcon size={32} color={THEME.info[800]} />}
        label={t(isLastStep ? 'common.close' : 'common.goBack')}
        onPress={goBackWithRef}
        style={{ position: 'absolute', left: 0, padding: scaleUsingWidth(12), zIndex: 3 }}
      />
    </View>
  );
}
