/*
 * Supplies the texts that ask for a new connection, and leaves the rest to `ReconnectPanel`: its
 * button starts the same reconnection as the one for a desynchronized account.
 */
import { useTranslation } from '@/core/texts/I18n';
import { PanelText } from './PanelText';
import { ReconnectPanel } from './ReconnectPanel';

/** The bank has moved to another way of connecting. */
export function NewChannelAvailable() {
  const { t } = useTranslation();
  return (
    <ReconnectPanel
      title={t('screens.newChannelAvailableInfo.title')}
      buttonLabel={t('screens.newChannelAvailableInfo.reconnectAccount')}
    >
      <PanelText text={t('screens.newChannelAvailableInfo.singleAccount')} />
    </ReconnectPanel>
  );
}
