/*
 * Lays out the row of buttons for one account and chooses them by the account's source. An
 * internal account gets the transfer and card buttons, another one gets a button to its details.
 * Both end with the button that opens the sheet from `useAccountActions`, where an internal
 * account finds its details instead.
 */
import { useNavigation } from '@react-navigation/native';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { Navigation } from '@/app/routes/records';
import { EnumAccountSource } from '@/business/bank/accounts/accountsConstants';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { useAccountActions } from '@/business/bank/accounts/hooks/useAccountActions';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Information } from '@/ui/icons/Information';
import { Others } from '@/ui/icons/Others';
import { IconWithLabelButton } from './IconWithLabelButton';
import { OwnAccountActions } from './OwnAccountActions';

/**
 * `customStyle` comes last in the style list, so it can override the row's gap or alignment, and
 * also the `zIndex` that the hint relies on.
 */
type TransactionsListActionsProps = { account: BankAccount; customStyle?: StyleProp<ViewStyle> };

/** The buttons of an account. */
export function TransactionsListActions({ account, customStyle }: TransactionsListActionsProps) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  // Called for both kinds of account, as a hook can't be conditional; the hook itself picks the
  // rows by source.
  const { showActions } = useAccountActions(account);
  return (
    <View
      style={[
        // A hint of one of the buttons lies over what stands below.
        { flexDirection: 'row', justifyContent: 'center', gap: scaleUsingWidth(20), zIndex: 1 },
        customStyle,
      ]}
    >
      {account.source === EnumAccountSource.internal ? (
        <OwnAccountActions account={account} />
      ) : (
        <IconWithLabelButton
          icon={Information}
          label={t('common.information')}
          onPress={() => navigate('MODAL_ACCOUNT_DETAILS', { accountId: account.id })}
        />
      )}
      <IconWithLabelButton icon={Others} label={t('common.others')} onPress={showActions} />
    </View>
  );
}
