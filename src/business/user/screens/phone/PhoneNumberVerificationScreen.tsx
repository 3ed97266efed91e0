import { EnumPhoneVerificationRoute } from '@/app/routes/routeNames';
import { WhitePage } from '@/ui/pages/WhitePage';
import { StepNavigatorDeprecated } from '@/ui/steps/StepNavigatorDeprecated';
import type { StepRoute } from '@/ui/steps/useStepNavigatorDeprecated';
import { CodeVerificationScreen } from './CodeVerificationScreen';
import { PhoneEntryScreen } from './PhoneEntryScreen';

const STEPS: StepRoute[] = [
  { route: EnumPhoneVerificationRoute.PHONE_ENTRY, step: 0.5, component: PhoneEntryScreen },
  { route: EnumPhoneVerificationRoute.CODE_VERIFICATION, step: 1, component: CodeVerificationScreen },
];

/** Nothing here shows which step is in front. */
const ignoreStep = () => {};

/** Has the user prove a phone number with an SMS code. */
export function PhoneNumberVerificationScreen() {
  return (
    <WhitePage headerSize="minimal" outsideTabNavigation>
      <StepNavigatorDeprecated routes={STEPS} onStepChange={ignoreStep} />
    </WhitePage>
  );
}
