import { goBackWithRef } from '@/core/navigation/navigationHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { GenericMessageModal } from '@/ui/modals/GenericMessageModal';
import { PlugWarning } from '@/ui/pictures/PlugWarning';

export function NewChannelAvailableInfo() {
  const { t } = useTranslation();
  return (
    <GenericMessageModal
      header={<PlugWarning />}
      title={t('screens.newChannelAvailableInfo.title')}
      messageStrong={t('screens.newChannelAvailableInfo.multiAccounts')}
      buttons={[
        {
          buttonKey: 'noted_button',
          buttonComponent: Buttons.Primary,
          buttonLabel: t('common.noted'),
          buttonOnClick: goBackWithRef,
        },
      ]}
    />
  );
}
