/** What follows the last point of an address, its query and anchor aside; all of it when there is no point. */
export const getUrlExtension = (url: string): string =>
  url
    .replace(/[#?].*$/s, '')
    .split('.')
    .at(-1)!
    .trim();
