/*
 * Writes a bank's department codes as one line of text, after a translated heading.
 */
import type { SubBank } from '@/business/corporate/corporateTypes';
import { t } from '@/core/texts/I18n';

/** "Départements 22  - 29  ". */
export function listDepartments({ deptCodes }: SubBank): string {
  // Gaps go first, so that the last code left gets no dash: [22, null] ends in "22  ".
  const codes = (deptCodes ?? []).filter((code) => code != null);
  const texts = codes.map((code, index) => `${code} ${index < codes.length - 1 ? ' -' : ''} `);
  return `${t('subBank.verification.departments')} ${texts.join('')}`;
}
