/*
 * Connects accounts at other banks in two steps. A widget route records a connection with a fresh
 * queue id and answers the address of the connector's page; the sync route then expects the same
 * connection and queue ids back. The first sync of a new connection creates its accounts, later
 * ones only refresh those that exist. The connector's state decides how many accounts appear and
 * whether the next sync comes back empty.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyRequest } from 'fastify';
import { oneOf, optional, text } from '../../checks';
import { originOf } from '../../files';
import { refuse } from '../../refuse';
import type { Service } from '../../service';
import { defineState } from '../../world';
import { accountToReply } from './accounts';
import { type Account, accounts, accountsOf, findAccount, nextAccountNumber } from './bankWorld';
import { connector } from './connectorPage';
import { makeIban } from './iban';
import { findProvider, offeredBanks, providerToReply } from './providers';

/**
 * Milliseconds for which accountToReply shows a synced account as RUNNING.
 */
const SYNC_TIME = 4000;

/** A bank's connection for which somebody has opened the connector's page. */
interface Connection {
  /**
   * Lasts as long as the accounts do, which carry it as their connectionId; the queue id below is
   * new each time the page is opened.
   */
  id: string;
  queueId: string;
  corporateId?: string;
  providerId: string;
}

const connections = defineState('connections', (): Connection[] => []);

/** Prepares a connection and gives the address of the connector's page for it. */
function openConnector(request: FastifyRequest, mode: 'add' | 'edit', wanted: Omit<Connection, 'queueId'>) {
  const connection = { ...wanted, queueId: randomUUID() };
  connections().push(connection);
  const query = new URLSearchParams({
    mode,
    provider_id: connection.providerId,
    connection_id: connection.id,
    queue_id: connection.queueId,
  });
  return { widgetURL: `${originOf(request)}/connector?${query}` };
}

function makeAccounts({ id, corporateId, providerId }: Connection): Account[] {
  // The list bounds the choice: 1 gives the first name alone, and anything above 2 still gives two
  // accounts.
  const names = ['Compte courant', 'Compte professionnel'].slice(0, Number(connector().accounts));
  // The index sets the accounts apart: balances of 1520.40 and 3040.80, and creation times that
  // lie a millisecond further apart.
  return names.map((name, index) => {
    const number = nextAccountNumber();
    return {
      id: `account-${number}`,
      corporateId: corporateId!,
      source: 'external',
      status: 'SUCCESS',
      name,
      iban: makeIban('99906', '00100', number),
      balance: 1520.4 * (index + 1),
      createdAt: new Date(Date.now() + index).toISOString(),
      providerId,
      connectionId: id,
      history: 'ordinary',
    };
  });
}

export function addAggregation(service: Service): void {
  // Without a filter all offered banks are listed; with it, only those meant for onboarding.
  service.get(
    '/accounts/providers',
    { query: { filter: optional(oneOf('ManagementToolsOnboarding')) } },
    ({ query, request }) => ({
      data: offeredBanks()
        .filter(({ isForOnboarding }) => !query.filter || isForOnboarding)
        .map((provider) => providerToReply(request, provider)),
    }),
  );

  service.get('/accounts/tavix-add-connection-widget/:providerId', {}, ({ params, user, request }) => {
    const { id: providerId } = findProvider(params.providerId);
    return openConnector(request, 'add', { id: randomUUID(), corporateId: user.corporateId, providerId });
  });

  service.get('/accounts/:accountId/tavix-edit-connection-widget/', {}, ({ params, user, request }) => {
    const { connectionId, providerId } = findAccount(user, params.accountId);
    // Internal accounts have neither field, so there is nothing to edit for them.
    if (!connectionId || !providerId) refuse(400, 'account_has_no_connection', params.accountId);
    // The account's own connection id is reused, so the sync that follows finds the existing
    // accounts and adds none. Adding a bank draws a new id instead.
    return openConnector(request, 'edit', { id: connectionId, corporateId: user.corporateId, providerId });
  });

  service.post(
    '/accounts/tavix-sync-accounts',
    { body: { queueId: text, connectionId: text } },
    ({ body, user }) => {
      // The flag works once: it is reset before the empty answer, and the same request repeated
      // goes through normally.
      if (connector().isNextSyncEmpty) {
        connector().isNextSyncEmpty = false;
        return { data: [] };
      }
      // Ids alone are not enough: the connection must also have been opened for the user's own
      // company.
      const connection = connections().find(
        ({ id, queueId, corporateId }) =>
          id === body.connectionId && queueId === body.queueId && corporateId === user.corporateId,
      );
      if (!connection) refuse(404, 'connection_not_found', body.connectionId);
      const isOfConnection = ({ connectionId }: Account) => connectionId === connection.id;
      // This has to come before the list below is read, or a first sync would answer without its
      // new accounts. Repeating a sync creates no duplicates.
      if (!accounts().some(isOfConnection)) accounts().push(...makeAccounts(connection));

      const synced = accountsOf(user.corporateId).filter(isOfConnection);
      // Every account of the connection is refreshed, not just the one whose page was opened: the
      // two seeded ones at horizon for camille share an id. A failed status such as AUTH_FAILED is
      // overwritten with SUCCESS.
      for (const account of synced) {
        Object.assign(account, { status: 'SUCCESS', syncsUntil: Date.now() + SYNC_TIME });
      }
      return { data: synced.map(accountToReply) };
    },
  );
}
