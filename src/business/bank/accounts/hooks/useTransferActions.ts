/*
 * Builds the three rows of the transfer sheet and returns showActions, which hands them to
 * useShowSheet to be displayed. New transfers and beneficiaries go through useOpenTransfers, which
 * may lead to the enrolment or the blocked modal instead of the screen asked for.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { useOpenTransfers } from '@/business/bank/transfers/hooks/useOpenTransfers';
import { useTranslation } from '@/core/texts/I18n';
import { Transfer } from '@/ui/icons/Transfer';
import { TransferLimit } from '@/ui/icons/TransferLimit';
import { User } from '@/ui/icons/User';
import { useShowSheet } from './useShowSheet';

/** The sheet with all that concerns transfers. */
export function useTransferActions(account: BankAccount) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const showSheet = useShowSheet();
  const open = useOpenTransfers(account);

  const rows = [
    {
      icon: Transfer,
      label: t('screens.accounts.newTransfer.title'),
      onPress: () => open('MODAL_TRANSFER_CREATE'),
    },
    {
      icon: User,
      label: t('screens.accounts.beneficiaries.title'),
      onPress: () => open('BENEFICIARY_LIST'),
    },
    {
      icon: TransferLimit,
      label: t('screens.accounts.transferLimit.title'),
      // Navigates directly, so the ceilings stay within reach while transfers are blocked or
      // before the enrolment.
      onPress: () => navigate('APP_TRANSFER_CEILINGS'),
    },
  ];
  // The translated label serves as the id, so two rows must not have the same text.
  return { showActions: () => showSheet(rows.map((row) => ({ ...row, id: row.label }))) };
}
