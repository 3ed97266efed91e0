import type { SubBank } from '@/business/corporate/corporateTypes';
import { removeAccentsFrom } from '@/core/format/removeAccentsFrom';

const simplify = (value: unknown) => removeAccentsFrom(String(value ?? '')).toLowerCase();

/** The banks with the text in their name or in one of their department codes. */
export function filterSubBanks(subBanks: SubBank[], text: string): SubBank[] {
  const wanted = simplify(text);
  return subBanks.filter(({ fullName, deptCodes }) =>
    [fullName, ...(deptCodes ?? [])].some((value) => simplify(value).includes(wanted)),
  );
}
