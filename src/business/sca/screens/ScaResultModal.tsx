/*
 * Serves the eight result routes with one message modal. The name of the route picks a picture and
 * a group of texts, and the optional parameters fill in a name and an amount where the wording has
 * room for them. The body is either a plain note or a line with bold pieces, which `describe`
 * decides by the group of texts.
 */
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { EnumModalSize } from '@/ui/modals/EnumModalSize';
import { MessageModal } from '@/ui/modals/MessageModal';
import { MoneyTransfer } from '@/ui/pictures/MoneyTransfer';
import { Payee } from '@/ui/pictures/Payee';
import { PhoneSecure } from '@/ui/pictures/PhoneSecure';

/** `texts` names the group of texts. */
const RESULTS = {
  MODAL_CONNECTION_SUCCESS: { picture: <PhoneSecure outcome="success" />, texts: 'connectionSuccess' },
  MODAL_CONNECTION_REJECTED: { picture: <PhoneSecure outcome="error" />, texts: 'connectionRejected' },
  MODAL_ADD_BENEFICIARY_SUCCESS: { picture: <Payee outcome="success" />, texts: 'addBeneficiarySuccess' },
  MODAL_ADD_BENEFICIARY_REJECTED: { picture: <Payee outcome="error" />, texts: 'addBeneficiaryRejected' },
  MODAL_TRANSFER_SUCCESS: { picture: <MoneyTransfer outcome="success" />, texts: 'transferSuccess' },
  MODAL_TRANSFER_REJECTED: { picture: <MoneyTransfer outcome="error" />, texts: 'transferRejected' },
  MODAL_ONLINE_PAYMENT_SUCCESS: {
    picture: <MoneyTransfer outcome="success" />,
    texts: 'onlinePaymentSuccess',
  },
  MODAL_ONLINE_PAYMENT_REJECTED: {
    picture: <MoneyTransfer outcome="error" />,
    texts: 'onlinePaymentRejected',
  },
} as const;

type ScaResultModalProps = {
  /** Tells the result. */
  route: { name: keyof typeof RESULTS; params?: { beneficiaryName?: string; amount?: string } };
};

/** The answer that an operation got, on the phone that asked for it or on the one that answered. */
export function ScaResultModal({ route }: ScaResultModalProps) {
  const { t } = useTranslation();
  const { picture, texts } = RESULTS[route.name];
  // A route may be opened without parameters, or with some of them undefined, as the sign-in
  // results are. The empty strings keep "undefined" out of the sentences.
  const { beneficiaryName = '', amount = '' } = route.params ?? {};

  // Returns the one prop that carries the body, `text` for a drawn line or `note` for a plain
  // string, ready to be spread into the modal.
  function describe() {
    switch (texts) {
      case 'transferRejected': {
        const [before, between, after] = (['part1', 'part2', 'part3'] as const).map((part) =>
          t(`sca.transferRejected.desc.${part}`),
        );
        // The order matters, as `Mixed` makes the odd indexes bold: the amount stands at 1 and the
        // name at 3, between the three translated parts at 0, 2 and 4.
        return { text: <Mixed pieces={[before, `${amount}€`, between, beneficiaryName, after]} /> };
      }
      case 'addBeneficiarySuccess':
      case 'addBeneficiaryRejected':
        // The empty first piece moves the name to index 1, where it is bold. Without it the name
        // would be plain and the description bold.
        return { text: <Mixed pieces={['', beneficiaryName, t(`sca.${texts}.desc`)]} /> };
      default:
        return { note: t(`sca.${texts}.desc`) };
    }
  }

  return (
    <MessageModal
      {...describe()}
      size={EnumModalSize.SMALL}
      picture={picture}
      title={t(`sca.${texts}.title`)}
      buttons={[{ label: t(`sca.${texts}.button`) }]}
    />
  );
}

/** One line whose every second piece is bold. */
const Mixed = ({ pieces }: { pieces: string[] }) => (
  <Typography.MixedText
    weight="H4"
    textFamily="MUKTA_REGULAR"
    style={{ textAlign: 'center' }}
    textArray={pieces.map((text, index) => ({
      key: String(index),
      text,
      textFamily: index % 2 ? 'MUKTA_BOLD' : undefined,
    }))}
  />
);
