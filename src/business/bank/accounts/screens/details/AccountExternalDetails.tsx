/*
 * Shows either the rename form or the name, bank details and synchronisation notice of an external
 * account. A submitted name goes through rename, which closes the form, shows the new name and
 * starts saving it. Both outcomes of the save drop the local copy, after which the account's own
 * name shows again.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { isAccountFailed, isAccountSyncing } from '@/business/bank/accounts/accountStatuses';
import { updateAccount } from '@/business/bank/accounts/accountsActions';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { selectProviderById } from '@/business/bank/accounts/aggregationSelectors';
import { AccountBadge } from '@/business/bank/accounts/components/AccountBadge';
import { useMissingBanks } from '@/business/bank/accounts/hooks/useMissingBanks';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useAsync } from '@/core/sagas/useAsync';
import { AccountName } from './AccountName';
import { BankAndIban } from './BankAndIban';
import { DetailsContent } from './DetailsContent';
import { RenameForm } from './RenameForm';
import { SynchronisationNotice } from './SynchronisationNotice';

type AccountExternalDetailsProps = { account: BankAccount; isEditing?: boolean };

/** An account at another bank, or at first the form that renames it. */
export function AccountExternalDetails({ account, isEditing = false }: AccountExternalDetailsProps) {
  const { status } = account;
  const bank = useSelector(selectProviderById(account.providerId));
  useMissingBanks();
  // isEditing counts for the first drawing only; a later change of the prop doesn't reopen the
  // form.
  const [isRenaming, setIsRenaming] = useState(isEditing);
  /** Shown at once, until the account has it or has refused it. */
  const [newName, setNewName] = useState<string>();
  // An empty new name is kept here, since ?? passes over undefined only. Below, || then puts the
  // bank's name in its place, so clearing 'Boutique' shows the bank at once.
  const name = newName ?? account.name;

  const forgetNewName = () => setNewName(undefined);
  const [save] = useAsync((wanted: string) => updateAccount({ ...account, name: wanted }), {
    onSuccess: forgetNewName,
    onError: forgetNewName,
  });

  function rename(wanted: string) {
    setIsRenaming(false);
    setNewName(wanted);
    save(wanted);
  }

  // Picks the darker tint for the name; a failed or syncing account gets the paler one.
  const isUpToDate = !isAccountFailed(status) && !isAccountSyncing(status);
  return (
    <DetailsContent
      badge={<AccountBadge providerUri={bank?.logoUrl} accountStatus={status} size={scaleUsingWidth(80)} />}
    >
      {isRenaming ? (
        <RenameForm name={account.name} onSubmit={rename} />
      ) : (
        <>
          <AccountName name={name || bank?.name} color={THEME.info[isUpToDate ? 800 : 400]} />
          <BankAndIban iban={account.iban} bankName={bank?.name} />
          <SynchronisationNotice account={account} bankName={bank?.name || name} />
        </>
      )}
    </DetailsContent>
  );
}
