/*
 * Shows one account at another bank as a checkbox row with its name and IBAN. The ticked ids
 * belong to the funnel, and a press hands back a new list with this account added or removed. An
 * account that is out of sync or failed can't be pressed, and a button to repair it appears
 * underneath.
 */
import { View } from 'react-native';
import { isAccountFailed, isAccountSynchronized } from '@/business/bank/accounts/accountStatuses';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { useTdaeAccountName } from '@/business/tdae/hooks/useTdaeAccountName';
import { TdaeAggregatedAccountResyncButton } from '@/business/tdae/screens/funnel/accounts/TdaeAggregatedAccountResyncButton';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { formatIBAN } from '@/core/format/formatIBAN';
import { useIsHeld } from '@/core/navigation/pageHold';
import { TouchableScale } from '@/design-system/components/buttons/TouchableScale';
import { Typography } from '@/design-system/components/typography/Typography';
import { Checkbox } from '@/ui/forms/Checkbox';

type TdaeAggregatedAccountItemProps = {
  sortKey: string;
  account: BankAccount;
  selectedAggregatedAccountsIds: string[];
  setSelectAggregatedAccountsIds: (ids: string[]) => void;
};

/** An account at another bank, to be ticked if it works. */
export function TdaeAggregatedAccountItem({
  sortKey,
  account,
  selectedAggregatedAccountsIds,
  setSelectAggregatedAccountsIds,
}: TdaeAggregatedAccountItemProps) {
  const { id, status, iban } = account;
  const name = useTdaeAccountName(id);
  // A held page blocks the press but doesn't change the colour or aria-disabled, which depend on
  // the account's status alone.
  const isHeld = useIsHeld();
  const isDesynchronized = !isAccountSynchronized(status);
  const isFailed = isAccountFailed(status);
  // Either condition is enough to block the row and to bring up the repair button, which receives
  // both flags to tell the cases apart.
  const isDisabled = isDesynchronized || isFailed;
  const isSelected = selectedAggregatedAccountsIds.includes(id);
  const color = isDisabled ? THEME.info[300] : THEME.info[800];

  // The list is replaced, never changed in place, so React sees a new value. With ['a', 'b']
  // ticked, pressing 'a' gives ['b'], and pressing it again gives ['b', 'a']. The account goes to
  // the end, and its pages in the funnel move behind those of 'b', because the funnel follows this
  // order.
  return (
    <>
      <TouchableScale
        role="checkbox"
        aria-label={name}
        aria-checked={isSelected}
        aria-disabled={isDisabled}
        disabled={isDisabled || isHeld}
        onPress={() =>
          setSelectAggregatedAccountsIds(
            isSelected
              ? selectedAggregatedAccountsIds.filter((selected) => selected !== id)
              : [...selectedAggregatedAccountsIds, id],
          )
        }
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          gap: scaleUsingWidth(12),
          paddingVertical: scaleUsingWidth(12),
        }}
      >
        <Checkbox checked={isSelected} disabled={isDesynchronized} />
        <View style={{ flex: 1 }}>
          <Typography.Text text={name} family="MUKTA_BOLD" weight="H4" color={color} numberOfLines={1} />
          <Typography.Text text={formatIBAN(iban)} family="MUKTA_REGULAR" weight="H6" color={color} />
        </View>
      </TouchableScale>
      {isDisabled && (
        <TdaeAggregatedAccountResyncButton
          sortKey={sortKey}
          account={account}
          isDesynchronized={isDesynchronized}
          isFailed={isFailed}
        />
      )}
    </>
  );
}
