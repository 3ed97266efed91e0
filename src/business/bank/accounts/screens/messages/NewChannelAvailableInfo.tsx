/*
 * Tells in a message modal that several accounts need reconnecting through a new channel; its
 * single button has a label and no action of its own.
 */
import { useTranslation } from '@/core/texts/I18n';
import { MessageModal } from '@/ui/modals/MessageModal';
import { PlugWarning } from '@/ui/pictures/PlugWarning';

export function NewChannelAvailableInfo() {
  const { t } = useTranslation();
  return (
    <MessageModal
      picture={PlugWarning}
      title={t('screens.newChannelAvailableInfo.title')}
      text={t('screens.newChannelAvailableInfo.multiAccounts')}
      buttons={[{ label: t('common.noted') }]}
    />
  );
}
