/*
 * Joins the translated type and the number of the edited document; while it has no number, the
 * text ends after the dash.
 */
import { useDocumentType } from '@/business/invoice/hooks/useDocumentType';
import { useEditorField } from '@/business/invoice/hooks/useEditorField';
import { useTranslation } from '@/core/texts/I18n';
/** "Facture - FA-0012", for the document in the editor. */
export function useDocumentName(): string {
  const { t } = useTranslation();
  const type = useDocumentType();
  const documentNumber = useEditorField('documentNumber');
  return `${t(`document.shareDocument.${type}`)} - ${documentNumber ?? ''}`;
}
