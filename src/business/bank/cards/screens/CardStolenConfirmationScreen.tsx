/*
 * Asks for confirmation, then requests the cancelled status for the card named in the route. While
 * the request runs, the confirm button shows that it is loading, the cancel button is disabled and
 * useNoWayBack is given the running call. Afterwards the user is taken to the card screen in
 * either case, and the store decides whether a success alert follows.
 */
import { useSelector, useStore } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { updateCardStatus } from '@/business/bank/cards/cardsActions';
import { enumCardStatusCode } from '@/business/bank/cards/cardsConstants';
import { selectCardById } from '@/business/bank/cards/cardsSelectors';
import { selectIsExtendedOffer } from '@/business/corporate/corporateSelectors';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useAsync } from '@/core/sagas/useAsync';
import { useTranslation } from '@/core/texts/I18n';
import { LockPad } from '@/ui/icons/LockPad';
import { MessageModal } from '@/ui/modals/MessageModal';
import { PaymentCard } from '@/ui/pictures/PaymentCard';

/**
 * Taken from the selector itself, so that getState() fits selectCardById without a second
 * definition of the state.
 */
type State = Parameters<typeof selectCardById>[0];

/** The last question before a card is blocked for good. */
export function CardStolenConfirmationScreen({ navigation, route }: ScreenProps<'MODAL_CARD_STOLEN'>) {
  const { t } = useTranslation();
  // The store is read directly because onSuccess needs the status at the moment it runs. A value
  // from useSelector would be the one of the render that created the callback.
  const { dispatch, getState } = useStore<State>();
  const isBlack = useSelector(selectIsExtendedOffer);
  const cardId = route.params?.cardId ?? '';

  const [block, blocking] = useAsync(
    () => updateCardStatus({ id: cardId, status: enumCardStatusCode.CANCELLED }),
    {
      onSuccess() {
        navigation.navigate('CARD_MAIN');
        // After a refusal the saga has told the user, and the card has its former status again.
        if (selectCardById(getState(), { id: cardId })?.statusCode !== enumCardStatusCode.CANCELLED) return;
        const title = t('success.card_stolen_succeed');
        dispatch(setAlertMessage({ title, type: EnumTypeAlert.Success }));
      },
    },
  );
  // Whoever puts the phone away meanwhile would never learn that the card goes on paying.
  useNoWayBack(blocking);

  return (
    <MessageModal
      picture={<PaymentCard isBlack={isBlack} state="blocked" />}
      title={t('screens.cardStolenConfirmation.are_you_sure')}
      note={t('screens.cardStolenConfirmation.description')}
      buttons={[
        {
          label: t('screens.cardStolenConfirmation.block_card'),
          icon: LockPad,
          color: 'warning',
          loading: blocking.isLoading,
          staysOpen: true,
          // Without a card id in the route the press does nothing, and no request is made.
          onPress: () => cardId && block(),
        },
        {
          label: t('screens.cardStolenConfirmation.cancel_block_card'),
          kind: 'Secondary',
          disabled: blocking.isLoading,
        },
      ]}
    />
  );
}
