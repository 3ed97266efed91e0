import type { Navigation } from '@/app/routes/records';

/** Ends a step: the list of steps opens anew, and loads where each stands. */
export function returnToSteps(navigation: Navigation): void {
  navigation.reset({ index: 0, routes: [{ name: 'KYC_SUMMARY' }] });
}
