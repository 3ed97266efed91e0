/** Six groups of four characters and the rest, whatever the length: a short text ends in spaces. */
export function formatIBAN(iban: string): string {
  const groups = [0, 4, 8, 12, 16, 20].map((start) => iban.slice(start, start + 4));
  return [...groups, iban.slice(24)].join(' ');
}
