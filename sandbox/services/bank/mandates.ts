/*
 * Lists the direct debit mandates of an account and lets its user switch them on or off. Each
 * route goes through `mandatesOf`, which looks the account up for the user before it touches the
 * state. Changes are written into the stored mandates, so that the next listing shows them.
 */
import type { User } from '../../personas';
import { refuse } from '../../refuse';
import type { Service } from '../../service';
import { daysAgo, defineState } from '../../world';
import { findAccount, findOwnAccount } from './bankWorld';

interface Mandate {
  /**
   * What a path names a mandate by, looked up within one account; two accounts may hold the same
   * one.
   */
  mandateId: string;
  creditorName: string;
  creditorId: string;
  /**
   * Wider than what the routes can set, which is `enabled` or `disabled`.
   */
  status: string;
  /**
   * Day first, with slashes, as `day` makes it.
   */
  lastCollectionDate?: string;
}

/**
 * Keeps the first ten characters and turns their parts round, from YYYY-MM-DD to DD/MM/YYYY.
 */
const day = (days: number) => daysAgo(days).slice(0, 'YYYY-MM-DD'.length).split('-').reverse().join('/');

/**
 * Called once per account, so that each has its own objects and blocking a mandate in one leaves
 * the other alone.
 */
const seedMandates = (): Mandate[] => [
  {
    // A creditor may put slashes into his references.
    mandateId: 'RUM/2024/000418',
    creditorName: 'Électricité de l’Ouest',
    creditorId: 'FR12ZZZ100418',
    status: 'enabled',
    lastCollectionDate: day(12),
  },
  {
    mandateId: 'RUM-ASSUR-7731',
    creditorName: 'Mutuelle des Artisans',
    creditorId: 'FR45ZZZ107731',
    status: 'waiting_for_user_validation',
  },
  {
    mandateId: 'RUM-TEL-20933',
    creditorName: 'Télécom du Littoral',
    creditorId: 'FR78ZZZ120933',
    status: 'disabled',
    lastCollectionDate: day(95),
  },
  {
    mandateId: 'RUM-PRESSE-118',
    creditorName: 'La Gazette du Bâtiment',
    creditorId: 'FR03ZZZ100118',
    status: 'closed',
    lastCollectionDate: day(310),
  },
  {
    mandateId: 'RUM-LOC-5502',
    creditorName: 'Locations Béranger',
    creditorId: 'FR61ZZZ105502',
    status: 'other',
  },
  {
    mandateId: 'RUM-EAU-0091',
    creditorName: 'Régie des Eaux',
    creditorId: 'FR29ZZZ100091',
    status: 'being_migrated',
  },
  {
    mandateId: 'RUM-SPORT-644',
    creditorName: 'Salle des Remparts',
    creditorId: 'FR88ZZZ100644',
    status: 'enabled',
    lastCollectionDate: day(28),
  },
];

/** By account. */
const mandates = defineState(
  'mandates',
  (): Record<string, Mandate[]> =>
    Object.fromEntries(
      ['camille', 'thomas'].map((name) => [findOwnAccount(`corporate-${name}`)!.id, seedMandates()]),
    ),
);

/**
 * An account without an entry has an empty list, which is no error when listing but makes
 * `setStatus` answer that the mandate isn't found.
 */
const mandatesOf = (user: User, accountId: string) => mandates()[findAccount(user, accountId).id] ?? [];

function setStatus(user: User, { accountId, id }: { accountId: string; id: string }, status: string): void {
  const mandate = mandatesOf(user, accountId).find(({ mandateId }) => mandateId === id);
  if (!mandate) refuse(404, 'mandate_not_found', id);
  // Closed is final. Any other status is overwritten, and setting the one it already has passes
  // without complaint.
  if (mandate.status === 'closed') refuse(409, 'mandate_closed', id);
  mandate.status = status;
}

export function addMandates(service: Service): void {
  service.get('/accounts/:accountId/mandates', {}, ({ params, user }) => mandatesOf(user, params.accountId));
  // An id with slashes has to come percent-encoded, since `:id` stands for a single part of the
  // path.
  service.post('/accounts/:accountId/mandates/:id/activate', {}, ({ params, user }) =>
    setStatus(user, params, 'enabled'),
  );
  service.post('/accounts/:accountId/mandates/:id/block', {}, ({ params, user }) =>
    setStatus(user, params, 'disabled'),
  );
}
