/*
 * Runs the wizard in the real navigators and compares the open screens as text. The tests cover
 * where a stored step leads, the way back through the steps, and a save that ends after the user
 * has quit. They share one application, whose data is loaded before the navigators are shown.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { fetchUserCorporate } from '@/business/corporate/corporateActions';
import { loadSettings } from '@/business/invoice/documentActions';
import { navigationRef } from '@/core/navigation/navigationRef';
import { openScreens, showNavigators } from '@/testing/showNavigators';
import { shareApplication } from '@/testing/startApplication';

const VAT = 'DOCUMENTS_VAT_CONFIGURATION';
/**
 * Each constant adds a step to the former one, in the order of the stack from bottom to top.
 */
const TERMS = `${VAT} DOCUMENTS_INVOICES_CONFIGURATION`;
const LOOK = `${TERMS} DOCUMENTS_APPEARANCE_CONFIGURATION`;

const app = shareApplication('camille@mail.example');
const button = (name: string) => screen.getByRole('button', { name });
/**
 * Takes what stands in the brackets after the wizard's name, up to the first closing one. It is
 * undefined when the wizard is not open.
 */
const stepsOpen = () => openScreens().match(/INVOICE_DOCUMENTS_CONFIGURATION\((.*?)\)/)?.[1];

async function open(initialStep?: number) {
  await app.run(fetchUserCorporate());
  await app.run(loadSettings());
  showNavigators(app.store);
  // Puts the tab bar beneath the wizard, so that quitting has somewhere to lead.
  await act(async () => navigationRef.navigate('TABBAR'));
  await act(async () => navigationRef.navigate('INVOICE_DOCUMENTS_CONFIGURATION', { initialStep }));
}

// What is no number or is negative counts as 0. With 3 or 4 the slice runs past the end of the
// list and yields the same two later steps.
test.each([
  [undefined, VAT],
  [Number.NaN, VAT],
  [-1, VAT],
  [0, VAT],
  [1, TERMS],
  [3, LOOK],
  [4, LOOK],
])('with the stored step %s, all earlier steps lie beneath', async (storedStep, steps) => {
  await open(storedStep);
  expect(stepsOpen()).toBe(steps);
});

test('the way back leads through the earlier steps, and out only after a question', async () => {
  await open(3);
  fireEvent.press(button('Retour'));
  expect(stepsOpen()).toBe(TERMS);
  fireEvent.press(button('Retour'));
  expect(stepsOpen()).toBe(VAT);
  fireEvent.press(button('Fermer'));
  expect(openScreens()).toMatch(/MODAL_DOCUMENTS_CONFIGURATION_EXIT$/);
});

test('a step that was left while it saved leads nowhere', async () => {
  await open(0);
  // The delay of the reply leaves time to quit while the save is still under way.
  await app.sandbox.fail({ method: 'PATCH', path: '/invoice/settings', replyDelay: 200, once: true });
  await act(async () => void fireEvent.press(button('Suivant')));
  fireEvent.press(button('Quitter'));
  // The footer beneath the modal has a button of the same name, so the last match is pressed.
  await act(async () => fireEvent.press(screen.getAllByRole('button', { name: 'Quitter' }).at(-1)!));
  const left = openScreens();
  const isSaved = ({ method, status }: { method: string; status?: number }) =>
    method === 'PATCH' && status === 200;
  await waitFor(async () => expect((await app.sandbox.requests()).some(isSaved)).toBe(true));
  // Lets the work that follows the reply finish, so that a late navigation would show in the next
  // line.
  await act(async () => {});
  expect(openScreens()).toBe(left);
  expect(left).toBe('APP(APP_LANDING TABBAR(TABBAR_INVOICE(INVOICE_MAIN)))');
});
