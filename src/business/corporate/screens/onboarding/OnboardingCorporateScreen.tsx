/*
 * Puts together the steps of the funnel in which a new user names a company: an optional question
 * whether it exists, the search, and the confirmation. `useOfferActions` decides whether the
 * question is part of it.
 */
import { ROUTES } from '@/app/routes/ROUTES';
import { StepFunnel } from '@/business/corporate/components/StepFunnel';
import { useOfferActions } from '@/business/corporate/hooks/useOfferActions';
import type { StepRoute } from '@/ui/steps/useStepNavigatorDeprecated';
import { OnboardingCorporateLegalPlace } from './OnboardingCorporateLegalPlace';
import { OnboardingCorporateSelect } from './OnboardingCorporateSelect';
import { OnboardingCorporateSummary } from './OnboardingCorporateSummary';

const { LEGAL_PLACE, SELECT, SUMMARY } = ROUTES.ONBOARDING_CORPORATE;

const SEARCH_STEPS: StepRoute[] = [
  { route: SELECT, step: 0.5, component: OnboardingCorporateSelect },
  { route: SUMMARY, step: 0.75, component: OnboardingCorporateSummary },
];
/**
 * The order matters, as the question leads to the step after it. Without the question the funnel
 * starts at the search, with 0.5 instead of 0.25.
 */
const ALL_STEPS: StepRoute[] = [
  { route: LEGAL_PLACE, step: 0.25, component: OnboardingCorporateLegalPlace },
  ...SEARCH_STEPS,
];

/** Has a new user say which company is theirs. */
export function OnboardingCorporateScreen() {
  const { canDisplayOnboardingCorpoCreationScreen } = useOfferActions();
  return <StepFunnel steps={canDisplayOnboardingCorpoCreationScreen ? ALL_STEPS : SEARCH_STEPS} />;
}
