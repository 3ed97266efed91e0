import type { ScreenProps } from '@/app/routes/records';
import { useRefreshOwnAccount } from '@/business/bank/transfers/hooks/useRefreshOwnAccount';
import { useTranslation } from '@/core/texts/I18n';
import { EnumModalSize } from '@/ui/modals/EnumModalSize';
import { MessageModal } from '@/ui/modals/MessageModal';
import { MoneyTransfer } from '@/ui/pictures/MoneyTransfer';

/** No answer has come, or none that can be read: the money may have left. */
export function TransferErrorScreen({ navigation }: ScreenProps<'MODAL_TRANSFER_ERROR'>) {
  const { t } = useTranslation();
  // The transactions beneath tell whether it has.
  useRefreshOwnAccount();
  return (
    <MessageModal
      isOutcome
      picture={<MoneyTransfer outcome="error" />}
      size={EnumModalSize.LARGE}
      title={t('screens.transfer.error.title')}
      text={t('screens.transfer.error.messageStrong')}
      note={t('screens.transfer.error.messageLight')}
      buttons={[
        {
          label: t('screens.transfer.error.buttonContactSupport'),
          kind: 'Secondary',
          staysOpen: true,
          onPress: () => navigation.navigate('MODAL_CONTACT_SUPPORT'),
        },
        {
          label: t('screens.transfer.error.buttonRetry'),
          kind: 'Primary',
          staysOpen: true,
          onPress: () => navigation.replace('MODAL_TRANSFER_CREATE'),
        },
      ]}
    />
  );
}
