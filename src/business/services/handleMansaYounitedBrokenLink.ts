import { Linking, Platform } from 'react-native';
import { PartnersLinks } from '@/core/brand/externalLinks';

type Request = { url: string; navigationType?: string };

/**
 * Tells whether the web page may load an address. The lender's pages lead to a site that can't be shown inside the
 * application: the phone opens it. On iOS only a press leads there, not a page that is on its way to another.
 */
export function handleMansaYounitedBrokenLink({ url, navigationType }: Request): boolean {
  const isFollowed = Platform.OS !== 'ios' || navigationType === 'click';
  if (!isFollowed || !url.includes(PartnersLinks.YOUNITED)) return true;
  Linking.canOpenURL(url)
    .then((canOpen) => canOpen && Linking.openURL(url))
    // The page stays as it is.
    .catch(() => {});
  return false;
}
