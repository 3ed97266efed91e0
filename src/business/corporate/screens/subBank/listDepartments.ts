import type { SubBank } from '@/business/corporate/corporateTypes';
import { t } from '@/core/texts/I18n';

/** "Départements 22  - 29  ". */
export function listDepartments({ deptCodes }: SubBank): string {
  const codes = deptCodes.map((code, index) => `${code} ${index < deptCodes.length - 1 ? ' -' : ''} `);
  return `${t('subBank.verification.departments')} ${codes.join('')}`;
}
