/*
 * Puts a camera button with a hint around it beside the IBAN field. A tap opens the scanner and
 * hands it `setIban`, so the IBAN comes back through that callback and not through the params of
 * this screen.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { MessageNewFeature } from '@/ui/block/messageNewFeature/MessageNewFeature';
import { Camera } from '@/ui/icons/Camera';

/** Reads the IBAN with the camera. Whoever sees the button for the first time is told what it does. */
export function ScanIbanButton({ setIban }: { setIban: (iban: string) => void }) {
  const { t } = useTranslation();
  // A function among the params can't be serialised, so the scanner's route can't be restored from
  // a saved navigation state.
  const { navigate } = useNavigation<Navigation>();
  return (
    <MessageNewFeature
      storageKey="HAS_SEEN_NEW_SCAN_IBAN"
      triggerMode="focus"
      placement="bottom"
      content={t('screens.addBeneficiary.scanIbanIncitement')}
      style={{ width: scaleUsingWidth(300), alignSelf: 'flex-end' }}
    >
      <Buttons.Icon
        icon={<Camera />}
        label={t('screens.addBeneficiary.scanIbanIncitement')}
        onPress={() => navigate('MODAL_SCAN_IBAN', { setIban })}
        style={{ padding: 8 }}
      />
    </MessageNewFeature>
  );
}
