/*
 * Shows the IBAN that was read and carries the user's answer back. The route brings the IBAN with
 * two functions: setIban, which the camera screen was itself given by its opener, and resetIban,
 * which makes the scanner ready for another find. Confirming delivers the IBAN and leaves both
 * screens; retrying returns to the camera. Either answer is tracked, and closing by the cross
 * counts as a refusal.
 */
import { View } from 'react-native';
import type { ScreenProps } from '@/app/routes/records';
import { EnumScanIbanTrackedEvents } from '@/business/bank/beneficiaries/beneficiariesConstants';
import { trackAmplitude } from '@/core/analytics/trackAmplitude';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { formatIBAN } from '@/core/format/formatIBAN';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Cross } from '@/ui/icons/Cross';
import { AdaptiveModal } from '@/ui/modals/AdaptiveModal';

/** Has the user compare the IBAN that the camera has read. */
export function ScanIbanFoundScreen({ navigation, route }: ScreenProps<'MODAL_SCAN_IBAN_FOUND'>) {
  const { t } = useTranslation();
  const { iban, setIban, resetIban } = route.params;
  const track = (eventType: keyof typeof EnumScanIbanTrackedEvents) =>
    trackAmplitude({ eventType, eventCategory: 'APPSTATE', eventData: { iban } });

  function confirm() {
    // Pressed twice, it would also close what lies beneath the camera.
    if (!navigation.isFocused()) return;
    track(EnumScanIbanTrackedEvents.SCAN_IBAN_VALIDATED);
    setIban(iban);
    // The camera closes too.
    navigation.pop(2);
  }
  function retry() {
    // After the first press this screen has lost the focus, so a second one doesn't track another
    // refusal.
    if (!navigation.isFocused()) return;
    track(EnumScanIbanTrackedEvents.SCAN_IBAN_REFUSED);
    // Clears the find in useScanIban, so that the camera is drawn and its texts are looked at
    // again. The cross does without this call, since the scanner also resets itself whenever its
    // screen regains the focus.
    resetIban();
    navigation.goBack();
  }

  return (
    <AdaptiveModal
      backIcon={Cross}
      header={t('screens.scanIbanFound.title')}
      additionalBackAction={() => track(EnumScanIbanTrackedEvents.SCAN_IBAN_REFUSED)}
    >
      <View style={{ padding: scaleUsingWidth(16), gap: scaleUsingHeight(16) }}>
        <Typography.Text text={t('screens.scanIbanFound.desc')} family="MUKTA_BOLD" weight="H3" centered />
        <View style={{ padding: scaleUsingWidth(16), borderRadius: 8, backgroundColor: THEME.info[90] }}>
          <Typography.Text text={formatIBAN(iban)} family="INCONSOLATA_BOLD" weight="H4" centered />
        </View>
        <Buttons.Primary
          label={t('screens.scanIbanFound.confirm')}
          withoutSpacing
          noMargin
          onPress={confirm}
        />
        <Buttons.Ternary label={t('screens.scanIbanFound.retry')} withoutSpacing onPress={retry} />
      </View>
    </AdaptiveModal>
  );
}
