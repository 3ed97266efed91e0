import { useTranslation } from '@/core/texts/I18n';
import { MessageModal } from '@/ui/modals/MessageModal';
import { BrokenCup } from '@/ui/pictures/BrokenCup';

/** The connector's page has not come. The customer goes back to where it was opened. */
export function TavixWidgetErrorScreen() {
  const { t } = useTranslation();
  return (
    <MessageModal
      picture={BrokenCup}
      title={t('screens.addAggregatedAccount.widgetError.title')}
      text={t('screens.addAggregatedAccount.widgetError.messageStrong')}
      buttons={[{ label: t('screens.transfer.error.buttonRetry') }]}
    />
  );
}
