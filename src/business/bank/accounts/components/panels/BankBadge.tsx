import { AccountBadge } from '@/business/bank/accounts/components/AccountBadge';
import { useActiveBank } from '@/business/bank/accounts/hooks/useActiveBank';
import { scale, scaleUsingWidth } from '@/core/brand/scaling';

const SIZE = scaleUsingWidth(scale.width <= 1 ? 56 : 88);

/** The badge of the active account, if its bank has a logo. */
export function BankBadge() {
  const { account, bank } = useActiveBank();
  if (!bank?.logoUrl) return null;
  return <AccountBadge providerUri={bank.logoUrl} accountStatus={account?.status} size={SIZE} />;
}
