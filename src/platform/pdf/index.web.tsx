import type { PdfViewProps } from './pdfViewTypes';

/** The browser's own viewer. */
export function PdfView({ uri }: PdfViewProps) {
  return <iframe src={uri} title="PDF" style={{ flex: 1, alignSelf: 'stretch', border: 'none' }} />;
}
