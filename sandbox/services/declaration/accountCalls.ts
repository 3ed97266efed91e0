/*
 * Links bank accounts to the declaration of turnover: it estimates a period's turnover from an
 * account's credits, runs the polled search for credits, and turns an account into a debit
 * mandate. Both the estimate and the search go through creditsOf, which joins transactions with
 * the customer's bookkeeping. Searches and mandates live in shared state, so successive calls
 * build on each other.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyRequest } from 'fastify';
import { optional, text } from '../../checks';
import { editionOf } from '../../edition';
import type { User } from '../../personas';
import { refuse } from '../../refuse';
import type { Service } from '../../service';
import { defineState } from '../../world';
import { type Account, findAccount, transactionsOf } from '../bank/bankWorld';
import { bookkeeping } from '../bank/bookkeeping';
import { findProvider } from '../bank/providers';
import { type DeclarationRecord, isInPeriod, makeTurnover, type TurnoverType } from './declarationRecords';
import { type DebitMandate, findDeclarant, findRecord } from './declarationWorld';

/** A search for the credits of an account: how often it was asked for its progress, by its id. */
const searches = defineState('turnoverSearches', (): Record<string, number> => ({}));

/** The credits that an account received in a period, with what the customer says of them. */
function creditsOf(account: Account, record: DeclarationRecord) {
  // Only credits dated within the record's period are kept, and accountId is dropped from each.
  return transactionsOf(account)
    .filter(({ type, transactionDate }) => type === 'CREDIT' && isInPeriod(record, transactionDate))
    .map(({ accountId, ...credit }) => {
      // A credit without bookkeeping is kept, with both fields undefined.
      const { isTurnover, turnoverType } = bookkeeping()[credit.id] ?? {};
      return { ...credit, isTurnover, turnoverType };
    });
}

/**
 * Sums the credits by type of turnover; makeTurnover then builds the result from these sums.
 */
function estimateTurnover(account: Account, record: DeclarationRecord) {
  const amounts: Partial<Record<TurnoverType, number>> = {};
  for (const { turnoverType, isTurnover, amount } of creditsOf(account, record)) {
    // Only an explicit false excludes a typed credit; an undefined isTurnover still counts.
    if (!turnoverType || isTurnover === false) continue;
    const type = `turnover${turnoverType}` as const;
    // The first credit of a type starts from 0, so credits of 100 and 50 of one type give 150.
    amounts[type] = (amounts[type] ?? 0) + amount;
  }
  return makeTurnover(amounts);
}

/** Gives the agency an account to take the charges from; the same one again gives the same mandate. */
function handOverIban(
  request: FastifyRequest,
  user: User,
  accountId: string,
  wanted: Account['source'],
): DebitMandate {
  const { corporateId, source, iban, providerId } = findAccount(user, accountId);
  // Each route accepts one source of account, so an internal account can't go through the external
  // route, nor the reverse.
  if (source !== wanted) refuse(400, 'wrong_value', 'accountId');
  if (!iban) refuse(400, 'required', 'iban');
  const { debitMandates } = findDeclarant(corporateId);
  // The IBAN is the key within a company's mandates, which is why a repeated call adds nothing.
  const known = debitMandates.find((mandate) => mandate.iban === iban);
  if (known) return known;
  const mandate = {
    accountOwnerName: `${user.firstname} ${user.lastname}`,
    bankName: providerId ? findProvider(providerId).name : editionOf(request).bankName,
    iban,
    rum: `URS/${randomUUID().slice(0, 8)}`,
  };
  debitMandates.push(mandate);
  return mandate;
}

export function addDeclaredAccounts(service: Service): void {
  service.get(
    '/:corporateId/accounts/:accountId/turnover/estimate',
    { query: { sortKey: text } },
    ({ params, query }) =>
      estimateTurnover(findAccount(params, params.accountId), findRecord(params.corporateId, query.sortKey)),
  );

  // Without a "jobId" the call starts a search.
  service.get(
    '/:corporateId/accounts/:accountId/uncategorizedTransactions',
    { query: { recordSortKey: text, jobId: optional(text) } },
    ({ params, query }) => {
      const { search } = findDeclarant(params.corporateId);
      const account = findAccount(params, params.accountId);
      const record = findRecord(params.corporateId, query.recordSortKey);
      const { jobId = randomUUID() } = query;
      // Only an id that the caller sent can be unknown; a fresh one has no count yet and must
      // pass.
      if (query.jobId && searches()[jobId] === undefined) refuse(404, 'invalid_resource_id', 'jobId');
      // The count starts at 0 on the call that opens the search: -1 + 1. Each later call with the
      // same id adds 1.
      const round = (searches()[jobId] ?? -1) + 1;
      searches()[jobId] = round;

      // "fails at once" fails in round 0, whereas "fails later" answers "Pending" once and fails
      // from round 1.
      if (search === 'fails at once' || (search === 'fails later' && round > 0)) {
        return { status: 'Error', data: [], jobId };
      }
      if (search === 'finds none' && round > 0) return { status: 'Done', data: [], jobId };
      // Rounds 0 and 1 fall through to "Pending"; the credits come from the third call on. "finds
      // none" ends one round sooner.
      if (search === 'finds credits' && round > 1) {
        return { status: 'Done', data: creditsOf(account, record), jobId };
      }
      return { status: 'Pending', data: [], jobId };
    },
  );

  service.post(
    '/:corporateId/accounts/:accountId/tdae/urssaf/mandates/addZeltoIban',
    {},
    ({ params, user, request }) => handOverIban(request, user, params.accountId, 'internal'),
  );

  service.post(
    '/:corporateId/accounts/:accountId/tdae/urssaf/mandates/add-external-iban',
    {},
    ({ params, user, request }) => handOverIban(request, user, params.accountId, 'external'),
  );
}
