/*
 * Draws the steps that the hook derives from a record, cut down to the first one when the declared
 * total is null.
 */
import { useTdaeTimeLineSteps } from '@/business/tdae/hooks/useTdaeTimeLineSteps';
import { isDeclaredWithNullTotalAmount } from '@/business/tdae/tdaeRecordStatus';
import type { TdaeRecord } from '@/business/tdae/tdaeTypes';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { Stepper } from '@/ui/stepper/Stepper';

/** From the declaration to the debit. */
export function TdaeTimeline({ tdaeRecord }: { tdaeRecord: TdaeRecord }) {
  const steps = useTdaeTimeLineSteps(tdaeRecord);
  // Without charges there is nothing to come.
  const shown = isDeclaredWithNullTotalAmount(tdaeRecord) ? [{ ...steps[0], hideVerticalLine: true }] : steps;
  // Labels serve as keys, so no two steps may share one. The cut-down step is a copy with
  // hideVerticalLine set, which leaves its line height undefined; other steps get 30 scaled units
  // unless they hide the line too.
  return (
    <Stepper.Container>
      {shown.map((step) => (
        <Stepper.Step
          key={step.label}
          verticalLineHeight={step.hideVerticalLine ? undefined : scaleUsingHeight(30)}
          {...step}
        />
      ))}
    </Stepper.Container>
  );
}
