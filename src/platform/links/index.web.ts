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
