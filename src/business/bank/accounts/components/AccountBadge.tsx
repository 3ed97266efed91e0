import type { ComponentProps } from 'react';
import type { EnumAccountStatuses } from '@/business/bank/accounts/accountsConstants';
import { useMapAccountStatusToBadgeStatus } from '@/business/bank/accounts/hooks/useMapAccountStatusToBadgeStatus';
import type { BadgeStatus } from '@/design-system/components/badges/BadgeContainer';
import { LogoBadge } from '@/design-system/components/badges/LogoBadge';

type AccountBadgeProps = Omit<ComponentProps<typeof LogoBadge>, 'status'> & {
  accountStatus?: EnumAccountStatuses | null;
  /** Takes the place of what the account's status says. */
  overrideBadgeStatus?: BadgeStatus;
};

/** The round logo of an account's bank, with a mark that tells how its synchronisation stands. */
export function AccountBadge({ accountStatus, overrideBadgeStatus, ...badgeProps }: AccountBadgeProps) {
  const status = useMapAccountStatusToBadgeStatus(accountStatus);
  return <LogoBadge {...badgeProps} status={overrideBadgeStatus ?? status} />;
}
