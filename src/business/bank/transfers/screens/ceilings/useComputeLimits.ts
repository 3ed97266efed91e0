/*
 * Turns the two limits into the figures that the gauges show, as a plain function and as a
 * memoized hook around it.
 */
import { useMemo } from 'react';
import type { AccountLimit } from '@/business/bank/accounts/accountsTypes';

type Limits = { limitGlobal?: AccountLimit; limitGlobalDaily?: AccountLimit };

/**
 * Stands in for an unknown limit, so its figures become 0 instead of NaN.
 */
const NOTHING = { value: 0, maximum: 0, remaining: 0 };

/** The figures of both gauges. The month's ceiling is what the customer has set, the day's is its maximum. */
export function computeLimits({ limitGlobal, limitGlobalDaily }: Limits) {
  const month = limitGlobal?.parametersRule ?? NOTHING;
  const day = limitGlobalDaily?.parametersRule ?? NOTHING;
  const dailySpent = day.maximum - day.remaining;
  const isMonthTighter = day.remaining > month.remaining;
  // With 5000 a day, 3000 of it left, and 1000 left in the month, the day shows 1000 left, 2000
  // spent and a maximum of 3000. Spent and remaining thus still add up to the maximum.
  return {
    dailyRemaining: isMonthTighter ? month.remaining : day.remaining,
    dailySpent,
    dailyMaximum: isMonthTighter ? dailySpent + month.remaining : day.maximum,
    globalRemaining: month.remaining,
    globalCeiling: month.value,
    globalSpent: month.value - month.remaining,
  };
}

export function useComputeLimits({ limitGlobal, limitGlobalDaily }: Limits) {
  // Depends on the two limits, not on the object around them, which may be new at each render.
  return useMemo(() => computeLimits({ limitGlobal, limitGlobalDaily }), [limitGlobal, limitGlobalDaily]);
}
