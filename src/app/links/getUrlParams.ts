/** The parameters of a link's query as they stand, also of a query behind "#". */
export function getUrlParams(url: string): Record<string, string> {
  const params = [...url.matchAll(/[?&]([^=#]+)=([^&#]*)/g)];
  return Object.fromEntries(params.map(([, name, value]) => [name, value]));
}
