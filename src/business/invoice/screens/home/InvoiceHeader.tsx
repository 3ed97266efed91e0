/*
 * Draws the bar above the invoicing home, with a translated title and one icon that leads to the
 * parameters. The navigator renders it as a screen's header, so the navigation hook has its
 * context.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { NavBarSmall } from '@/ui/headers/NavBarSmall';
import { Options } from '@/ui/icons/Options';

export function InvoiceHeader() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const settings = {
    icon: <Options size={32} color={THEME.info[800]} />,
    label: t('screens.documentsParameters.title'),
    onPress: () => navigate('INVOICE_PARAMETERS'),
  };
  return <NavBarSmall flat title={t('headers.invoice')} icons={[settings]} />;
}
