import { goBackWithRef } from '@/core/navigation/navigationHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { GenericMessageModal } from '@/ui/modals/GenericMessageModal';
import { BrokenCup } from '@/ui/pictures/BrokenCup';

/** The connector's page has not come. The customer goes back to where it was opened. */
export function TavixWidgetErrorScreen() {
  const { t } = useTranslation();
  return (
    <GenericMessageModal
      header={<BrokenCup />}
      title={t('screens.addAggregatedAccount.widgetError.title')}
      messageStrong={t('screens.addAggregatedAccount.widgetError.messageStrong')}
      buttons={[
        {
          buttonKey: 'retry_button',
          buttonComponent: Buttons.Primary,
          buttonLabel: t('screens.transfer.error.buttonRetry'),
          buttonOnClick: goBackWithRef,
        },
      ]}
    />
  );
}
