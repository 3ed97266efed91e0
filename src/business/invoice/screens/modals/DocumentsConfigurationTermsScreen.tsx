/*
 * Hands the document type of the route to the shared text modal, with the name 'terms', whose
 * schema requires a text. Title and explanation differ by type.
 */
import type { ScreenProps } from '@/app/routes/records';
import { useTranslation } from '@/core/texts/I18n';
import { TermsTextModal } from './TermsTextModal';

export function DocumentsConfigurationTermsScreen({
  route: {
    params: { type },
  },
}: ScreenProps<'MODAL_DOCUMENTS_CONFIGURATION_TERMS'>) {
  const { t } = useTranslation();
  return (
    <TermsTextModal
      type={type}
      name="terms"
      title={t(`screens.documentsConfiguration.terms.${type}.title`)}
      content={t(`screens.documentsConfiguration.terms.${type}.content`)}
    />
  );
}
