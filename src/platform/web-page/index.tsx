import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import type { WebPageProps } from './webPageTypes';

/** Covers the phone's own, technical error page. */
const renderNothing = () => <View style={[StyleSheet.absoluteFill, { backgroundColor: 'white' }]} />;

/** A page of the web inside the application. */
export function WebPage(props: WebPageProps) {
  return <WebView renderError={renderNothing} {...props} />;
}
