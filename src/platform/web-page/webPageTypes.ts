import type { WebViewProps } from 'react-native-webview';

export type LoadError = { nativeEvent: { code: number; description: string; url: string } };

export type PageMessage = { nativeEvent: { data: string } };

export type WebPageProps = Omit<
  WebViewProps,
  'source' | 'onError' | 'onNavigationStateChange' | 'onMessage' | 'injectedJavaScript'
> & {
  source: { uri: string };
  /** The page could not be reached. One that answers with an error is shown like any other. */
  onError?: (error: LoadError) => void;
  onNavigationStateChange?: (page: { url: string }) => void;
  /** With it, the page's messages to its own window come here too, each as JSON. */
  onMessage?: (message: PageMessage) => void;
};
