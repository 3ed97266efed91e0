import Pdf from 'react-native-pdf';
import type { PdfViewProps } from './pdfViewTypes';

/** Fills its place with the pages of a PDF. */
export function PdfView({ uri }: PdfViewProps) {
  // By itself the package would take a file from any server that answers in the right one's place.
  return <Pdf source={{ uri }} trustAllCerts={false} style={{ flex: 1, alignSelf: 'stretch' }} />;
}
