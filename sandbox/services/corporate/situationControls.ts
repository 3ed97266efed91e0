/*
 * Registers, as a side effect of being imported, a control with one row per company. Each row is a
 * form filled from the company's current state, and its button sends the fields to the
 * "set-situation" action. The action writes straight into the object that findCompany returns.
 */
import { addControl, button, select, table } from '../../controls';
import { html } from '../../html';
import { type Company, companies, findCompany, STEP_STATUSES } from './companies';

/**
 * The action casts what it receives without checking it, so these options are what keeps the
 * values within the type.
 */
const GLOBAL_STATUSES = ['PARTIAL', 'VALIDATED', 'REFUSED'];
/**
 * Maps each label of the form to the code stored in the record.
 */
const LEGAL_FORMS = { 'sole trader': '1000', company: '5499' };
const ELIGIBLE = ['no', 'yes'];

addControl({
  title: 'Situation of the companies',
  render: () =>
    table(
      ['Company', 'Account, identity check of the declaration service, legal form, may have it declare'],
      Object.values(companies()).map(({ record, globalStatus, tdae }) => [
        record.id,
        button(
          'set-situation',
          'Set',
          { corporateId: record.id },
          html`${select('globalStatus', GLOBAL_STATUSES, globalStatus)}
${select('tdae', STEP_STATUSES, tdae)}
${select('legalForm', Object.keys(LEGAL_FORMS), record.information?.legalFormCode === '1000' ? 'sole trader' : 'company')}
${select('mayDeclare', ELIGIBLE, record.features.isUrssafTDAEEligible ? 'yes' : 'no')}`,
        ),
      ]),
    ),
  actions: {
    // What isn't given stays as it is.
    'set-situation': ({ corporateId, globalStatus, tdae, legalForm, mayDeclare }) => {
      const company = findCompany(corporateId);
      const { record } = company;
      if (globalStatus) company.globalStatus = globalStatus as Company['globalStatus'];
      if (tdae) company.tdae = tdae as Company['tdae'];
      if (mayDeclare) record.features.isUrssafTDAEEligible = mayDeclare === 'yes';
      // A record without information has no legal form to change: the form then shows "company",
      // and the choice is ignored.
      if (legalForm && record.information) {
        record.information.legalFormCode = LEGAL_FORMS[legalForm as keyof typeof LEGAL_FORMS];
        // Set along with the code, so that the two can't disagree about a sole trader.
        record.information.isPhysicalPerson = legalForm === 'sole trader';
      }
    },
  },
});
