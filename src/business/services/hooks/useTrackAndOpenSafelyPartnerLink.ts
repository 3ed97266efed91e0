import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { useTracking } from '@/core/analytics/useTracking';
import type { WebPageProps } from '@/platform/web-page/webPageTypes';

type PartnerLink = {
  /** Counts the customer's interest. */
  amplitudeEvent?: string;
  /** Of the page's header. */
  title?: string;
  uri?: string;
  webviewProps?: Partial<WebPageProps>;
};

/** Opens a partner's page inside the application. Without an address nothing happens, and nothing is counted. */
export function useTrackAndOpenSafelyPartnerLink({
  amplitudeEvent = 'SERVICE_INTEREST',
  title = '',
  uri,
  webviewProps,
}: PartnerLink) {
  const navigation = useNavigation<Navigation>();
  const { trackAmplitude } = useTracking();
  return {
    trackAndOpenSafelyPartnerLink() {
      if (!uri) return;
      trackAmplitude(amplitudeEvent, 'SCREEN');
      navigation.navigate('APP_WEBVIEW', { uri, title, webviewProps });
    },
  };
}
