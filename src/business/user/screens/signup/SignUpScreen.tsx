/*
 * Runs the sign-up as four pages under a common header and layout. STEPS serves both the hook,
 * which tells the header the current step, and the navigator, which draws the pages and reports
 * moves through onStepChange. The signup slice is emptied on mounting, and isEmptied holds the
 * pages back until then.
 */
import { useLayoutEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { EnumSignUpRoute } from '@/app/routes/routeNames';
import { clearSignupState } from '@/business/user/signupSlice';
import { StepNavigatorDeprecated } from '@/ui/steps/StepNavigatorDeprecated';
import { type StepRoute, useStepNavigatorDeprecated } from '@/ui/steps/useStepNavigatorDeprecated';
import { SignUpEmailScreen } from './SignUpEmailScreen';
import { SignUpHeader } from './SignUpHeader';
import { SignUpLayout } from './SignUpLayout';
import { SignUpNameScreen } from './SignUpNameScreen';
import { SignUpPasswordScreen } from './SignUpPasswordScreen';
import { SignUpValidationStepScreen } from './SignUpValidationStepScreen';

/**
 * The step values rise by 0.25 up to 1, an equal share for each of the four pages; with another
 * page the shares stay equal only if the other values change too.
 */
const STEPS: StepRoute[] = [
  { route: EnumSignUpRoute.SIGN_UP_NAME, step: 0.25, component: SignUpNameScreen, withProgressBar: true },
  { route: EnumSignUpRoute.SIGN_UP_EMAIL, step: 0.5, component: SignUpEmailScreen, withProgressBar: true },
  {
    route: EnumSignUpRoute.SIGN_UP_PASSWORD,
    step: 0.75,
    component: SignUpPasswordScreen,
    withProgressBar: true,
  },
  {
    route: EnumSignUpRoute.SIGN_UP_VALIDATION,
    step: 1,
    component: SignUpValidationStepScreen,
    withProgressBar: true,
  },
];

/** Somebody new gives names, address and password, and then has the address validated. */
export function SignUpScreen() {
  const dispatch = useDispatch();
  const { step, isLastStep, onStepChange } = useStepNavigatorDeprecated(STEPS);
  const [isEmptied, setIsEmptied] = useState(false);
  // The pages read at their first drawing what was typed before: that of an earlier visit must be gone by then.
  useLayoutEffect(() => {
    // The store comes first, then the state that lets the pages in. Set in a layout effect, it is
    // rendered before anything is painted, so the sheet isn't seen empty.
    dispatch(clearSignupState());
    setIsEmptied(true);
  }, [dispatch]);

  return (
    <SignUpLayout>
      <SignUpHeader step={step} isLastStep={isLastStep} />
      {isEmptied && <StepNavigatorDeprecated routes={STEPS} onStepChange={onStepChange} />}
    </SignUpLayout>
  );
}
