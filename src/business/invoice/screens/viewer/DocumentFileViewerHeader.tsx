/*
 * Draws a header from the document in the editor: its name as the title, and an icon that
 * dispatches the sharing of its PDF by id.
 */
import { useDispatch } from 'react-redux';
import { shareDocumentPdf } from '@/business/invoice/documentActions';
import { useDocumentName } from '@/business/invoice/hooks/useDocumentName';
import { useEditorField } from '@/business/invoice/hooks/useEditorField';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { NavBarLevel2 } from '@/ui/headers/NavBarLevel2';
import { Share } from '@/ui/icons/Share';

/** Names the document, and shares it once it has a file at the back end. */
export function DocumentFileViewerHeader() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const title = useDocumentName();
  const documentId = useEditorField('id') ?? '';
  // Depends on the stored file and not on the one being viewed: the preview of a document without
  // a stored file gets no icon.
  const hasFile = Boolean(useEditorField('documentPDF'));
  const share = {
    icon: <Share size={32} color={THEME.black} />,
    label: t('screens.documentSummary.share'),
    onPress: () => dispatch(shareDocumentPdf({ documentId })),
  };
  return <NavBarLevel2 title={title} icons={hasFile ? [share] : []} />;
}
