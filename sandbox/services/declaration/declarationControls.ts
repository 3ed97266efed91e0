/*
 * Registers, on import, a control over each company's declaration state, and a consequence that
 * marks a declarant as refused. The form shows what findDeclarant returns, and "set-declaration"
 * writes the choices back to the same object. The steps of that action build on each other:
 * eligibility before status, periodicity before the last record, turnover before totals.
 */
import { addControl, button, select, table } from '../../controls';
import { consequences } from '../../failures';
import { html } from '../../html';
import { companies } from '../corporate/companies';
import { makeRecords, makeTurnover, PERIODICITIES, RECORD_STATUSES, totalsOf } from './declarationRecords';
import {
  type Declarant,
  ELIGIBILITIES,
  findDeclarant,
  makeDebitMandates,
  SEARCHES,
  STATUSES,
} from './declarationWorld';

/** What the last period's charges come to, by the turnover that makes them. */
const CHARGES: Record<string, number | undefined> = {
  none: 0,
  'whole euros': 5000,
  'with cents': 6191.04,
};

/**
 * Stands in the form for a status that is undefined.
 */
const NEVER_TAKEN = 'never taken';

/** The back end notes that we may no longer declare for a company when the agency says so. */
consequences.tdae_urssaf_mandate_not_found_info_status_has_been_set_to_refused = (path) => {
  // The path starts with a slash, so its first part is empty and the company's id is the third.
  const [, , corporateId] = path.split('/');
  // The company is checked first, so an id that isn't among the companies changes nothing.
  if (companies()[corporateId]) findDeclarant(corporateId).status = 'Refused';
};

addControl({
  title: 'Declaration of turnover',
  render: () =>
    table(
      [
        'Company',
        'Service, period, last declaration and its charges, next check, search for credits, mandates of the agency',
      ],
      Object.keys(companies()).map((corporateId) => {
        const {
          status = NEVER_TAKEN,
          periodicity,
          records,
          nextEligibility,
          search,
        } = findDeclarant(corporateId);
        return [
          corporateId,
          button(
            'set-declaration',
            'Set',
            { corporateId },
            html`${select('status', [NEVER_TAKEN, ...STATUSES], status)}
${select('periodicity', PERIODICITIES, periodicity)}
${select('lastRecord', RECORD_STATUSES, records.at(-1)?.status)}
${select('charges', ['as they are', ...Object.keys(CHARGES)])}
${select('eligibility', ELIGIBILITIES, nextEligibility)}
${select('search', SEARCHES, search)}
${select('mandates', ['as they are', 0, 1, 2])}`,
          ),
        ];
      }),
    ),
  actions: {
    // What isn't given stays as it is.
    'set-declaration': ({ corporateId, ...given }) => {
      const { status, eligibility, search } = given as Partial<Declarant>;
      const { periodicity, lastRecord, charges, mandates } = given;
      const declarant = findDeclarant(corporateId);
      // Must precede the status step, which copies nextEligibility into the current eligibility.
      if (eligibility) declarant.nextEligibility = eligibility;
      if (search) declarant.search = search;
      if (status) {
        // NEVER_TAKEN isn't a real status, so find gives undefined and the declarant has none
        // again.
        declarant.status = STATUSES.find((each) => each === status);
        declarant.eligibility = declarant.nextEligibility;
      }
      // New records replace the old ones along with their turnover, so an unchanged periodicity
      // must not get this far.
      if (periodicity && periodicity !== declarant.periodicity) {
        declarant.periodicity = PERIODICITIES.find((each) => each === periodicity)!;
        declarant.records = makeRecords(corporateId, declarant.periodicity);
      }
      // Read after the records may have been rebuilt; earlier, it could be a record that is no
      // longer in the list.
      const last = declarant.records.at(-1);
      // "as they are" isn't a key of CHARGES and gives undefined, whereas "none" gives 0 and does
      // reset the turnover.
      const turnover = CHARGES[charges];
      if (last && turnover !== undefined) {
        last.turnover = { zelto: makeTurnover({ turnoverServices: turnover }), others: makeTurnover() };
      }
      if (last) {
        last.status = RECORD_STATUSES.find((each) => each === lastRecord) ?? last.status;
        // Totals are stored only for these two statuses, and from the turnover just set.
        if (['Declared', 'Paid'].includes(last.status)) Object.assign(last, totalsOf(last));
      }
      // A single digit replaces the mandates, "0" included; "as they are" doesn't match and keeps
      // them.
      if (/^\d$/.test(mandates)) declarant.debitMandates = makeDebitMandates(Number(mandates));
    },
  },
});
