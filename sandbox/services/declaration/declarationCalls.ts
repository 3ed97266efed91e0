/*
 * Serves the declaration of turnover: checking eligibility, giving or withdrawing the
 * authorization, editing records, declaring and paying. Handlers change the stored declarant and
 * its records in place, so each call sees what earlier ones left. Declaring and paying need the
 * status "Accepted", and paying also needs a declared record and a known mandate. Importing
 * declarationControls registers the control for this state.
 */
import { date, listOf, number, optional, record, text, type Values } from '../../checks';
import { refuse } from '../../refuse';
import type { Service } from '../../service';
import { findAccount } from '../bank/bankWorld';
import { chargesOf, type DeclarationRecord, totalsOf } from './declarationRecords';
import { type Declarant, debits, findDeclarant, findRecord } from './declarationWorld';
import './declarationControls';

/**
 * Both amounts are required wherever a turnover is sent.
 */
const AMOUNT = record({ ht: number, ttc: number });
const TURNOVER = {
  turnoverSale: AMOUNT,
  turnoverRental: AMOUNT,
  turnoverServices: AMOUNT,
  turnoverOtherServices: AMOUNT,
  turnoverCipav: AMOUNT,
};

/** Only the turnover counts. Of the rest, which the application sends back, nothing may be missing. */
const RECORD = {
  sortKey: text,
  corporateId: text,
  periodicity: text,
  trimester: optional(number),
  month: optional(number),
  year: number,
  startDate: date,
  endDate: date,
  state: text,
  status: text,
  totalAmount: optional(number),
  totalTurnover: optional(number),
  turnover: record({
    zelto: record(TURNOVER),
    others: record(TURNOVER),
    externalAccounts: optional(listOf(record({ accountId: text, ...TURNOVER }))),
  }),
  openedAt: text,
};

/**
 * A declarant without a status counts as not found. The verify call gives it one, after which this
 * succeeds.
 */
function describeDeclarant({ corporateId, status, periodicity, eligibility }: Declarant) {
  if (!status) refuse(404, 'corporate_tdae_information_not_found');
  return { id: `tdae-${corporateId}`, status, periodicity, eligibility };
}

/**
 * Shared by withdrawing, declaring and paying. Any status but "Accepted" gets the same 404 as a
 * missing mandate.
 */
function requireAuthorization(corporateId: string): void {
  if (findDeclarant(corporateId).status !== 'Accepted') refuse(404, 'tdae_urssaf_mandate_not_found');
}

/** Takes the turnover of the record over, or refuses what can't be declared. */
function changeTurnover(corporateId: string, body: Values<typeof RECORD>): DeclarationRecord {
  const stored = findRecord(corporateId, body.sortKey);
  // Comes before the assignment, so an archived record is left untouched.
  if (stored.state === 'Archived') refuse(403, 'forbidden', body.sortKey);
  // The result isn't used: each external account is looked up for the company before its turnover
  // is stored.
  for (const { accountId } of body.turnover.externalAccounts ?? []) findAccount({ corporateId }, accountId);
  // The body replaces the whole turnover, with no merging: external accounts left out of it are
  // gone from the record.
  stored.turnover = body.turnover;
  return stored;
}

export function addDeclarationCalls(service: Service): void {
  service.get('/:corporateId/tdae/info', {}, ({ params }) =>
    describeDeclarant(findDeclarant(params.corporateId)),
  );

  service.get('/:corporateId/tdae/urssaf/verify', {}, ({ params }) => {
    const declarant = findDeclarant(params.corporateId);
    // Fills in a missing status only; "Accepted" or "Refused" survives another check.
    declarant.status ??= 'Undefined';
    // The prepared eligibility takes effect here, so a change to nextEligibility stays unseen
    // until the next check.
    declarant.eligibility = declarant.nextEligibility;
    return { eligibility: declarant.eligibility };
  });

  service.post('/:corporateId/tdae/urssaf/mandates', {}, ({ params }) => {
    const declarant = findDeclarant(params.corporateId);
    // While eligibility is "Waiting", no authorization can be given and the status stays as it
    // was.
    if (declarant.eligibility === 'Waiting') refuse(404, 'tdae_urssaf_unknown_account');
    declarant.status = 'Accepted';
    return describeDeclarant(declarant);
  });

  service.delete('/:corporateId/tdae/urssaf/mandates', {}, ({ params }) => {
    // Withdrawing sets "Refused", so a second withdrawal is stopped here with a 404.
    requireAuthorization(params.corporateId);
    const declarant = findDeclarant(params.corporateId);
    declarant.status = 'Refused';
    return describeDeclarant(declarant);
  });

  service.get('/:corporateId/tdae/records', {}, ({ params }) => findDeclarant(params.corporateId).records);

  service.patch(
    '/:corporateId/tdae/records',
    { query: { sortKey: text }, body: RECORD },
    ({ params, query, body }) => {
      // The key comes twice, and changeTurnover reads the one in the body; a mismatch is refused
      // before anything changes.
      if (query.sortKey !== body.sortKey) refuse(400, 'wrong_value', 'sortKey');
      return changeTurnover(params.corporateId, body);
    },
  );

  service.post('/:corporateId/tdae/urssaf/declare', { body: RECORD }, ({ params, body }) => {
    requireAuthorization(params.corporateId);
    const declared = changeTurnover(params.corporateId, body);
    const totals = totalsOf(declared);
    // Compares the stored totals with the new ones, so it must run before Object.assign overwrites
    // them. A paid record declared again with equal totals stays "Paid"; if either total differs,
    // it goes back to "Declared" and can be paid anew.
    const isPaid =
      declared.status === 'Paid' &&
      declared.totalTurnover === totals.totalTurnover &&
      declared.totalAmount === totals.totalAmount;
    return Object.assign(declared, totals, { status: isPaid ? 'Paid' : 'Declared' });
  });

  service.post(
    '/:corporateId/tdae/urssaf/estimate',
    { body: { date, turnoverDetail: record(TURNOVER) } },
    ({ body }) => {
      // Only noon in UTC, written with milliseconds, is accepted; midnight of the same day is
      // refused.
      if (!body.date.endsWith('T12:00:00.000Z')) refuse(400, 'wrong_value', 'date');
      return chargesOf(body.turnoverDetail);
    },
  );

  service.get(
    '/:corporateId/tdae/urssaf/mandates',
    {},
    ({ params }) => findDeclarant(params.corporateId).debitMandates,
  );

  service.post(
    '/:corporateId/tdae/urssaf/pay',
    { body: { sortKey: text, rum: text } },
    ({ params, body }) => {
      requireAuthorization(params.corporateId);
      const { corporateId } = params;
      // Searches this company's mandates only, so the reference of another company's mandate isn't
      // found.
      const mandate = findDeclarant(corporateId).debitMandates.find(({ rum }) => rum === body.rum);
      if (!mandate) refuse(404, 'invalid_resource_id', 'rum');
      const declared = findRecord(params.corporateId, body.sortKey);
      // A record already paid is accepted again, and each such call adds another debit.
      if (!['Declared', 'Paid'].includes(declared.status)) refuse(403, 'forbidden', body.sortKey);
      debits().push({ corporateId, sortKey: body.sortKey, iban: mandate.iban });
      // Changes the stored record itself and returns it.
      return Object.assign(declared, { status: 'Paid' });
    },
  );
}
