/*
 * Builds the rows of an account's action sheet and returns the function that opens it. The
 * account's source selects one of two lists, and texts are added to the rows when the sheet is
 * opened. Most rows just navigate; the cheque row first fetches the wallet's status, and the
 * answer decides which screen follows.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import type { Navigation } from '@/app/routes/records';
import { EnumAccountSource } from '@/business/bank/accounts/accountsConstants';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { EnumOfferServiceId, enumCorporateChecksWalletStatus } from '@/business/corporate/corporateConstants';
import { useOfferServices } from '@/business/corporate/hooks/useOfferServices';
import { useTranslation } from '@/core/texts/I18n';
import { Cheque } from '@/ui/icons/Cheque';
import { DownloadArrow } from '@/ui/icons/DownloadArrow';
import { Pen } from '@/ui/icons/Pen';
import { Rib } from '@/ui/icons/Rib';
import { Unlink } from '@/ui/icons/Unlink';
import { Withdraw } from '@/ui/icons/Withdraw';
import { useActionsSheetContext } from '@/ui/list/actionsSheet/ActionsSheetContext';
import { useFetchCheckFormUrl } from './useFetchCheckFormUrl';
import { type SheetRow, useShowSheet } from './useShowSheet';

/**
 * A status without an entry here falls back to 'CHEQUE_ONBOARDING' where the table is read.
 */
const CHEQUE_SCREENS = {
  [enumCorporateChecksWalletStatus.PENDING]: 'CHEQUE_PENDING',
  [enumCorporateChecksWalletStatus.VALIDATED]: 'CHEQUE_PROCESS',
  [enumCorporateChecksWalletStatus.RESET]: 'CHEQUE_ONBOARDING',
} as const;

/**
 * A new id needs a title and a description under `screens.accounts`, since both keys are built
 * from it.
 */
type AccountAction = Pick<SheetRow, 'icon' | 'onPress'> & {
  /** Also names its texts. */
  id: 'rib' | 'bankStatement' | 'cheque' | 'mandates' | 'rename' | 'otherStatement' | 'logOut';
};

/** The sheet of all that can be done with an account beside transfers and cards. */
export function useAccountActions(account: BankAccount) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const showSheet = useShowSheet();
  const { actionOn, setActionIsLoadingById } = useActionsSheetContext();
  // Undefined when the list comes back empty, and then the cheque row is left out.
  const [chequeService] = useOfferServices([EnumOfferServiceId.CHECK]).offerServices;
  const [fetchForm, { isRunning }] = useFetchCheckFormUrl(({ walletStatus }) => {
    // Whoever has closed the sheet meanwhile has given it up.
    if (actionOn) navigate('CHEQUE_ROOT', { screen: CHEQUE_SCREENS[walletStatus] ?? 'CHEQUE_ONBOARDING' });
  });
  // Kept in a ref because the loading mark may cause a render while the request runs, and a plain
  // variable would have lost the promise by then.
  const answer = useRef<ReturnType<typeof fetchForm>>(undefined);

  // The sheet stays open as long as this runs. A second press waits for the same answer, or it would close the sheet.
  function openCheques() {
    // Must be the id of the cheque row, as the loading mark is set by id.
    setActionIsLoadingById('cheque', true);
    // The first press finds nothing running, starts the request and stores its promise. A second
    // one during the request skips this and returns the stored promise. Once it has finished, a
    // press starts a new request.
    if (!isRunning()) answer.current = fetchForm();
    return answer.current;
  }

  // Rows for an internal account, in the order in which they are handed to the sheet.
  const ownActions: AccountAction[] = [
    { id: 'rib', icon: Rib, onPress: () => navigate('MODAL_ACCOUNT_DETAILS', { accountId: account.id }) },
    {
      id: 'bankStatement',
      icon: DownloadArrow,
      onPress: () => navigate('BANK_ZELTO_ADVANCED_EXPORT', { account }),
    },
    ...(chequeService ? [{ id: 'cheque', icon: Cheque, onPress: openCheques } as const] : []),
    { id: 'mandates', icon: Withdraw, onPress: () => navigate('MANDATES') },
  ];
  // Rows for an account from another source. Renaming opens the same modal as the details, but
  // already in editing mode.
  const otherActions: AccountAction[] = [
    {
      id: 'rename',
      icon: Pen,
      onPress: () => navigate('MODAL_ACCOUNT_DETAILS', { accountId: account.id, isEditing: true }),
    },
    {
      id: 'otherStatement',
      icon: DownloadArrow,
      onPress: () => navigate('BANK_TAVIX_ADVANCED_EXPORT', { account }),
    },
    {
      id: 'logOut',
      icon: Unlink,
      // Nothing is removed by the press itself; it opens a modal that asks for confirmation.
      onPress: () => navigate('MODAL_CONFIRM_DELETE_ACCOUNT', { accountId: account.id }),
    },
  ];

  const actions = account.source === EnumAccountSource.internal ? ownActions : otherActions;
  return {
    // Texts are looked up at each opening: 'rib' gives `screens.accounts.rib.title` and
    // `screens.accounts.rib.desc`.
    showActions: () =>
      showSheet(
        actions.map((action) => ({
          ...action,
          label: t(`screens.accounts.${action.id}.title`),
          desc: t(`screens.accounts.${action.id}.desc`),
        })),
      ),
  };
}
