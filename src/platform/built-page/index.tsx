import { WebView } from 'react-native-webview';
import type { BuiltPageProps } from './builtPageTypes';

/** Shows a page that the application has built itself, and hands on the texts that this page posts. */
export function BuiltPage({ html, onMessage }: BuiltPageProps) {
  return (
    <WebView
      originWhitelist={['*']}
      source={{ html }}
      // Frames within the page, and pages that it leads to, can post as well; but those have an address.
      onMessage={({ nativeEvent: { url, data } }) => !/^https?:/.test(url) && onMessage(data)}
    />
  );
}
