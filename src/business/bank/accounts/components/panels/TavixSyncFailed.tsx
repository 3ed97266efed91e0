/*
 * Tells that a synchronization has failed, under the bank's badge and without a button; the advice
 * to retry later is set as a minor line.
 */
import { useTranslation } from '@/core/texts/I18n';
import { BankBadge } from './BankBadge';
import { PanelText } from './PanelText';
import { StatusPanel } from './StatusPanel';

export function TavixSyncFailed() {
  const { t } = useTranslation();
  return (
    <StatusPanel top={<BankBadge />} title={t('screens.tavixSyncFailed.title')}>
      <PanelText text={t('screens.tavixSyncFailed.desc')} />
      <PanelText text={t('screens.tavixSyncFailed.retryLater')} isMinor />
    </StatusPanel>
  );
}
