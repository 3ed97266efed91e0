export type PdfViewProps = {
  /** Of a file of the web or of the device, or the file itself: "data:application/pdf;base64,…". */
  uri: string;
  onLoad?: () => void;
  /** The file is missing, or can't be read. */
  onError?: () => void;
};
