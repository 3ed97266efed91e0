import type { FastifyRequest } from 'fastify';
import { oneOf } from '../../checks';
import { originOf } from '../../files';
import { html, sendPage, TELL_ADDRESS } from '../../html';
import type { Service } from '../../service';
import { findCompany, type StepStatus, setStep } from './companies';

interface Outcome {
  label: string;
  step: StepStatus;
  /** Missing while nothing has been found. */
  match?: string;
}

const OUTCOMES: Record<string, Outcome> = {
  verified: { label: 'Vérifiée', step: 'done', match: 'VALIDATED' },
  reviewed: { label: 'En cours de vérification', step: 'under_review', match: 'PENDING' },
  incomplete: {
    label: 'Informations demandées',
    step: 'additional_information_requested',
    match: 'NEED_MANUAL_VALIDATION',
  },
  refused: { label: 'Refusée', step: 'refused', match: 'REFUSED' },
  started: { label: 'Commencer sans finir', step: 'in_progress' },
};

export const identityCheckUrl = (request: FastifyRequest, companyId: string) =>
  `${originOf(request)}/identity-check/${companyId}`;

/** The account and the declaration service share one check; one that has its result, or never asks for it, keeps it. */
function settle(companyId: string, { step, match }: Outcome): void {
  const company = findCompany(companyId);
  const isOpen = (status: StepStatus) => status !== 'done' && status !== 'disabled';
  if (isOpen(company.steps.identity)) setStep(company, 'identity', step);
  if (isOpen(company.tdae)) company.tdae = step;
  if (match) company.record.statuses.kycMatchLegalRepresentative = match;
}

/** Plays the outside service that checks who a user is: each button is one outcome. */
export function addIdentityCheck(service: Service): void {
  service.get('/:companyId', { token: 'refused' }, ({ reply }) =>
    sendPage(
      reply,
      'Vérification d’identité',
      html`<h1>Vérification d’identité</h1>
<form method="post">
${Object.entries(OUTCOMES).map(([name, { label }]) => html`<p><button name="outcome" value="${name}">${label}</button></p>`)}
</form>
${TELL_ADDRESS}`,
    ),
  );

  service.post(
    '/:companyId',
    { token: 'refused', body: { outcome: oneOf(...Object.keys(OUTCOMES)) } },
    ({ params: { companyId }, body, reply }) => {
      const outcome = OUTCOMES[body.outcome];
      settle(companyId, outcome);
      const page = `/identity-check/${companyId}`;
      return reply.redirect(outcome.match ? `${page}/identification-callback` : page, 303);
    },
  );

  // A phone tells each address at the start and at the end of its load.
  service.get('/:companyId/identification-callback', { token: 'refused' }, ({ reply }) =>
    sendPage(reply, 'Vérification terminée', html`<p>Merci.</p>${TELL_ADDRESS}${TELL_ADDRESS}`),
  );
}
