/*
 * Runs the receipt action sheet's hook inside real navigators while the native sheet, the
 * permissions and the camera are mocked. openSheet renders the hook in a host screen and opens the
 * sheet, the mock keeps what was passed to it, and choose then plays the user's press and reads
 * the route in front. The outcome is judged by that route, the alert in the store or the collected
 * reports. mockSheet, store and showSheet are shared by the tests, so openSheet has to run before
 * choose.
 */
import '@/testing/emptyScreens';
import { act } from '@testing-library/react-native';
import { DENIED } from '@/business/bank/transactions/hooks/useImagePicker';
import { useTransactionReceiptActionSheet } from '@/business/bank/transactions/hooks/useTransactionReceiptActionSheet';
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import { selectAlert } from '@/core/alerts/alertSlice';
import { resetToSignIn } from '@/core/navigation/navigationHelpers';
import { navigationRef } from '@/core/navigation/navigationRef';
import { mayReadPictures, mayUseCamera, type PickedPicture, takePicture } from '@/platform/pictures';
import { collectReports } from '@/testing/collectReports';
import { fillScreen } from '@/testing/emptyScreens';
import { showNavigators } from '@/testing/showNavigators';

type Choose = (index?: number) => void;

/**
 * Jest lifts jest.mock above the imports and lets its factory refer to outer variables whose names
 * begin with mock, so the prefix has to stay.
 */
let mockSheet: { options: string[]; cancelButtonIndex: number; choose: Choose };
jest.mock('@expo/react-native-action-sheet', () => ({
  useActionSheet: () => ({
    showActionSheetWithOptions: (sheet: Omit<typeof mockSheet, 'choose'>, choose: Choose) => {
      // Nothing is shown. The options and the callback are kept, so that a test can inspect the
      // entries and press one later.
      mockSheet = { ...sheet, choose };
    },
  }),
}));

jest.mock('@/platform/pictures', () => ({
  mayUseCamera: jest.fn(),
  mayReadPictures: jest.fn(),
  takePicture: jest.fn(),
}));

const reports = collectReports();
const transaction = { id: '1', accountId: 'a' } as BankTransaction;

let store: ReturnType<typeof showNavigators>;
let showSheet: () => void;
function openSheet(type: 'DEBIT' | 'CREDIT', host: 'MANDATES' | 'MODAL_KYC' = 'MANDATES') {
  // A hook needs a component to run in, so the host screen's content becomes one that calls it and
  // renders nothing. showSheet gets its value during that render, which is why the navigation
  // comes before the call.
  fillScreen(host, () => {
    showSheet = useTransactionReceiptActionSheet({ ...transaction, type }).showActionSheet;
    return null;
  });
  store = showNavigators();
  act(() => navigationRef.navigate(host));
  act(() => showSheet());
}

/** Presses an entry, and tells what is in front then. */
async function choose(index?: number) {
  // The callback returns nothing to wait for. The async act lets the promises it started settle
  // before the route is read.
  await act(async () => mockSheet.choose(index));
  const { name, params } = navigationRef.getCurrentRoute() as { name: string; params?: object };
  return { name, params };
}

const STAYS = { name: 'MANDATES', params: undefined };

test.each([
  ['DEBIT', ['Scanner un reçu', 'Choisir depuis la bibliothèque', 'Annuler'], 2],
  [
    'CREDIT',
    ['Scanner une facture', 'Choisir une facture Zelto', 'Choisir depuis la bibliothèque', 'Annuler'],
    3,
  ],
] as const)('the sheet of a %s', async (type, options, cancelButtonIndex) => {
  openSheet(type);
  expect(mockSheet).toMatchObject({ options, cancelButtonIndex });
  // Undefined stands for a sheet closed without an entry, and has to leave the user in place just
  // as the cancel entry does.
  for (const index of [cancelButtonIndex, undefined]) expect(await choose(index)).toEqual(STAYS);
  expect(mayUseCamera).not.toHaveBeenCalled();

  // The library is the entry just above cancel: index 1 for a debit, 2 for a credit. A refused
  // permission leads to the explaining modal.
  jest.mocked(mayReadPictures).mockResolvedValue(false);
  expect(await choose(cancelButtonIndex - 1)).toEqual({
    name: 'MODAL_TRANSACTION_DEBIT_RECEIPT_PERMISSION',
    params: { type: 'galery' },
  });
});

test('an income may be justified by a document of the customer’s own', async () => {
  // Index 1 depends on the type: the list of invoices for a credit, the picture library for a
  // debit.
  openSheet('CREDIT');
  expect((await choose(1)).name).toBe('LINK_DOCUMENT_TO_TRANSACTION');
});

const LOADING = 'TRANSACTION_LOADING_RECEIPT';

// The columns are the case, what the camera gives, the route expected in front and a part of the
// alert. The first address has a dot in its folder too, so the extension must be taken from the
// end.
test.each<[string, PickedPicture | typeof DENIED, string, string | null]>([
  ['a photo', { cancelled: false, uri: 'file:///a.b/1.jpg' }, LOADING, null],
  ['a PDF', { cancelled: false, uri: 'file:///1.pdf' }, LOADING, null],
  ['an extension in capitals', { cancelled: false, uri: 'file:///1.JPG' }, 'MANDATES', 'jpg ou pdf'],
  ['no extension', { cancelled: false, uri: 'content://media/1' }, 'MANDATES', 'jpg ou pdf'],
  ['nothing', { cancelled: true }, 'MANDATES', null],
  ['a refusal', DENIED, 'MODAL_TRANSACTION_DEBIT_RECEIPT_PERMISSION', null],
])('the camera gives %s', async (_, outcome, name, message) => {
  jest.mocked(mayUseCamera).mockResolvedValue(outcome !== DENIED);
  // A refusal is played by the permission alone, so takePicture gets no result for it.
  if (outcome !== DENIED) jest.mocked(takePicture).mockResolvedValue(outcome);
  openSheet('DEBIT');
  const front = await choose(0);
  expect(front.name).toBe(name);
  if (name === LOADING) expect(front.params).toMatchObject({ receiptUri: (outcome as { uri: string }).uri });
  // A null message passes through the && unchanged, so those rows demand that there is no alert
  // message at all.
  expect(selectAlert(store.getState()).message).toEqual(message && expect.stringContaining(message));
});

test('a camera that doesn’t start is reported, and the user stays', async () => {
  jest.mocked(mayUseCamera).mockRejectedValue(new Error('no camera here'));
  openSheet('DEBIT');
  expect(await choose(0)).toEqual(STAYS);
  expect(reports.join()).toContain('no camera here');
});

test('a photo that comes after the sign-out is dropped', async () => {
  jest.mocked(mayUseCamera).mockResolvedValue(true);
  // The promise's executor runs at once and fills this in, which the compiler can't see; hence the
  // exclamation mark.
  let givePhoto!: (photo: PickedPicture) => void;
  jest.mocked(takePicture).mockReturnValue(new Promise((resolve) => (givePhoto = resolve)));
  openSheet('DEBIT', 'MODAL_KYC');
  await act(async () => void mockSheet.choose(0));
  act(resetToSignIn);
  // The route is read after the sign-out and before the photo arrives, so a late navigation would
  // show up as a different name.
  const { name } = navigationRef.getCurrentRoute()!;
  await act(async () => givePhoto({ cancelled: false, uri: 'file:///1.jpg' }));
  expect(navigationRef.getCurrentRoute()!.name).toBe(name);
});
