/*
 * Checks the mandates from action to store against a sandbox bank that can refuse requests, lose
 * replies or lose them after doing the work. The cases turn on one question: what the list and the
 * alert say when the application cannot be sure what the bank did. `app.run` settles with the
 * outcome of an action, so a rejection stands for a failure the caller gets to see. Most cases
 * load the mandates first and then compare the groups before and after.
 */
import { waitFor } from '@testing-library/react-native';
import { fetchAccounts } from '@/business/bank/accounts/accountsActions';
import { activateMandate, blockMandate, fetchMandates } from '@/business/bank/mandates/mandatesActions';
import {
  isFetchingMandates,
  selectMandates,
  selectMandatesByStatus,
} from '@/business/bank/mandates/mandatesSelectors';
import type { Mandate } from '@/business/bank/mandates/mandatesTypes';
import { selectAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { SETTINGS } from '@/settings';
import { shareApplication } from '@/testing/startApplication';

const app = shareApplication('camille@mail.example');
// Mandate addresses contain an account id while `fetchMandates` carries none, so the accounts are
// loaded beforehand.
beforeEach(async () => {
  await app.run(fetchAccounts());
});

const byStatus = () => selectMandatesByStatus(app.getState());
const creditors = (mandates: Mandate[]) => mandates.map(({ creditorName }) => creditorName);

test('mandates stand in three groups, and can be authorised and suspended', async () => {
  await app.run(fetchMandates());
  const { awaiting, active, refused } = byStatus();
  expect(creditors(active)).toEqual(['Électricité de l’Ouest', 'Salle des Remparts']);
  expect(creditors(awaiting)).toEqual(['Mutuelle des Artisans']);
  expect(refused.map(({ status }) => status)).toEqual(['disabled', 'closed', 'other']);
  // The groups above hold 2 + 1 + 3 = 6 mandates, so at least one of the seven stands in none of
  // them.
  expect(selectMandates(app.getState())).toHaveLength(7);

  await app.run(activateMandate({ mandate: awaiting[0] }));
  expect(selectAlert(app.getState()).title).toBe('Mandat activé');
  await app.run(blockMandate({ mandate: active[0] }));
  expect(selectAlert(app.getState()).title).toBe('Mandat désactivé');
  // Read before any new fetch: the store must already show the change. The fetch that follows must
  // then give the same groups, which proves that store and bank agree.
  const changed = byStatus();
  expect(creditors(changed.active)).toEqual(['Mutuelle des Artisans', 'Salle des Remparts']);
  await app.run(fetchMandates());
  expect(byStatus()).toEqual(changed);
});

test('a refused change leaves the mandate as it was', async () => {
  await app.run(fetchMandates());
  const before = byStatus();
  const closed = before.refused.find(({ status }) => status === 'closed')!;
  // The bank's reason reaches the caller as the error, while the alert shows a general text.
  await expect(app.run(activateMandate({ mandate: closed }))).rejects.toThrow('mandate_closed');
  expect(byStatus()).toEqual(before);
  expect(selectAlert(app.getState()).title).toBe("Le statut de ce mandat n'a pas pu être modifié");
});

test('an authorisation whose reply is lost counts once the bank has carried it out', async () => {
  await app.run(fetchMandates());
  const [mandate] = byStatus().awaiting;
  // Here the request is lost before the bank acts, so the action fails and the mandate goes on
  // waiting.
  await app.sandbox.fail({ path: '*/activate', lost: true });
  await expect(app.run(activateMandate({ mandate }))).rejects.toThrow();
  expect(byStatus().awaiting).toEqual([mandate]);

  // Now the bank acts and its reply alone is lost. The action has to succeed all the same, since
  // the mandate is in fact authorised.
  await app.sandbox.fail({ path: '*/activate', lost: true, carriedOut: true });
  await app.run(activateMandate({ mandate }));
  expect(byStatus().awaiting).toEqual([]);
  expect(selectAlert(app.getState()).title).toBe('Mandat activé');
});

test('a direct debit whose stop got lost while nothing can be read is stopped by the next press', async () => {
  await app.run(fetchMandates());
  const [mandate] = byStatus().active;
  // With reading blocked as well, the application cannot look up whether the stop went through,
  // and the first press must fail.
  await app.sandbox.fail({ method: 'GET', path: '*/mandates', status: 500 });
  await app.sandbox.fail({ path: '*/block', lost: true, once: true });
  await expect(app.run(blockMandate({ mandate }))).rejects.toThrow();
  // The lost stop was set to happen once, so this one reaches the bank and succeeds although the
  // list still cannot be read.
  await app.run(blockMandate({ mandate }));
  expect(selectAlert(app.getState()).title).toBe('Mandat désactivé');
  await app.sandbox.stopFailing();
  await app.run(fetchMandates());
  expect(creditors(byStatus().active)).not.toContain(mandate.creditorName);
});

// In both cases the bank has stopped the mandate but the application gets no confirmation: once
// through a conflict, once through silence.
test.each([
  ['another phone has stopped', { status: 409, carriedOut: true }],
  ['was stopped without an answer', { lost: true, carriedOut: true }],
])('a direct debit that %s shows so once the bank can tell', async (_case, failure) => {
  await app.run(fetchMandates());
  const [mandate] = byStatus().active;
  await app.sandbox.fail({ method: 'GET', path: '*/mandates', status: 500 });
  await app.sandbox.fail({ path: '*/block', ...failure });
  await expect(app.run(blockMandate({ mandate }))).rejects.toThrow();
  await app.sandbox.stopFailing();
  // The test sends no fetch of its own, so the application itself must read the list again once
  // the bank answers.
  await waitFor(() => expect(creditors(byStatus().active)).not.toContain(mandate.creditorName));
});

test('a failed load keeps the list, tells the user and ends', async () => {
  await app.run(fetchMandates());
  await app.sandbox.fail({ path: '*/mandates', lost: true });
  await expect(app.run(fetchMandates())).rejects.toThrow();
  expect(selectMandates(app.getState())).toHaveLength(7);
  expect(selectAlert(app.getState()).title).toMatch(/^Les informations n'ont pas pu être chargées/);
  // The flag has to fall after a failure too, or the list would seem to load forever.
  expect(isFetchingMandates(app.getState())).toBe(false);
});

test('the list can come from another address, which gets no token', async () => {
  // This service refuses requests that bear one.
  SETTINGS.MOCK_MANDATES_LIST = `${app.sandbox.url}/communes/communes?codePostal=29999&format=json&geometry=centre`;
  await app.run(fetchMandates());
  // Put back before the assertion, so that a failing assertion does not leave the address in place
  // for later tests.
  SETTINGS.MOCK_MANDATES_LIST = undefined;
  expect(selectMandates(app.getState())).toEqual([expect.objectContaining({ nom: 'Bourg-la-Fiction' })]);
});

test('a list of mandates keeps its groups until it changes', () => {
  const groups = byStatus();
  app.store.dispatch(setAlertMessage({ title: 'Autre chose', type: 'info' }));
  // `toBe` compares identity: an unrelated change in the store must return the same object, which
  // spares components that select the groups a needless render.
  expect(byStatus()).toBe(groups);
});
