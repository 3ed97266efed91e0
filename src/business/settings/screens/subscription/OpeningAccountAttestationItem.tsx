/*
 * Shows one row that dispatches exportOpeningCertificate through useDownloadFileSaga, and takes
 * its loading state from the same hook.
 */
import { exportOpeningCertificate } from '@/business/settings/settingsActions';
import { useDownloadFileSaga } from '@/core/sagas/useDownloadFileSaga';
import { useTranslation } from '@/core/texts/I18n';
import { DocumentText } from '@/ui/icons/DocumentText';
import { DownloadArrow } from '@/ui/icons/DownloadArrow';
import { ListCard } from '@/ui/list/ListCard';

/** Saves the certificate that the account is open. */
export function OpeningAccountAttestationItem() {
  const { t } = useTranslation();
  const { isLoading, triggerDownload } = useDownloadFileSaga({ actionToDispatch: exportOpeningCertificate });
  // Row and icon button share this handler, so a press on either starts the same download. The
  // action needs no data, hence undefined, and void keeps the result of triggerDownload from being
  // returned to the press handler.
  const download = () => void triggerDownload(undefined);
  return (
    <ListCard
      rows={[
        {
          id: 'openingAccountAttestation',
          icon: DocumentText,
          label: t('screens.subscription.contractAndAttestation.accountOpeningAttestation'),
          arrow: false,
          isLoading,
          onPress: download,
          iconButton: DownloadArrow,
          onPressIconButton: download,
        },
      ]}
    />
  );
}
