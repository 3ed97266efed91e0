/*
 * Orders a save of the document and opens the validation screen through the callback of that
 * order. The button can be pressed only when the store says that validation can start.
 */
import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { deleteDocument, persistDocument } from '@/business/invoice/documentActions';
import { selectCanStartValidation, selectEditorOrder } from '@/business/invoice/documentSelectors';
import { useDocumentType } from '@/business/invoice/hooks/useDocumentType';
import { useAsync } from '@/core/sagas/useAsync';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { useEditorOrder } from './useEditorOrder';

/** Saves the document and leads on to its number. */
export function EditorSaveButton() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const type = useDocumentType();
  const canValidate = useSelector(selectCanStartValidation);
  // useAsync knows only of the save started by this button. A deletion begins in the header, so it
  // is read from the store, and the button shows it as loading too.
  const isDeleting = useSelector(selectEditorOrder)?.type === deleteDocument.type;
  const order = useEditorOrder();
  // The navigation is handed over as a callback and not chained after the save, so the order
  // decides whether it still happens.
  const [save, { isLoading }] = useAsync(() =>
    order(persistDocument(), () => navigate('INVOICE_DOCUMENT_VALIDATION')),
  );
  return (
    <Buttons.Primary
      label={t(`screens.addEditDocument.${type}.button`)}
      withoutSpacing
      disabled={!canValidate}
      loading={isLoading || isDeleting}
      onPress={save}
    />
  );
}
