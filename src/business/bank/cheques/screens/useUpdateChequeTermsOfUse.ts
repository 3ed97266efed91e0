/*
 * Saves the acceptance of both terms on the account and opens the form when that has succeeded.
 * The hook does not check what was ticked, so its caller must.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { updateAccount } from '@/business/bank/accounts/accountsActions';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useAsync } from '@/core/sagas/useAsync';

const ACCEPTED = { isAccepted: true };

/** Records both terms as accepted on the account, and then opens the form. */
export function useUpdateChequeTermsOfUse(account: BankAccount | undefined) {
  const { navigate } = useNavigation<Navigation>();
  // The account is sent back whole, with `termsOfUse` replaced by these two entries. Without an
  // account no update is requested.
  const [updateTermsOfUse, updating] = useAsync(
    () =>
      account
        ? updateAccount({ ...account, termsOfUse: { zelto: ACCEPTED, lemonway: ACCEPTED } })
        : Promise.resolve(),
    { onSuccess: () => navigate('CHEQUE_TYPEFORM') },
  );
  useNoWayBack(updating);
  return { updateTermsOfUse, isSubmitting: updating.isLoading };
}
