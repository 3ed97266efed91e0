import type { CardLimit } from '@/business/bank/cards/cardsTypes';

type Gauge = { left: number; spent: number; top: number };

const STEP = 100;

/** A ceiling in euros. What the bank leaves out counts as nothing. */
function readRule({ parametersRule: { value, maximum = 0, remaining = 0 } }: CardLimit) {
  return { value: Number(value), maximum, remaining };
}

/** The month counts up to the ceiling that is set, the day up to the highest one. */
export function getGauges(monthly: CardLimit, daily: CardLimit): { month: Gauge; day: Gauge } {
  const month = readRule(monthly);
  const day = readRule(daily);
  const spentToday = day.maximum - day.remaining;
  // Nobody can spend more today than is left for the month.
  const leftToday = Math.min(day.remaining, month.remaining);
  return {
    month: { left: month.remaining, spent: month.value - month.remaining, top: month.value },
    day: { left: leftToday, spent: spentToday, top: spentToday + leftToday },
  };
}

/** A ceiling can't fall below what is spent already. */
export function getCeilingBounds(monthly: CardLimit) {
  const { value, maximum, remaining } = readRule(monthly);
  const spent = value - remaining;
  return { spent, lowest: Math.min(Math.ceil(spent / STEP) * STEP, maximum), highest: maximum, step: STEP };
}
