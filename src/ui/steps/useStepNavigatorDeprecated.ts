import { type ComponentType, useCallback, useState } from 'react';

/** One page of `StepNavigatorDeprecated`. The flags are for the funnel's own header; the pager doesn't read them. */
export type StepRoute = {
  route: string;
  // biome-ignore lint/suspicious/noExplicitAny: a page declares its own properties
  component: ComponentType<any>;
  /** Handed to the page as `routeProps`. */
  props?: object;
  /** How far the funnel has come, from 0 to 1. */
  step: number;
  title?: string;
  withTitle?: boolean;
  withProgressBar?: boolean;
};

/** Follows the page in front, for the funnel's own header. Pages that share a `step` count as the same one. */
export function useStepNavigatorDeprecated(routes: StepRoute[]) {
  const [step, onStepChange] = useState(routes[0]);
  const setHeaderTitle = useCallback(
    (title: string) => onStepChange((current) => ({ ...current, title })),
    [],
  );
  return {
    step,
    onStepChange,
    setHeaderTitle,
    isFirstStep: step.step === routes[0].step,
    isLastStep: step.step === routes[routes.length - 1].step,
  };
}
