import { useNavigation } from '@react-navigation/native';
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

const CHEQUE_SCREENS = {
  [enumCorporateChecksWalletStatus.PENDING]: 'CHEQUE_PENDING',
  [enumCorporateChecksWalletStatus.VALIDATED]: 'CHEQUE_PROCESS',
  [enumCorporateChecksWalletStatus.RESET]: 'CHEQUE_ONBOARDING',
} as const;

/** The sheet of all that can be done with an account beside transfers and cards. */
export function useAccountActions(account: BankAccount) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const showSheet = useShowSheet();
  const { setActionIsLoadingById } = useActionsSheetContext();
  const [chequeService] = useOfferServices([EnumOfferServiceId.CHECK]).offerServices;
  const [fetchForm] = useFetchCheckFormUrl(({ walletStatus }) =>
    navigate('CHEQUE_ROOT', { screen: CHEQUE_SCREENS[walletStatus] ?? 'CHEQUE_ONBOARDING' }),
  );

  const cheque: SheetRow = {
    id: 'cheque',
    icon: Cheque,
    label: t('screens.accounts.cheque.title'),
    desc: t('screens.accounts.cheque.desc'),
    // The sheet stays open as long as this runs.
    onPress: () => {
      setActionIsLoadingById('cheque', true);
      return fetchForm();
    },
  };

  const getOwnRows = (): SheetRow[] => [
    {
      id: 'rib',
      icon: Rib,
      label: t('screens.accounts.rib.title'),
      desc: t('screens.accounts.rib.desc'),
      onPress: () => navigate('MODAL_ACCOUNT_DETAILS', { accountId: account.id }),
    },
    {
      id: 'bankStatement',
      icon: DownloadArrow,
      label: t('screens.accounts.bankStatement.title'),
      desc: t('screens.accounts.bankStatement.desc'),
      onPress: () => navigate('BANK_ZELTO_ADVANCED_EXPORT', { account }),
    },
    ...(chequeService ? [cheque] : []),
    {
      id: 'mandates',
      icon: Withdraw,
      label: t('screens.accounts.mandates.title'),
      desc: t('screens.accounts.mandates.desc'),
      onPress: () => navigate('MANDATES'),
    },
  ];

  const getOtherRows = (): SheetRow[] => [
    {
      id: 'rename',
      icon: Pen,
      label: t('screens.accounts.rename.title'),
      desc: t('screens.accounts.rename.desc'),
      onPress: () => navigate('MODAL_ACCOUNT_DETAILS', { accountId: account.id, isEditing: true }),
    },
    {
      id: 'otherStatement',
      icon: DownloadArrow,
      label: t('screens.accounts.otherStatement.title'),
      desc: t('screens.accounts.otherStatement.desc'),
      onPress: () => navigate('BANK_TAVIX_ADVANCED_EXPORT', { account }),
    },
    {
      id: 'logOut',
      icon: Unlink,
      label: t('screens.accounts.logOut.title'),
      desc: t('screens.accounts.logOut.desc'),
      onPress: () => navigate('MODAL_CONFIRM_DELETE_ACCOUNT', { accountId: account.id }),
    },
  ];

  const isOwn = account.source === EnumAccountSource.internal;
  return { showActions: () => showSheet(isOwn ? getOwnRows() : getOtherRows()) };
}
