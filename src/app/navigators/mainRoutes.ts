import { type InnerScreen, page } from '@/app/routes/records';
import type { WebPageProps } from '@/platform/web-page/webPageTypes';

/** The shell's own screens in the main stack. */
export const mainRoutes = {
  TABBAR: page<InnerScreen>({ load: () => require('./TabbarNavigator').TabbarNavigator }),
  APP_WEBVIEW: page<{ uri: string; title?: string; webviewProps?: Partial<WebPageProps> }>({
    load: () => require('@/ui/pages/WebviewScreen').WebviewScreen,
  }),
};

/** Takes the place of all others while an update is required. */
export const gateRoutes = {
  MAJOR_UPDATE_REQUIRED: page<undefined>({
    load: () => require('../updates/MajorUpdateRequired').MajorUpdateRequired,
    gestureEnabled: false,
  }),
};
