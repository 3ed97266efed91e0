import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import type { WebPageProps } from './webPageTypes';

/** Covers the phone's own, technical error page. */
const renderNothing = () => <View style={[StyleSheet.absoluteFill, { backgroundColor: 'white' }]} />;

/** Runs after every load, which one document may have several of. */
const PASS_ON_MESSAGES = `
if (!window.passesOnMessages) {
  window.passesOnMessages = true;
  window.addEventListener('message', ({ data }) => window.ReactNativeWebView.postMessage(JSON.stringify(data)));
}
true;`;

/** A page of the web inside the application. An address that is none of the web's goes to the phone, as links do. */
export function WebPage(props: WebPageProps) {
  return (
    <WebView
      renderError={renderNothing}
      injectedJavaScript={props.onMessage && PASS_ON_MESSAGES}
      {...props}
    />
  );
}
