import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { viewDocumentPdf } from '@/business/invoice/documentActions';
import { useEditorField } from '@/business/invoice/hooks/useEditorField';
import { PageLoader } from '@/design-system/components/loaders/PageLoader';
import { PdfView } from '@/platform/pdf';
import { GenericError } from '@/ui/block/GenericError';
import { WhitePage } from '@/ui/pages/WhitePage';

type Outcome = { uri: string; hasFailed: boolean };

/** The file of the document in the editor: a preview, or the one that the back end keeps. */
export function DocumentFileViewerScreen({ route }: ScreenProps<'INVOICE_DOCUMENT_FILE_VIEWER'>) {
  const dispatch = useDispatch();
  const documentId = useEditorField('id') ?? '';
  const stored = useEditorField('documentPDF');
  const { uri: asked } = route.params.source;
  // An address expires: the document brings a new one.
  const uri = asked.startsWith('data:') ? asked : (stored ?? asked);
  const [outcome, setOutcome] = useState<Outcome>();
  const [attempt, setAttempt] = useState(0);
  const isOver = outcome?.uri === uri;

  function retry() {
    dispatch(viewDocumentPdf({ documentId }));
    setOutcome(undefined);
    setAttempt(attempt + 1);
  }

  if (!uri || (isOver && outcome.hasFailed)) {
    return (
      <WhitePage headerSize="large" outsideTabNavigation style={{ justifyContent: 'center' }}>
        <GenericError onRefreshPress={retry} />
      </WhitePage>
    );
  }
  return (
    <WhitePage headerSize="large" outsideTabNavigation style={{ alignItems: 'stretch' }}>
      <PdfView
        key={`${attempt} ${uri}`}
        uri={uri}
        onLoad={() => setOutcome({ uri, hasFailed: false })}
        onError={() => setOutcome({ uri, hasFailed: true })}
      />
      {!isOver && (
        <View style={[StyleSheet.absoluteFill, { alignItems: 'center', justifyContent: 'center' }]}>
          <PageLoader />
        </View>
      )}
    </WhitePage>
  );
}
