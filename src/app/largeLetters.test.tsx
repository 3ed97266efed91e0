/*
 * Checks that on certain screens an important text stays in reach when the phone's letters are
 * enlarged. Each row opens one screen for the same signed-in user, waits for the text and has the
 * rendered tree laid out at the larger size.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { fetchAccounts } from '@/business/bank/accounts/accountsActions';
import { navigationRef } from '@/core/navigation/navigationRef';
import { findLayoutFaults } from '@/testing/phoneLayout';
import { showNavigators } from '@/testing/showNavigators';
import { shareApplication } from '@/testing/startApplication';

const app = shareApplication('camille@mail.example');

/** A phone's 200 %: its true letters are wider and higher than those that the tests lay out. */
const LETTERS = 2.5;

// Params with a "screen" open that screen inside the named navigator. The last row hands over an
// empty transaction.
test.each<[text: string, name: string, params: object | undefined]>([
  ['Augmenter mes plafonds', 'MODAL_CARD_CEILINGS_ALERT', undefined],
  ['Voir ma carte', 'MODAL_CARD_ACTIVATION', { screen: 'CARD_ACTIVATION_ATM' }],
  ["Changer d'appareil", 'MODAL_SCA_DEVICE', undefined],
  ['J’ai compris', 'CHEQUE_ROOT', { screen: 'CHEQUE_PENDING' }],
  ["C'est noté", 'CHEQUE_ROOT', { screen: 'CHEQUE_CONFIRMATION_PROCESSING' }],
  ['Conditions devis', 'INVOICE_PARAMETERS', undefined],
  ['Rechercher un document', 'LINK_DOCUMENT_TO_TRANSACTION', { transaction: {} }],
])('with large letters "%s" is in reach on %s', async (text, name, params) => {
  await app.run(fetchAccounts());
  showNavigators(app.store);
  await act(async () => navigationRef.navigate(name as 'APP', params as never));
  // Layout is measured only once the text is there, as the screen may still be loading.
  await waitFor(() => expect(JSON.stringify(screen.toJSON())).toContain(text));
  const faults = await findLayoutFaults(screen.toJSON()!, LETTERS);
  // Only faults that mention the row's text count; others on the same screen don't fail the test.
  expect(faults.filter((fault) => fault.includes(text))).toEqual([]);
});
