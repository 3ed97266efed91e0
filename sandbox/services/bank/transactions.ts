import { date, numberInText, optional, text } from '../../checks';
import { writePdf } from '../../pdf';
import { refuse } from '../../refuse';
import type { Service } from '../../service';
import { findAccount, transactionsOf } from './bankWorld';

/** Euros for one unit of each currency. */
const RATES: Record<string, number> = { USD: 0.9323, CHF: 1.0643, GBP: 1.1712, JPY: 0.0061 };

/** What a page token holds: the bounds of the first page and the last transaction given. */
interface Page {
  dateFrom: string;
  size: number;
  after?: string;
}

const writeToken = (page: Page) => Buffer.from(JSON.stringify(page)).toString('base64url');

function readToken(token: string): Page {
  try {
    return JSON.parse(Buffer.from(token, 'base64url').toString());
  } catch {
    return refuse(400, 'invalid_page_token', 'pageToken');
  }
}

function readPage(query: { dateFrom?: string; resultsPerPage?: number; pageToken?: string }): Page {
  const { dateFrom, resultsPerPage, pageToken } = query;
  if (pageToken !== undefined) {
    if (dateFrom !== undefined || resultsPerPage !== undefined) refuse(400, 'unknown_field', 'dateFrom');
    return readToken(pageToken);
  }
  if (!dateFrom) refuse(400, 'required', 'dateFrom');
  if (!resultsPerPage) refuse(400, 'required', 'resultsPerPage');
  return { dateFrom, size: resultsPerPage };
}

export function addBankTransactions(service: Service): void {
  service.get(
    '/accounts/:accountId/transactions',
    {
      query: { dateFrom: optional(date), resultsPerPage: optional(numberInText), pageToken: optional(text) },
    },
    ({ params, query, user, request }) => {
      if (request.url.includes(':')) refuse(400, 'not_encoded', 'dateFrom');
      const { dateFrom, size, after } = readPage(query);
      const all = transactionsOf(findAccount(user, params.accountId));
      // By its id: a payment made meanwhile moves all the others.
      const start = after ? all.findIndex(({ id }) => id === after) + 1 : 0;
      const bound = new Date(dateFrom).toISOString();
      const data = all.slice(start, start + size).filter(({ transactionDate }) => transactionDate >= bound);
      const next = data.length === size ? all[start + size] : undefined;
      const hasMore = next && next.transactionDate >= bound;
      return {
        data,
        ...(hasMore && { nextPageToken: writeToken({ dateFrom, size, after: data.at(-1)!.id }) }),
      };
    },
  );

  service.get(
    '/accounts/:accountId/transactions/exchangeRates',
    { query: { transactionDate: date, originalAmount: numberInText, originalCurrency: text } },
    ({ params, query, user }) => {
      findAccount(user, params.accountId);
      if (query.transactionDate.length !== 'YYYY-MM-DD'.length) refuse(400, 'wrong_type', 'transactionDate');
      if (query.originalAmount <= 0) refuse(400, 'wrong_type', 'originalAmount');
      const rate = RATES[query.originalCurrency] ?? refuse(400, 'unknown_currency', 'originalCurrency');
      return { issuerConversionRate: rate };
    },
  );

  service.get(
    '/accounts/:accountId/transactions/statement',
    { query: { dateFrom: date } },
    ({ params, query, user, reply }) => {
      const account = findAccount(user, params.accountId);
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
