/*
 * Serves three routes with one modal: an order that is refused, an order that is made, and a
 * request that is confirmed. The name of the route picks the message, and MessageModal draws it.
 * The picture and the support button are prepared once and shared between the messages.
 */
import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { selectIsExtendedOffer } from '@/business/corporate/corporateSelectors';
import { useTranslation } from '@/core/texts/I18n';
import { type Message, type MessageButton, MessageModal } from '@/ui/modals/MessageModal';
import { BrokenCup } from '@/ui/pictures/BrokenCup';
import { PaymentCard } from '@/ui/pictures/PaymentCard';

type CardOrderMessageModalProps = {
  /** Tells the message. */
  route: {
    /**
     * A name added here also needs its entry in messages below: the Record is keyed by this union
     * and won't compile without it.
     */
    name: 'MODAL_CARD_ORDER_BLOCKED' | 'MODAL_CARD_ORDERED' | 'MODAL_CARD_REQUEST_ORDER_CONFIRM';
    params?: { isEarlierOrder: boolean };
  };
};

/** Where the order of a card stands. */
export function CardOrderMessageModal({ route }: CardOrderMessageModalProps) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const isBlack = useSelector(selectIsExtendedOffer);
  const picture = <PaymentCard isBlack={isBlack} state="inEnvelope" />;
  // Spread into each support button, so that all of them open the same modal and carry staysOpen.
  // The button that leads to the activation navigates without that flag.
  const contact = { staysOpen: true, onPress: () => navigate('MODAL_CONTACT_SUPPORT') };

  // All the messages are built at each render, though one is shown. Only the confirmation looks at
  // the params: without them, or with isEarlierOrder false, it takes the plain message, which has
  // no support button.
  const messages: Record<typeof route.name, Message & { buttons: MessageButton[] }> = {
    MODAL_CARD_ORDER_BLOCKED: {
      picture: BrokenCup,
      title: t('screens.card_order_blocked.title'),
      text: t('screens.card_order_blocked.desc'),
      buttons: [
        { label: t('common.contactSupport'), kind: 'Secondary', ...contact },
        { label: t('common.noted'), kind: 'Primary' },
      ],
    },
    MODAL_CARD_ORDERED: {
      picture,
      title: t('screens.cardOrdered.title'),
      note: t('screens.cardOrdered.messageLight'),
      buttons: [
        { label: t('screens.cardOrdered.activation'), onPress: () => navigate('MODAL_CARD_ACTIVATION') },
        { label: t('screens.cardOrdered.contact'), ...contact },
      ],
    },
    MODAL_CARD_REQUEST_ORDER_CONFIRM: route.params?.isEarlierOrder
      ? {
          picture,
          title: t('screens.cardRequestOrder.earlier.title'),
          text: t('screens.cardRequestOrder.earlier.desc'),
          buttons: [
            { label: t('screens.cardRequestOrder.button') },
            { label: t('common.contactSupport'), ...contact },
          ],
        }
      : {
          picture,
          title: t('screens.cardRequestOrder.title'),
          note: t('screens.cardRequestOrder.messageLight'),
          buttons: [{ label: t('screens.cardRequestOrder.button') }],
        },
  };
  return <MessageModal {...messages[route.name]} />;
}
