import { SETTINGS } from '@/settings';

const SECONDS_FOR_THE_TRACKING_ANSWER = 10;

/** Tells the attribution service that the application was installed and opened. */
export function startAttribution(): void {
  const appsFlyer: typeof import('react-native-appsflyer') = require('react-native-appsflyer');
  appsFlyer.default.initSdk({
    appId: SETTINGS.APPSFLYER_APP_ID,
    devKey: SETTINGS.APPSFLYER_DEV_KEY ?? '',
    isDebug: true,
    onInstallConversionDataListener: true,
    onDeepLinkListener: true,
    timeToWaitForATTUserAuthorization: SECONDS_FOR_THE_TRACKING_ANSWER,
  });
}
