/*
 * Hands the document type of the route to the shared text modal, with the name 'mention', which
 * there picks a setting and a schema that accepts an empty text.
 */
import type { ScreenProps } from '@/app/routes/records';
import { useTranslation } from '@/core/texts/I18n';
import { TermsTextModal } from './TermsTextModal';

export function DocumentsConfigurationMentionScreen({
  route,
}: ScreenProps<'MODAL_DOCUMENTS_CONFIGURATION_MENTION'>) {
  const { t } = useTranslation();
  return (
    <TermsTextModal
      type={route.params.type}
      name="mention"
      title={t('screens.documentsConfiguration.mention.title')}
      content={t('screens.documentsConfiguration.mention.content')}
    />
  );
}
