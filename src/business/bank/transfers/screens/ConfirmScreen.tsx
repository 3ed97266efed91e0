/*
 * Shows the receiver and amount of an accepted transfer and offers two ways on: to the account's
 * transactions or to a new transfer. Closing the message or going to the transactions may also
 * lead to a request for a review, after a delay and only for customers with enough connections.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { setActiveAccount } from '@/business/bank/accounts/accountsActions';
import { selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import { useGetConnectionCount } from '@/business/bank/transfers/hooks/useGetConnectionCount';
import { selectTransfer } from '@/business/bank/transfers/transfersSelectors';
import { useReviewZeltoNavigation } from '@/business/settings/hooks/useReviewZeltoNavigation';
import { formatAmount } from '@/core/format/amountFormat';
import { useTranslation } from '@/core/texts/I18n';
import { Plus } from '@/ui/icons/Plus';
import { EnumModalSize } from '@/ui/modals/EnumModalSize';
import { MessageModal } from '@/ui/modals/MessageModal';
import { MoneyTransfer } from '@/ui/pictures/MoneyTransfer';

/**
 * The bound is included: a count of 3 asks for nothing, a count of 4 does.
 */
const FAITHFUL_FROM = 4;
/**
 * In milliseconds, as `setTimeout` takes it.
 */
const DELAY_BEFORE_REVIEW = 2000;

/** The bank has accepted the transfer. */
export function ConfirmScreen({ navigation }: ScreenProps<'MODAL_TRANSFER_CONFIRM'>) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  // The book of beneficiaries beneath empties the record as soon as it shows.
  const [{ receiver, amount }] = useState(useSelector(selectTransfer));
  // May be undefined, in which case `showTransaction` still navigates but leaves the active
  // account alone.
  const accountId = useSelector(selectInternalAccount)?.id;
  const connectionCount = useGetConnectionCount();
  const { navigateToReviewZeltoIfNotSeen } = useReviewZeltoNavigation();

  function askForReview() {
    // The timer isn't cleared when the screen goes away, so the request can still come once the
    // customer is back in the app.
    if (connectionCount >= FAITHFUL_FROM) setTimeout(navigateToReviewZeltoIfNotSeen, DELAY_BEFORE_REVIEW);
  }

  function showTransaction() {
    // Dispatched before navigating, so that the accounts screen opens after this account has been
    // asked for.
    if (accountId) dispatch(setActiveAccount({ accountId }));
    navigation.navigate('APP', {
      screen: 'TABBAR',
      params: { screen: 'TABBAR_BANK', params: { screen: 'BANK_ACCOUNTS', params: { fromTop: true } } },
    });
    askForReview();
  }

  return (
    <MessageModal
      picture={MoneyTransfer}
      size={EnumModalSize.LARGE}
      title={t('screens.transfer.confirm.title')}
      text={t('screens.transfer.confirm.transfer_summary', {
        receiverName: receiver?.nameAccount ?? '',
        transferAmount: amount ? formatAmount(amount).noSign : '0 €',
      })}
      onClose={askForReview}
      buttons={[
        {
          label: t('screens.transfer.confirm.see_transaction'),
          kind: 'Secondary',
          staysOpen: true,
          onPress: showTransaction,
        },
        {
          label: t('screens.transfer.confirm.new_transfer'),
          kind: 'Primary',
          icon: Plus,
          staysOpen: true,
          // `replace` takes this confirmation off the stack, so going back from the new transfer
          // doesn't lead to the old one's message.
          onPress: () => navigation.replace('MODAL_TRANSFER_CREATE'),
        },
      ]}
    />
  );
}
