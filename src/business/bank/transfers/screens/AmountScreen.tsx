/*
 * Lets the customer type an amount and checks it at each change against the account's balance and
 * both limits. The typed text and the number read from it live together in local state. The amount
 * reaches the store only when the customer goes on to the label step.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { AmountNavigationButtons } from '@/business/bank/transfers/components/AmountNavigationButtons';
import { AmountRemark } from '@/business/bank/transfers/components/AmountRemark';
import { FieldAmount } from '@/business/bank/transfers/components/FieldAmount';
import { useGetAccountLimits } from '@/business/bank/transfers/hooks/useGetAccountLimits';
import { useKeyboardBarId } from '@/business/bank/transfers/hooks/useKeyboardBarId';
import { findObstacle, readTransferAmount } from '@/business/bank/transfers/readTransferAmount';
import { setAmount } from '@/business/bank/transfers/transferPageSlice';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';

function AmountForm({ account }: { account: BankAccount }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useNavigation<Navigation>();
  // The field and the buttons get the same id, by which React Native pairs an input with its
  // accessory bar.
  const buttonsId = useKeyboardBarId('stickySubmitButton');
  const { limitGlobalDaily, limitGlobal } = useGetAccountLimits(account);
  // Text without a value counts as 0, which keeps the way on closed. The initial state comes from
  // the same reader as typed text, so both have one shape.
  const [{ text, value: amount = 0 }, setTyped] = useState(() => readTransferAmount('')!);

  const balance = account.balance ?? 0;
  const obstacle = findObstacle(amount, { balance, limits: [limitGlobalDaily, limitGlobal] });
  const canGoOn = amount > 0 && !obstacle;

  function goOn() {
    // The keyboard's submit key calls this too, and the disabled button doesn't hold that back.
    if (!canGoOn) return;
    dispatch(setAmount(amount));
    navigate('CREATE_TRANSFER_LABEL');
  }

  return (
    <View style={{ flex: 1 }}>
      <View style={{ padding: scaleUsingWidth(16), gap: scaleUsingHeight(12) }}>
        <FieldAmount
          value={text}
          onChangeText={(typed) => {
            // When the reader returns nothing, the state stays as it was and the field is given
            // its former text again.
            const next = readTransferAmount(typed);
            if (next) setTyped(next);
          }}
          suffix="€"
          overpassingBalance={obstacle === 'balance'}
          autoFocus
          onSubmitEditing={goOn}
          inputAccessoryViewID={buttonsId}
          aria-label={t('screens.transfer.amount.title')}
        />
        <AmountRemark account={account} amount={amount} obstacle={obstacle} />
      </View>
      <AmountNavigationButtons id={buttonsId} disabled={!canGoOn} onNext={goOn} />
    </View>
  );
}

/** Step of the funnel: how much. Balance and ceilings speak up while it is typed. */
export function AmountScreen() {
  const account = useSelector(selectInternalAccount);
  // Without an account nothing is drawn, so the form and its hooks can count on having one.
  return account && <AmountForm account={account} />;
}
