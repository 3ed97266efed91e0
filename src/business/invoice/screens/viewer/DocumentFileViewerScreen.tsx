/*
 * Shows a PDF from the address in the route or, for a stored file, from the editor once a load has
 * ended. The loader lies over the page until PdfView reports that the file is shown, and an error
 * with a retry takes the place of both.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/app/routes/records';
import { viewDocumentPdf } from '@/business/invoice/documentActions';
import { useEditorField } from '@/business/invoice/hooks/useEditorField';
import { useLoad } from '@/core/sagas/useLoad';
import { PageLoader } from '@/design-system/components/loaders/PageLoader';
import { PdfView } from '@/platform/pdf';
import { GenericError } from '@/ui/block/GenericError';
import { WhitePage } from '@/ui/pages/WhitePage';

/** The file of the document in the editor: a preview, or the one that the back end keeps. */
export function DocumentFileViewerScreen({ route }: ScreenProps<'INVOICE_DOCUMENT_FILE_VIEWER'>) {
  const documentId = useEditorField('id') ?? '';
  const stored = useEditorField('documentPDF');
  const { uri: asked } = route.params.source;
  const isPreview = asked.startsWith('data:');
  // An address expires: the document brings a new one.
  const { isLoading, reload } = useLoad(() => viewDocumentPdf({ documentId }), { isNeeded: !isPreview });
  // The editor's address goes before the one in the route, which serves only when the editor has
  // none.
  const uri = isPreview ? asked : (stored ?? asked);
  const [outcome, setOutcome] = useState<'shown' | 'failed'>();

  // The outcome has to be cleared: PdfView isn't drawn after a failure, so nothing else would take
  // the error away.
  function retry() {
    setOutcome(undefined);
    reload();
  }

  // No address at all counts as a failure too, but only after the load.
  const hasFailed = !isLoading && (!uri || outcome === 'failed');
  return (
    <WhitePage
      headerSize="large"
      outsideTabNavigation
      style={{ alignItems: 'stretch', justifyContent: 'center' }}
    >
      {hasFailed && <GenericError onRefreshPress={retry} />}
      {!hasFailed && !isLoading && (
        <PdfView uri={uri} onLoad={() => setOutcome('shown')} onError={() => setOutcome('failed')} />
      )}
      {!hasFailed && outcome !== 'shown' && (
        <View style={[StyleSheet.absoluteFill, { alignItems: 'center', justifyContent: 'center' }]}>
          <PageLoader />
        </View>
      )}
    </WhitePage>
  );
}
