import CookieManager from '@preeternal/react-native-cookie-manager';

/** Forgets what the pages shown inside the application know of their visitor, as after a sign-in there. */
export const clearWebCookies = async (): Promise<void> => void (await CookieManager.clearAllStores());
