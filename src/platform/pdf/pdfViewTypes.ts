export type PdfViewProps = {
  /** Of a file of the web or of the device, or the file itself: "data:application/pdf;base64,…". */
  uri: string;
};
