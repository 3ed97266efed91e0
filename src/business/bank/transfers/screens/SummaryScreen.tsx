/*
 * Lists amount, receiver and label from the store, each row leading back to the step that changes
 * it. Confirming takes one of two paths: with `canUseSca` the validation step opens, otherwise the
 * request is sent from here and its reply decides which outcome is shown. While it is being sent,
 * the rows are disabled and `useNoWayBack` is given the same loading state.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import type { AwaitingApproval } from '@/business/bank/beneficiaries/beneficiariesTypes';
import {
  showTransferError,
  showTransferFailure,
  showTransferSent,
} from '@/business/bank/transfers/transferOutcomes';
import { postTransferRequest } from '@/business/bank/transfers/transfersActions';
import { selectTransfer } from '@/business/bank/transfers/transfersSelectors';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useFeatureFlipping } from '@/core/features/useFeatureFlipping';
import { formatAmount } from '@/core/format/amountFormat';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useAsync } from '@/core/sagas/useAsync';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { ListCard } from '@/ui/list/ListCard';
import { MoneyTransfer } from '@/ui/pictures/MoneyTransfer';

/** Step of the funnel: all that will be sent, to be changed or confirmed. */
export function SummaryScreen() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useNavigation<Navigation>();
  // Decides what the button does: if true, `send` isn't called on this screen at all.
  const { canUseSca } = useFeatureFlipping();
  const account = useSelector(selectInternalAccount);
  const transfer = useSelector(selectTransfer);
  const { receiver, amount, label } = transfer;

  // Kept as a boolean so that the effect below depends on whether there is an account, not on the
  // object. A refreshed account with new figures doesn't run it again.
  const isAccountMissing = !account;
  // A sign-out takes the account, too, and the screen is drawn once more.
  const isSignedIn = useSelector(selectAuthenticatedUser) !== null;
  useEffect(() => {
    // Only a signed-in customer without an account gets the alert; a sign-out stays silent.
    if (!isAccountMissing || !isSignedIn) return;
    dispatch(setAlertMessage({ title: 'No zelto account for transfer', type: EnumTypeAlert.Error }));
  }, [isAccountMissing, isSignedIn, dispatch]);

  // The empty id merely satisfies the type, as the button is disabled while the account is
  // missing. The transfer is the one from the latest render, so a change made in an earlier step
  // is included.
  const [send, sending] = useAsync(
    () => postTransferRequest({ senderAccountId: account?.id ?? '', transfer }),
    {
      // An approval was asked for that this edition can't give: nothing has been sent.
      onSuccess(reply: Partial<AwaitingApproval> | null) {
        // Only a reply with `scaAction` counts as unsent. A null reply, or one without that field,
        // is shown as sent.
        if (reply?.scaAction) showTransferError({ isUnsent: true });
        else showTransferSent();
      },
      onError: showTransferFailure,
    },
  );
  // Takes the whole loading state, the same one that locks the rows and the button.
  useNoWayBack(sending);

  // An amount of 0 is worded like a missing one, and an empty label like none. The same goes for
  // the button: without an amount above or below 0 it stays disabled.
  const rows = [
    {
      id: 'amount',
      label: amount ? formatAmount(amount).noSign : t('screens.transfer.summary.no_amount'),
      desc: t('screens.transferRecap.amount'),
      onPress: () => navigate('CREATE_TRANSFER_AMOUNT'),
    },
    {
      id: 'receiver',
      label: receiver ? receiver.nameAccount : t('screens.transfer.summary.no_receiver'),
      desc: t('screens.transferRecap.beneficiary'),
      onPress: () => navigate('CREATE_TRANSFER_BENEFICIARY'),
    },
    {
      id: 'label',
      label: label || t('screens.transfer.summary.no_label'),
      desc: t('screens.transferRecap.visible_to_beneficiary'),
      // The label is optional, so unlike the amount and the receiver it has no part in disabling
      // the button.
      onPress: () => navigate('CREATE_TRANSFER_LABEL'),
    },
  ];

  return (
    <View style={{ flex: 1 }}>
      <ScrollView contentContainerStyle={{ alignItems: 'center', paddingTop: scaleUsingHeight(24) }}>
        <MoneyTransfer />
        <ListCard
          // These lead back into the funnel as `navigate` does, which nothing else would stop.
          rows={rows.map((row) => ({ ...row, disabled: sending.isLoading }))}
          style={{ marginVertical: scaleUsingHeight(24) }}
        />
      </ScrollView>
      <View style={{ padding: scaleUsingWidth(16) }}>
        <Buttons.Primary
          label={t('screens.transfer.summary.validate')}
          withoutSpacing
          noMargin
          // The list of beneficiaries empties the transfer, and the arrow may lead back here.
          disabled={isAccountMissing || !receiver?.id || !amount}
          loading={sending.isLoading}
          onPress={() => (canUseSca ? navigate('TRANSFER_VALIDATE_TRANSFER') : send())}
        />
      </View>
    </View>
  );
}
