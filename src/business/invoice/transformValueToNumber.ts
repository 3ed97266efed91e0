/** Reads a typed decimal: "12,5" is 12.5, nothing is 0, and what is no decimal number is NaN. */
export function transformValueToNumber(text: string): number {
  const value = Number(text.replaceAll(',', '.'));
  // Number also reads "0x10", "0b1" and "Infinity".
  return /[xob]/i.test(text) || !Number.isFinite(value) ? Number.NaN : value;
}
