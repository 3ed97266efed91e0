/*
 * Shows the failure of a transfer in one of two wordings, chosen by the route's `isUnsent`, and
 * offers support or a new attempt.
 */
import type { ScreenProps } from '@/app/routes/records';
import { useTranslation } from '@/core/texts/I18n';
import { EnumModalSize } from '@/ui/modals/EnumModalSize';
import { MessageModal } from '@/ui/modals/MessageModal';
import { MoneyTransfer } from '@/ui/pictures/MoneyTransfer';

/** Tells whether the money is still there. Without an answer that can be read, it may have left. */
export function TransferErrorScreen({ navigation, route }: ScreenProps<'MODAL_TRANSFER_ERROR'>) {
  const { t } = useTranslation();
  // The parameters may be absent. Anything but a true value gives the cautious wording with its
  // additional note, so a caller must pass `isUnsent` only when it knows that nothing was sent.
  const isUnsent = route.params?.isUnsent;
  return (
    <MessageModal
      picture={<MoneyTransfer outcome="error" />}
      size={EnumModalSize.LARGE}
      title={t(isUnsent ? 'screens.transfer.unsent.title' : 'screens.transfer.error.title')}
      text={t(isUnsent ? 'screens.transfer.unsent.desc' : 'screens.transfer.error.messageStrong')}
      note={isUnsent ? undefined : t('screens.transfer.error.messageLight')}
      buttons={[
        {
          label: t('screens.transfer.error.buttonContactSupport'),
          kind: 'Secondary',
          staysOpen: true,
          // Opened with `navigate`, so this message stays beneath.
          onPress: () => navigation.navigate('MODAL_CONTACT_SUPPORT'),
        },
        {
          label: t('screens.transfer.error.buttonRetry'),
          kind: 'Primary',
          staysOpen: true,
          // `replace` removes the error, so that going back from the new attempt doesn't show it
          // again.
          onPress: () => navigation.replace('MODAL_TRANSFER_CREATE'),
        },
      ]}
    />
  );
}
