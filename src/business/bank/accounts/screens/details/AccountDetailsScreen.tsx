/*
 * Looks up the account named by the route and shows the details that fit its source, internal or
 * external. Both the parameters and the account may be missing; then nothing is drawn and the
 * screen goes back.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { EnumAccountSource } from '@/business/bank/accounts/accountsConstants';
import { selectAccountById } from '@/business/bank/accounts/accountsSelectors';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from '@/ui/modals/Modal';
import { AccountExternalDetails } from './AccountExternalDetails';
import { AccountZeltoDetails } from './AccountZeltoDetails';

export function AccountDetailsScreen({
  navigation,
  route: { params },
}: ScreenProps<'MODAL_ACCOUNT_DETAILS'>) {
  const account = useSelector(selectAccountById(params?.accountId));
  const isMissing = !account;
  // Some open this screen without knowing whether there is an account.
  useFocusEffect(
    useCallback(() => {
      // Going back is an effect because drawing must not navigate. It also runs when the account
      // disappears while the screen has the focus.
      if (isMissing) navigation.goBack();
    }, [isMissing, navigation]),
  );
  if (!account) return null;
  return (
    <Modal backIcon={Cross}>
      {account.source === EnumAccountSource.internal ? (
        <AccountZeltoDetails account={account} />
      ) : (
        <AccountExternalDetails account={account} isEditing={params?.isEditing} />
      )}
    </Modal>
  );
}
