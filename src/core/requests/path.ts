/** Writes an endpoint's path: path`/accounts/${id}/cards`. Each value stays one segment, whatever it holds. */
export function path(parts: TemplateStringsArray, ...values: (string | number)[]): string {
  return parts.reduce((text, part, index) => `${text}${encodeURIComponent(values[index - 1])}${part}`);
}

/** Writes query parameters, leaving out those without a value. Colons are encoded: some services insist. */
export function toQuery(parameters: Record<string, unknown>): string {
  return Object.entries(parameters)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');
}
