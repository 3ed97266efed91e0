import { SETTINGS } from '@/settings';

// In a browser the page's own address plays the link: "#/comptes" behind it leads to the accounts.
export const getLaunchLink = async (): Promise<string | null> => window.location.href;

export function followLinks(onLink: (url: string) => void): () => void {
  const report = () => onLink(window.location.href);
  window.addEventListener('hashchange', report);
  return () => window.removeEventListener('hashchange', report);
}

/** "zelto://tavix" is "#/tavix" behind the page's address. */
export const getReturnAddress = (link: string): string =>
  new URL(`#/${link.split('://')[1]}`, window.location.href).href;

/** The sandbox's own page plays the phone's settings: what the browser may use is set there. */
export async function openPhoneSettings(): Promise<void> {
  window.open(new URL('/', SETTINGS.VENDORS_HOST));
}
