/*
 * Draws one message modal for several routes that each explain why a transfer was refused. The
 * route's name picks the picture, the group of texts and whether support is offered from a single
 * table.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { useTranslation } from '@/core/texts/I18n';
import { EnumModalSize } from '@/ui/modals/EnumModalSize';
import { MessageModal } from '@/ui/modals/MessageModal';
import { BrokenCup } from '@/ui/pictures/BrokenCup';
import { MoneyTransfer } from '@/ui/pictures/MoneyTransfer';

/** `texts` names the group of texts. */
const MESSAGES = {
  MODAL_TRANSFER_LIMIT_EXCEEDED: {
    picture: <MoneyTransfer outcome="error" />,
    texts: 'limit_exceeded',
    hasSupport: true,
  },
  MODAL_TRANSFER_BLOCKED: { picture: BrokenCup, texts: 'outbound_payment_blocked', hasSupport: true },
  MODAL_TRANSFER_BLOCKED_BALANCE: {
    picture: BrokenCup,
    texts: 'blocked_insufficient_balance',
    hasSupport: true,
  },
  MODAL_TRANSFER_INVALID_BENEFICIARY: { picture: BrokenCup, texts: 'invalid_beneficiary', hasSupport: true },
  MODAL_TRANSFER_UNAVAILABLE: { picture: BrokenCup, texts: 'unavailable', hasSupport: false },
} as const;

/**
 * The type limits the names to the keys of the table.
 */
type TransferMessageModalProps = {
  /** Tells the message. */
  route: { name: keyof typeof MESSAGES };
};

/** Why no money has left. */
export function TransferMessageModal({ route }: TransferMessageModalProps) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  // A route that shows this component needs an entry in the table: without one, the lookup gives
  // undefined and this destructuring throws.
  const { picture, texts, hasSupport } = MESSAGES[route.name];
  const support = {
    label: t('screens.transfer.error.buttonContactSupport'),
    kind: 'Secondary',
    staysOpen: true,
    onPress: () => navigate('MODAL_CONTACT_SUPPORT'),
  } as const;
  // Support comes first when offered. `MODAL_TRANSFER_UNAVAILABLE` has `hasSupport: false`, so it
  // shows a single button, which has no handler of its own.
  return (
    <MessageModal
      picture={picture}
      size={EnumModalSize.LARGE}
      title={t(`screens.transfer.${texts}.title`)}
      text={t(`screens.transfer.${texts}.desc`)}
      buttons={[...(hasSupport ? [support] : []), { label: t('common.noted'), kind: 'Primary' }]}
    />
  );
}
