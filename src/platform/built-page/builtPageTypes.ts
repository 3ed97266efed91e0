export type BuiltPageProps = {
  /** Its scripts reach the application with `ReactNativeWebView.postMessage(text)`. */
  html: string;
  onMessage: (text: string) => void;
};
