/*
 * Serves four modal routes with one small message: the name of the route picks a group of texts,
 * which supplies the title and the note.
 */
import { useTranslation } from '@/core/texts/I18n';
import { EnumModalSize } from '@/ui/modals/EnumModalSize';
import { MessageModal } from '@/ui/modals/MessageModal';
import { Clock } from '@/ui/pictures/Clock';

/** The group of texts of each. */
const TEXTS = {
  MODAL_CONNECTION_EXPIRED: 'connectionExpired',
  MODAL_ADD_BENEFICIARY_EXPIRED: 'addBeneficiaryExpired',
  MODAL_TRANSFER_EXPIRED: 'transferExpired',
  MODAL_ONLINE_PAYMENT_EXPIRED: 'onlinePaymentExpired',
} as const;

/** Nobody answered in time. */
export function ScaExpiredModal({ route }: { route: { name: keyof typeof TEXTS } }) {
  const { t } = useTranslation();
  // MODAL_TRANSFER_EXPIRED gives `transferExpired`, and so the keys `sca.transferExpired.title`
  // and `sca.transferExpired.desc`.
  const texts = TEXTS[route.name];
  return (
    <MessageModal
      size={EnumModalSize.SMALL}
      picture={Clock}
      title={t(`sca.${texts}.title`)}
      note={t(`sca.${texts}.desc`)}
    />
  );
}
