import type { WebViewProps } from 'react-native-webview';

export type LoadError = { nativeEvent: { code: number; description: string; url: string } };

export type WebPageProps = Omit<WebViewProps, 'source' | 'onError' | 'onNavigationStateChange'> & {
  source: { uri: string };
  /** The page could not be reached. One that answers with an error is shown like any other. */
  onError?: (error: LoadError) => void;
  onNavigationStateChange?: (page: { url: string }) => void;
};
