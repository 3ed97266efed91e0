/*
 * Turns each request for help into a page title, and opens that page under the sandbox's host.
 * Without a host nothing opens.
 */
import { Linking } from 'react-native';
import { SETTINGS } from '@/settings';
import type { HelpCentre } from './helpCentreTypes';

function open(page: string): void {
  if (!SETTINGS.VENDORS_HOST) return;
  // Encoding keeps a title within one path segment: `Article 12` becomes `Article%2012`.
  Linking.openURL(`${SETTINGS.VENDORS_HOST}/help-centre/${encodeURIComponent(page)}`).catch(() => {});
}

/** Plays the vendor's kit with pages of the sandbox. */
export const standIn: HelpCentre = {
  identifyUser() {},
  openZendeskArticle: (id) => open(`Article ${id}`),
  openZendeskSection: (id) => open(`Rubrique ${id}`),
  openZendeskFAQ: () => open('Centre d’aide'),
  openZendeskSupport: () => open('Discussion avec le support'),
};
