/*
 * Fills the panel that empty lists use too with a translated explanation and one button, which
 * opens the KYC modal. It takes no props and holds no state, so whoever renders it decides when a
 * company sees it.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Society } from '@/ui/pictures/Society';
import { HomePanel } from './HomePanel';

/** Tells a company without SIREN why there is nothing to do here yet. */
export function DocumentInquireKycCompany() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  return (
    <HomePanel picture={Society} title={t('invoice.kyc.title')} text={t('invoice.kyc.desc')}>
      <Buttons.Primary label={t('invoice.kyc.cta')} onPress={() => navigate('MODAL_KYC')} />
    </HomePanel>
  );
}
