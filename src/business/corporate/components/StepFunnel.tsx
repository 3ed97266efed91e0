import { View } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { WhitePage } from '@/ui/pages/WhitePage';
import { StepNavigatorDeprecated } from '@/ui/steps/StepNavigatorDeprecated';
import { type StepRoute, useStepNavigatorDeprecated } from '@/ui/steps/useStepNavigatorDeprecated';

/** Steps on a white page, whose arrow leads back from all but the first. Each new list draws all steps anew. */
export function StepFunnel({ steps }: { steps: StepRoute[] }) {
  const { onStepChange, isFirstStep } = useStepNavigatorDeprecated(steps);
  return (
    <WhitePage headerSize="minimal" outsideTabNavigation withBackArrow={!isFirstStep}>
      {/* The arrow's place, or the steps would jump when it comes. */}
      {isFirstStep && <View style={{ height: scaleUsingWidth(32) }} />}
      <StepNavigatorDeprecated routes={steps} onStepChange={onStepChange} />
    </WhitePage>
  );
}
