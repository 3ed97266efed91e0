/*
 * Has the user accept the terms and then orders the account with its card. confirm is the gate:
 * without the tick it only sets an error, with it the order starts. useAsync then leads to an end:
 * success picks the next screen by the checks of identity and company, failure picks a modal by
 * its kind. The state of the order also goes to OrderPage and useNoWayBack.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useStore } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { createZeltoAccount } from '@/business/corporate/corporateActions';
import { EnumBasicKycStepStatus } from '@/business/corporate/corporateConstants';
import { selectCorporateLifecycle } from '@/business/corporate/corporateSelectors';
import type { CardOrderOutcome } from '@/business/corporate/corporateTypes';
import { useFirebaseLogEvent } from '@/core/analytics/useFirebaseLogEvent';
import { dayjs } from '@/core/format/frenchDates';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useReplaceModal } from '@/core/navigation/useReplaceModal';
import { isRefusal } from '@/core/sagas/giveOrder';
import { useAsync } from '@/core/sagas/useAsync';
import { useDispatchPromise } from '@/core/sagas/useDispatchPromise';
import { useTranslation } from '@/core/texts/I18n';
import { Message } from '@/ui/block/Message';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';
import { AccountTerms } from './AccountTerms';
import { OrderPage } from './OrderPage';
import { OrderRows } from './OrderRows';

const { DONE } = EnumBasicKycStepStatus;

/** The user accepts the terms, and the account is opened with its card. */
export function KYCCardValidOfferScreen({ onFocus }: StepPageProps) {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  const replaceModal = useReplaceModal();
  const dispatchPromise = useDispatchPromise();
  const { logFirebaseEvent } = useFirebaseLogEvent();
  // Gives the state at the moment of the order, without drawing the page again at each change of
  // the store.
  const { getState } = useStore<Parameters<typeof selectCorporateLifecycle>[0]>();
  const [isAccepted, setIsAccepted] = useState(false);
  const [error, setError] = useState<string>();
  useFocusEffect(onFocus);

  const [openAccount, order] = useAsync(
    async () => {
      // As the user knows it: the order itself changes the steps.
      const { identity, company } = selectCorporateLifecycle(getState())?.KYCStepStatus ?? {};
      // A failed order throws here, so nothing is returned and onError takes over.
      const { isEarlierOrder } = await dispatchPromise<CardOrderOutcome>(createZeltoAccount());
      // Both checks must be DONE: with identity DONE and company still open, isChecked is false
      // and the review modal comes. A missing lifecycle leaves both undefined, which counts as
      // unchecked too.
      return { isChecked: identity === DONE && company === DONE, isEarlierOrder };
    },
    {
      onSuccess({ isChecked, isEarlierOrder }) {
        logFirebaseEvent('card_info_completed');
        // The reset leaves a single route, so there is no way back to the order.
        if (isChecked) navigation.reset({ index: 0, routes: [{ name: 'KYC_CARD_SUCCESS_OFFER' }] });
        else replaceModal('MODAL_KYC_UNDER_REVIEW');
        // Comes last, so that this modal opens over the screen chosen above. navigationRef doesn't
        // depend on this page, which the reset may have removed.
        if (isEarlierOrder) {
          navigationRef.navigate('MODAL_CARD_REQUEST_ORDER_CONFIRM', { isEarlierOrder });
        }
      },
      // Without an answer the account may be open.
      onError: (error) =>
        replaceModal(isRefusal(error) ? 'MODAL_KYC_CONTACT_SUPPORT' : 'MODAL_TECHNICAL_ERROR'),
    },
  );
  useNoWayBack(order);

  function confirm() {
    if (isAccepted) openAccount();
    else setError(t('screens.kyc.card.validOffer.cgu.error'));
  }

  // Counted from the clock of the device at each render. A month that is too short ends the count
  // on its last day: 31 January gives 28 or 29 February.
  const trialEnd = dayjs().add(1, 'month').format('D MMMM YYYY');
  return (
    <OrderPage isOrdering={order.isLoading} onConfirm={confirm}>
      <OrderRows />
      <AccountTerms
        isAccepted={isAccepted}
        error={error}
        onChange={(isNowAccepted) => {
          setIsAccepted(isNowAccepted);
          // Any change of the tick clears the error, even taking it away; the next confirm sets it
          // again if need be.
          setError(undefined);
        }}
      />
      <Message
        variant="important"
        title={t('screens.kyc.card.validOffer.trialPeriod')}
        content={`${t('screens.kyc.card.validOffer.expiredOn')} ${trialEnd}.`}
      />
    </OrderPage>
  );
}
