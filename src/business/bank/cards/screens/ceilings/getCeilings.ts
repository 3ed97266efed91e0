import type { AccountLimit } from '@/business/bank/accounts/accountsTypes';
import { hasAmounts } from '@/business/bank/accounts/hasAmounts';
import type { CardLimit } from '@/business/bank/cards/cardsTypes';

type Gauge = { left: number; spent: number; top: number };

const STEP = 100;

/** The month counts up to the ceiling that is set, the day up to the highest one. Nothing when either isn't known. */
export function getGauges(monthly?: CardLimit, daily?: CardLimit): { month: Gauge; day: Gauge } | undefined {
  if (!hasAmounts(monthly) || !hasAmounts(daily)) return undefined;
  const month = monthly.parametersRule;
  const day = daily.parametersRule;
  const spentToday = day.maximum - day.remaining;
  // Nobody can spend more today than is left for the month.
  const leftToday = Math.min(day.remaining, month.remaining);
  return {
    month: { left: month.remaining, spent: month.value - month.remaining, top: month.value },
    day: { left: leftToday, spent: spentToday, top: spentToday + leftToday },
  };
}

/** A ceiling can't fall below what is spent already. */
export function getCeilingBounds({
  parametersRule: { value, maximum, remaining },
}: Pick<AccountLimit, 'parametersRule'>) {
  const spent = value - remaining;
  return { spent, lowest: Math.min(Math.ceil(spent / STEP) * STEP, maximum), highest: maximum, step: STEP };
}
