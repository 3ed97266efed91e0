/*
 * Builds the check for the VAT lines of a form around the amount of one transaction. Each line is
 * checked by itself first, with rate and amount requiring one another, and a test on the whole
 * list then compares their total with what was paid. The messages are looked up when the schema is
 * built.
 */
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import { getTotalVatAmount } from '@/business/bank/transactions/vat';
import { t } from '@/core/texts/I18n';
import { array, number, object } from '@/ui/forms/schema';

/**
 * The sign is dropped, so that -3.3 and 3.3 both give 330 and a negative amount can serve as a
 * limit.
 */
const toCents = (euros: number) => Math.round(Math.abs(euros) * 100);

/** For the list of VAT lines in a form: each complete or empty, and together no more than was paid. */
export function createTransactionVatSchemaObject({ amount: paid }: Pick<BankTransaction, 'amount'>) {
  const invalidRate = t(
    'screens.bankTransaction.accountingEntry.receiptVerification.vatInput.rate.errors.invalid',
  );
  const missingRate = t(
    'screens.bankTransaction.accountingEntry.receiptVerification.vatInput.rate.errors.required',
  );
  const missingAmount = t(
    'screens.bankTransaction.accountingEntry.receiptVerification.vatInput.amount.errors.required',
  );
  const tooMuch = t(
    'screens.bankTransaction.accountingEntry.receiptVerification.vatInput.amount.errors.moreThanTransactionAmount',
  );
  // Only `undefined` counts as empty. A rate of 0 is a rate, and still calls for an amount.
  const line = object().shape(
    {
      rate: number()
        .min(0, invalidRate)
        .max(100, invalidRate)
        .when('amount', ([amount], rate) => (amount === undefined ? rate : rate.required(missingRate))),
      amount: number().when('rate', ([rate], amount) =>
        rate === undefined ? amount : amount.required(missingAmount),
      ),
    },
    // Each depends on the other.
    [['rate', 'amount']],
  );
  return array()
    .of(line)
    .test('totalVATAmount', (lines = [], { path, createError }) => {
      // In cents: 1.1 + 2.2 is more than 3.3.
      if (toCents(getTotalVatAmount(lines)) <= toCents(paid)) return true;
      // The message goes to the last line. With -120 paid and three lines that total 130, 13000
      // exceeds 12000 and the error is set on the `amount` at index 2.
      return createError({ path: `${path}[${lines.length - 1}].amount`, message: tooMuch });
    });
}
