/*
 * Runs the invoicing tab against a sandbox server, to check when lists load, what they show
 * meanwhile and how they take replies that are late, failed or never sent. The tests sign in, show
 * the navigators and open the tab, then slow or break chosen routes and drive the screen by
 * presses, flings and pulls. Counting the calls to /invoice/documents and the prices drawn reveals
 * work that the texts on screen don't.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { fetchUserCorporate } from '@/business/corporate/corporateActions';
import { loadCount, loadDocuments } from '@/business/invoice/documentActions';
import { selectInvoices } from '@/business/invoice/documentSelectors';
import { signInSuccess } from '@/business/user/userActions';
import { navigationRef } from '@/core/navigation/navigationRef';
import { showNavigators } from '@/testing/showNavigators';
import { shareApplication } from '@/testing/startApplication';
import { sendRequest } from '../../../../../sandbox/sendRequest';

/** Each row draws one price. */
const mockDraw = jest.fn();
// Jest hoists this call above the imports and lets the factory name outer variables only if they
// begin with mock. The inner function puts off reading mockDraw until a price is drawn.
jest.mock('@/business/invoice/components/DocumentPrice', () => ({ DocumentPrice: () => mockDraw() ?? null }));

const app = shareApplication('thomas@mail.example');

const tab = (name: string) => screen.getByRole('tab', { name });
const press = (name: string) => act(async () => fireEvent.press(tab(name)));
/**
 * One match is just the filter chip of that status; a second one means that a row has it too.
 */
const isShown = (status: string) => screen.queryAllByText(status).length > 1;
const shows = (status: string) => waitFor(() => expect(isShown(status)).toBe(true));
const documentCalls = async () =>
  (await app.sandbox.requests()).filter(({ path }) => path === '/invoice/documents').length;

/** The vertical list, with a fling that ends near its end. */
const getList = () => screen.UNSAFE_getAllByType(FlatList).find(({ props }) => props.onMomentumScrollEnd)!;
/**
 * 5400 of 6000 is within the last 1000, so DocumentsList takes each of these flings as near the
 * end.
 */
const fling = () =>
  act(async () =>
    getList().props.onMomentumScrollEnd({
      nativeEvent: {
        layoutMeasurement: { height: 400 },
        contentOffset: { y: 5000 },
        contentSize: { height: 6000 },
      },
    }),
  );

/**
 * Entries of the data without an item are no documents and don't count.
 */
const countRows = () => getList().props.data.filter(({ item }: { item?: object }) => item).length;

/**
 * ListCover is busy for as long as it waits for its list.
 */
const isUncovered = () => expect(screen.UNSAFE_queryAllByProps({ 'aria-busy': true })).toHaveLength(0);

async function openTab() {
  await act(async () => navigationRef.navigate('TABBAR', { screen: 'TABBAR_INVOICE' }));
}

beforeEach(async () => {
  await app.run(fetchUserCorporate());
});

async function signInAndOpen() {
  await app.run(signInSuccess());
  showNavigators(app.store);
  await act(async () => navigationRef.navigate('TABBAR'));
  await openTab();
  await shows('Payé');
  // The list that the sign-in brought is there before a fresh one.
  await waitFor(isUncovered);
}

test.each([
  ['tab', [], 'Devis', 'Accepté'],
  ['filter', ['Payé'], 'Envoyé', 'Envoyé'],
])('a next page that comes late never shows under another %s', async (_case, before, next, status) => {
  await signInAndOpen();
  for (const name of before) await press(name);
  await shows('Payé');
  const held = selectInvoices(app.getState()).length;
  // Only one request is held back, so the page asked for by the fling arrives after the press
  // below has changed the list.
  await app.sandbox.fail({ path: '/invoice/documents', replyDelay: 300, once: true });
  await fling();
  await press(next);
  await shows(status);
  // The late page must have reached the store before the last check, which would otherwise pass
  // merely for looking too early.
  await waitFor(() => expect(selectInvoices(app.getState()).length).toBeGreaterThan(held));
  expect(isShown('Payé')).toBe(false);
});

test('what a list of one status brought leaves no gap in the list of all', async () => {
  await signInAndOpen();
  await press('Payé');
  await press('Devis');
  await press('Factures');
  await shows('Brouillon');
  // Paid documents loaded under the filter may lie beyond the first page. Shown here, they would
  // stand with others missing before them; exactly 100 rows rule that out.
  expect(countRows()).toBe(100);
  const before = await documentCalls();
  // The delay keeps the page under way during the second fling, which must not ask for it again:
  // one call more in all.
  await app.sandbox.fail({ path: '/invoice/documents', replyDelay: 200, once: true });
  await fling();
  await fling();
  await waitFor(() => expect(countRows()).toBe(130));
  expect(await documentCalls()).toBe(before + 1);
});

test('after a failure the list in view stays, and another one gives way to the error', async () => {
  await signInAndOpen();
  // Without once, the route goes on failing until stopFailing, so both the pull and the change of
  // filter meet the error.
  await app.sandbox.fail({ path: '/invoice/documents', status: 500 });
  await act(async () => getList().props.onRefresh());
  await shows('Payé');
  expect(screen.queryByText('Réessayer')).toBeNull();
  await press('Envoyé');
  const retry = await screen.findByText('Réessayer');
  expect(isShown('Payé')).toBe(false);
  await app.sandbox.stopFailing();
  fireEvent.press(retry);
  await shows('Envoyé');
});

test('the tab asks for nothing before it is opened, and then for what the sign-in missed', async () => {
  // All invoice routes fail during the sign-in, so it leaves neither documents nor counts for the
  // tab to start from.
  await app.sandbox.fail({ path: '/invoice/*', status: 500 });
  await app.run(signInSuccess());
  await app.sandbox.stopFailing();
  showNavigators(app.store);
  await act(async () => navigationRef.navigate('TABBAR'));
  const before = await documentCalls();
  // An empty act lets pending effects and promises run, so that a request made on mounting would
  // show in the number of calls.
  await act(async () => {});
  expect(await documentCalls()).toBe(before);
  await openTab();
  await shows('Payé');
  // Chips are made from the counts, so this one shows that the counts were fetched as well.
  await waitFor(() => tab('Annulé'));
  expect(await documentCalls()).toBe(before + 1);
});

test('a company without documents is told so, also when they can’t be counted', async () => {
  await app.signIn('camille@mail.example');
  // The call in beforeEach came before this sign-in, so the company is fetched again for the new
  // user.
  await app.run(fetchUserCorporate());
  // With this route failing, the text below can't depend on a count of zero.
  await app.sandbox.fail({ path: '/invoice/documents/countByStatus', status: 500 });
  await app.run(signInSuccess());
  showNavigators(app.store);
  await openTab();
  await screen.findByText('Créez votre première facture');
});

test('the list waits for no count', async () => {
  await app.run(signInSuccess());
  // A reply that never comes differs from an error: a screen that awaited the count would stay
  // covered for good.
  await app.sandbox.fail({ path: '/invoice/documents/countByStatus', never: true });
  showNavigators(app.store);
  await openTab();
  await shows('Payé');
  await waitFor(isUncovered);
});

test('neither a count nor any page, of this tab or another, draws a row anew', async () => {
  await signInAndOpen();
  expect(mockDraw).toHaveBeenCalled();
  // Forgets the first drawing, so that any call from here on is a row drawn after the list had
  // settled.
  mockDraw.mockClear();
  await act(async () => void (await app.run(loadCount())));
  await act(async () => void (await app.run(loadDocuments({ type: 'ESTIMATE' }))));
  await act(async () => void (await app.run(loadDocuments({ type: 'INVOICE' }))));
  await fling();
  await waitFor(() => expect(countRows()).toBe(130));
  // The 30 documents added by the fling lie outside the window that the list renders, so they draw
  // no price either.
  expect(mockDraw).not.toHaveBeenCalled();
});

test('a link opens its tab once, and later the user’s own choice stays', async () => {
  await signInAndOpen();
  const link = {
    screen: 'TABBAR_INVOICE',
    params: { screen: 'INVOICE_MAIN', params: { initialTab: 'CUSTOMER' } },
  };
  await act(async () => navigationRef.navigate('TABBAR', link as never));
  expect(tab('Clients')).toBeSelected();
  await press('Devis');
  await act(async () => navigationRef.navigate('TABBAR', { screen: 'TABBAR_HOME' }));
  await openTab();
  // The route still holds the params of the link when the tab is opened again. Applied a second
  // time, they would bring back Clients.
  expect(tab('Devis')).toBeSelected();
});

test('a pull shows what was paid elsewhere', async () => {
  await signInAndOpen();
  // Includes the chip as well as the rows, which does no harm as only the difference of one
  // matters.
  const sent = screen.queryAllByText('Envoyé').length;
  const { id } = selectInvoices(app.getState()).find(({ status }) => status === 'SENT')!;
  // Goes straight to the server and past the store, so the app can learn of the payment only by
  // loading again.
  const { status } = await sendRequest('PATCH', `${app.sandbox.url}/invoice/documents/${id}`, {
    headers: { authorization: `Bearer ${await app.sandbox.token('thomas@mail.example')}` },
    body: { status: 'PAID' },
  });
  // A refused change would otherwise look like a pull that brought nothing new.
  expect(status).toBe(200);
  await act(async () => getList().props.onRefresh());
  await waitFor(() => expect(screen.queryAllByText('Envoyé')).toHaveLength(sent - 1));
});
