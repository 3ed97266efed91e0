/*
 * Tells the customer that the request for other ceilings was submitted; its single button has no
 * handler and leaves the rest to `MessageModal`.
 */
import { useTranslation } from '@/core/texts/I18n';
import { EnumModalSize } from '@/ui/modals/EnumModalSize';
import { MessageModal } from '@/ui/modals/MessageModal';
import { Validated } from '@/ui/pictures/Validated';

export function TransferCeilingsUpdateSubmitted() {
  const { t } = useTranslation();
  // The key ending in `desc` is the title here, `subtitle` the text.
  return (
    <MessageModal
      picture={Validated}
      size={EnumModalSize.SMALL}
      title={t('screens.transferCeilingsSubmitted.desc')}
      text={t('screens.transferCeilingsSubmitted.subtitle')}
      buttons={[{ label: t('screens.transferCeilingsSubmitted.button') }]}
    />
  );
}
