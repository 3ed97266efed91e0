import type { SubBank } from '@/business/corporate/corporateTypes';
import { removeAccentsFrom } from '@/core/format/removeAccentsFrom';

const simplify = (value: unknown) => removeAccentsFrom(String(value ?? '')).toLowerCase();

/** The banks with the text in their name or in one of their department codes. One without an id could not be chosen. */
export function filterSubBanks(subBanks: SubBank[], text: string): SubBank[] {
  const wanted = simplify(text);
  return subBanks.filter(
    ({ id, fullName, deptCodes }) =>
      id != null && [fullName, ...(deptCodes ?? [])].some((value) => simplify(value).includes(wanted)),
  );
}
