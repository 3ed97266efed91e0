import { fromPercent } from '@/business/invoice/percent';
import { transformValueToNumber } from '@/business/invoice/transformValueToNumber';
/** The rate that a typed percentage stands for; none when it's no discount. French keypads offer the comma only. */
export function readDiscountRate(text: string): number | undefined {
  const percent = transformValueToNumber(text);
  return percent >= 0 && percent <= 100 ? fromPercent(percent) : undefined;
}
