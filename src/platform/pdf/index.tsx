import Pdf from 'react-native-pdf';
import type { PdfViewProps } from './pdfViewTypes';

/** Fills its place with the pages of a PDF. */
export function PdfView({ uri, onLoad, onError }: PdfViewProps) {
  return (
    <Pdf
      source={{ uri }}
      // By itself the package would take a file from any server that answers in the right one's place.
      trustAllCerts={false}
      onLoadComplete={onLoad}
      onError={onError}
      style={{ flex: 1, alignSelf: 'stretch' }}
    />
  );
}
