/*
 * Draws the title of the step in front and, below it, the funnel's progress bar, each left out
 * when the navigator hands over no value for it.
 */
import { Text } from '@/design-system/components/typography/Text';
import { StepNavigatorProgressBar } from '@/ui/pages/StepNavigatorProgressBar';
import type { StepWrapperProps } from './createStepNavigator';

/** Title and progress of the step in front. */
export function StepHeading({ title, step }: Pick<StepWrapperProps, 'title' | 'step'>) {
  // A `step` of 0 still draws the bar, whereas an empty title draws no text.
  return (
    <>
      {title ? (
        <Text
          text={title}
          role="heading"
          family="MONTSERRAT_EXTRABOLD"
          centered
          style={{ fontSize: 16, lineHeight: 24 }}
        />
      ) : null}
      {step !== undefined && (
        <StepNavigatorProgressBar step={{ step, withProgressBar: true }} style={{ marginTop: 8 }} />
      )}
    </>
  );
}
