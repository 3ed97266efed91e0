/*
 * Gives testers a table of all companies with buttons to change their offer, approvals, steps and
 * cheques. Rendering reads the same state as the company calls, and the actions change it in
 * place, so the application sees the result at its next request. A company without information
 * gets a button that fills it in from one fixed register entry.
 */
import { addControl, button, select, table } from '../../controls';
import { html } from '../../html';
import { chooseCompany } from './chooseCompany';
import {
  type Company,
  companies,
  currentOffer,
  findCompany,
  STEP_STATUSES,
  type StepStatus,
  setStep,
  subscribe,
} from './companies';
import { OFFERS } from './offers';

addControl({
  title: 'Companies',
  render: () =>
    table(
      ['Company', 'Offer', 'Approvals by phone', 'Steps to the account', 'Cheques', 'The card goes to'],
      Object.values(companies()).map((company) => {
        const { record, steps, nextAction } = company;
        const corporateId = record.id;
        return [
          record.information
            ? corporateId
            : html`${corporateId} ${button('complete-company', 'Complete this company', { corporateId })}`,
          html`${currentOffer(company).offerType} ${button(
            'set-offer',
            'Set',
            { corporateId },
            select(
              'offerId',
              OFFERS.map(({ id }) => id),
            ),
          )}`,
          html`${record.featureFlipping.features.includes('SCA') ? 'on' : 'off'} ${button('switch-sca', 'Switch', { corporateId })}`,
          html`${Object.entries(steps).map(([step, status]) => `${step}: ${status}, `)}next: ${nextAction ?? 'as the steps say'}
${button('set-step', 'Set', { corporateId }, html`${select('step', Object.keys(steps))}${select('status', STEP_STATUSES)}`)}
${button('set-next-action', 'Set the next action', { corporateId }, html`<input name="nextAction" placeholder="as the steps say" size="15">`)}`,
          html`${record.checksWallet?.status} ${button('set-cheque-wallet', 'Set', { corporateId }, select('status', ['RESET', 'PENDING', 'VALIDATED']))}`,
          Object.values(record.deliveryAddress ?? {})
            .filter(Boolean)
            .join(', '),
        ];
      }),
    ),
  actions: {
    'complete-company': ({ corporateId }) => chooseCompany(findCompany(corporateId), { siren: '000000067' }),
    'switch-sca': ({ corporateId }) => {
      const { featureFlipping } = findCompany(corporateId).record;
      const others = featureFlipping.features.filter((feature) => feature !== 'SCA');
      // A shorter list means the feature was on, so it stays out; equal lengths mean it was off,
      // so it is added. The other features keep their order either way.
      featureFlipping.features =
        others.length < featureFlipping.features.length ? others : [...others, 'SCA'];
    },
    'set-offer': ({ corporateId, offerId }) => subscribe(findCompany(corporateId), offerId),
    'set-step': ({ corporateId, step, status }) => {
      // The casts rest on the two selects, which offer just the keys of the steps and
      // STEP_STATUSES. Going through setStep matters: the last step set to done also validates the
      // company.
      setStep(findCompany(corporateId), step as keyof Company['steps'], status as StepStatus);
    },
    'set-next-action': ({ corporateId, nextAction }) => {
      // An empty field becomes undefined, which hands the decision back to the steps.
      findCompany(corporateId).nextAction = nextAction || undefined;
    },
    'set-cheque-wallet': ({ corporateId, status }) => {
      findCompany(corporateId).record.checksWallet = { status };
    },
  },
});
