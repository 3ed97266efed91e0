import { Linking } from 'react-native';

/** The link that started the application, if one did. */
export const getLaunchLink = (): Promise<string | null> => Linking.getInitialURL();

/** Reports each link that is opened while the application runs. Gives back what ends it. */
export function followLinks(onLink: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => onLink(url));
  return () => subscription.remove();
}

/** The address under which others can send the user back to a link of the application's own scheme. */
export const getReturnAddress = (link: string): string => link;

/** The application's page in the phone's settings, where a refused permission can be given after all. */
export const openPhoneSettings = (): Promise<void> => Linking.openSettings();
