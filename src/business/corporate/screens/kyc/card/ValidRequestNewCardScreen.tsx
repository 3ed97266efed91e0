/*
 * Joins the order page to the `requestNewCard` action. A press starts the action, and its end
 * replaces the modal with a confirmation or a technical error. Meanwhile `order` drives the
 * button's loading state and is what `useNoWayBack` goes by.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { requestNewCard } from '@/business/corporate/corporateActions';
import { selectSelectedOfferType } from '@/business/corporate/corporateSelectors';
import type { CardOrderOutcome } from '@/business/corporate/corporateTypes';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useReplaceModal } from '@/core/navigation/useReplaceModal';
import { useAsync } from '@/core/sagas/useAsync';
import { hasText, translateOr } from '@/core/texts/I18n';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';
import { OrderPage } from './OrderPage';
import { OrderRows } from './OrderRows';

/** The last look before another card is ordered for the account. */
export function ValidRequestNewCardScreen({ onFocus }: StepPageProps) {
  // React Navigation runs the effect again whenever it gets another function, so `onFocus` should
  // stay the same between renders.
  useFocusEffect(onFocus);
  const replaceModal = useReplaceModal();
  const offerType = useSelector(selectSelectedOfferType);
  // `isEarlierOrder` is passed on because a success may concern an order made before this one, and
  // the confirmation has to know which it was.
  const [requestCard, order] = useAsync<[], CardOrderOutcome>(requestNewCard, {
    onSuccess: ({ isEarlierOrder }) => replaceModal('MODAL_CARD_REQUEST_ORDER_CONFIRM', { isEarlierOrder }),
    onError: () => replaceModal('MODAL_TECHNICAL_ERROR'),
  });
  useNoWayBack(order);

  // The type is put into the key unchecked, so a missing one asks for
  // `offers.requestNewCardOffers.undefined`. When `hasText` finds nothing, the name stays
  // undefined and `OrderRows` hides the offer's row.
  const nameKey = `offers.requestNewCardOffers.${offerType}`;
  const offerName = hasText(nameKey) ? translateOr(nameKey, 'offers.myOffer') : undefined;
  return (
    <OrderPage isOrdering={order.isLoading} onConfirm={requestCard}>
      <OrderRows offerName={offerName} />
    </OrderPage>
  );
}
