import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import type { ScreenProps } from '@/app/routes/records';
import { logErrorMessage } from '@/core/errors/logging';
import { isValidHttpUrl } from '@/core/format/isValidHttpUrl';
import { WebPage } from '@/platform/web-page';
import type { LoadError, WebPageProps } from '@/platform/web-page/webPageTypes';
import { NavBarLevel2 } from '@/ui/headers/NavBarLevel2';
import { BasicPage } from './BasicPage';

/** Shows a page of the web under a header with a cross. */
export function WebviewScreen({ navigation, route }: ScreenProps<'APP_WEBVIEW'>) {
  const { uri, title, webviewProps } = route.params;

  function handleError({ nativeEvent: { code, description, url } }: LoadError) {
    // Never the whole address: that of an identity check is personal.
    const host = isValidHttpUrl(url) ? new URL(url).host : 'no address';
    logErrorMessage(`Error in Webview: ${code} ${description} (${host})`);
    navigation.navigate('MODAL_TECHNICAL_ERROR');
  }

  const pageProps: WebPageProps = { source: { uri }, onError: handleError, ...webviewProps };
  const address = pageProps.source.uri;
  // In a browser an empty address would load the application into itself, and that of a script would run in it.
  const isAddress = isValidHttpUrl(address);
  const refuse = useEffectEvent(() =>
    pageProps.onError?.({ nativeEvent: { code: 0, description: 'Not an address of the web', url: address } }),
  );
  useEffect(() => {
    if (!isAddress) refuse();
  }, [isAddress]);

  return (
    <BasicPage style={{ flex: 1, alignSelf: 'stretch' }}>
      <NavBarLevel2 title={title} noBackArrow noPaddingTop onClose={() => navigation.goBack()} />
      <View style={{ flex: 1 }}>{isAddress && <WebPage {...pageProps} />}</View>
    </BasicPage>
  );
}
