/*
 * Serves an account's operations in three ways: as pages, as the rate for a foreign amount, and as
 * a monthly PDF. Each route first looks the account up for the calling user. The pages and the
 * statement then read the same list from transactionsOf, so a transfer added to it shows in both.
 * The rate comes from a fixed table and depends on neither the account nor the day.
 */
import { date, numberInText, text } from '../../checks';
import { givePage, PAGE_QUERY } from '../../paging';
import { writePdf } from '../../pdf';
import { refuse } from '../../refuse';
import type { Service } from '../../service';
import { findAccount, transactionsOf } from './bankWorld';

/** Euros for one unit of each currency. */
const RATES: Record<string, number> = { USD: 0.9323, CHF: 1.0643, GBP: 1.1712, JPY: 0.0061 };

export function addBankTransactions(service: Service): void {
  service.get(
    '/accounts/:accountId/transactions',
    { query: PAGE_QUERY },
    ({ params, query, user, request }) =>
      givePage(
        request,
        query,
        transactionsOf(findAccount(user, params.accountId)),
        ({ transactionDate }, since) => transactionDate >= since,
      ),
  );

  service.get(
    '/accounts/:accountId/transactions/exchangeRates',
    { query: { transactionDate: date, originalAmount: numberInText, originalCurrency: text } },
    ({ params, query, user }) => {
      findAccount(user, params.accountId);
      // Counts characters only: a full timestamp such as 2024-05-01T00:00:00Z has 20 instead of 10
      // and is refused.
      if (query.transactionDate.length !== 'YYYY-MM-DD'.length) refuse(400, 'wrong_type', 'transactionDate');
      if (query.originalAmount <= 0) refuse(400, 'wrong_type', 'originalAmount');
      // EUR has no entry in the table, so asking for it is refused like an unknown currency.
      const rate = RATES[query.originalCurrency] ?? refuse(400, 'unknown_currency', 'originalCurrency');
      return { issuerConversionRate: rate };
    },
  );

  service.get(
    '/accounts/:accountId/transactions/statement',
    { query: { dateFrom: date } },
    ({ params, query, user, reply }) => {
      const account = findAccount(user, params.accountId);
      // The day is dropped: 2024-03-15 becomes 2024-03, and the statement covers that whole month.
      const month = query.dateFrom.slice(0, 'YYYY-MM'.length);
      const operations = transactionsOf(account).filter(({ transactionDate }) =>
        transactionDate.startsWith(month),
      );
      reply.type('application/pdf');
      return writePdf([
        `Relevé de compte, ${month}`,
        `IBAN : ${account.iban}`,
        '',
        ...operations.map(
          ({ transactionDate, counterpartyName, amount }) =>
            `${transactionDate.slice(0, 10)}   ${counterpartyName}   ${amount.toFixed(2).replace('.', ',')} €`,
        ),
      ]);
    },
  );
}
