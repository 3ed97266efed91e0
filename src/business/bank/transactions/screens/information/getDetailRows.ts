/*
 * Turns a transaction into label and value rows, in a fixed order and without those that don't
 * apply. The array is new on each call, so a caller may append to it.
 */
import { EnumTransactionStatus } from '@/business/bank/transactions/transactionsConstants';
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import { formatIBAN } from '@/core/format/formatIBAN';
import { t } from '@/core/texts/I18n';
import type { Definition } from '@/design-system/components/definitions/DefinitionRow';
import { Pending } from '@/ui/icons/Pending';

export function getDetailRows({ status, reference, iban, bic }: BankTransaction): Definition[] {
  const rows: Definition[] = [];
  if (status === EnumTransactionStatus.Pending) {
    rows.push({
      label: t('screens.bankTransaction.transactionInformation.statut'),
      value: t('screens.bankTransaction.transactionInformation.isInProgress'),
      icon: Pending,
    });
  }
  if (reference) {
    rows.push({ label: t('screens.bankTransaction.transactionInformation.reference'), value: reference });
  }
  // The BIC depends on the IBAN: without an IBAN both rows are left out, and an IBAN alone gives a
  // BIC row with an empty value.
  if (iban) rows.push({ label: 'IBAN', value: formatIBAN(iban) }, { label: 'BIC', value: bic ?? '' });
  return rows;
}
