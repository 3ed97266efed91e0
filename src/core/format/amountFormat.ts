type AmountParts = { integralPart: number; decimalPart: string };

/** Rounds halves upwards, on the shortest decimal text of the value: 1.005 is 1.01, though its bits say less. */
function roundToCents(value: number): number {
  const [digits, exponent = '0'] = String(Math.abs(value)).split('e');
  return Math.round(Number(`${digits}e${Number(exponent) + 2}`)) / 100;
}

export function getAmountParts(value: number): AmountParts {
  const [integral, decimals] = roundToCents(value).toFixed(2).split('.');
  return { integralPart: Number(integral), decimalPart: decimals };
}

/** Groups the digits of the absolute value by three from the right. */
export function formatThousandSegments(value: number, separator: string): string {
  return String(Math.abs(value)).replace(/\B(?=(.{3})+$)/g, separator);
}

export function formatAmount(value: number, currency = '€') {
  const { integralPart, decimalPart } = getAmountParts(value);
  const sign = value >= 0 ? '+' : '-';
  const noSignIntegral = formatThousandSegments(integralPart, ' ');
  const decimalAmount = `,${decimalPart}${currency}`;
  return {
    integralAmount: `${sign}${noSignIntegral}`,
    decimalAmount,
    full: `${sign} ${noSignIntegral}${decimalAmount}`,
    noSign: `${noSignIntegral}${decimalAmount}`,
    noSignIntegral,
  };
}

/** The usual way to write an amount: 1 234,50€, and -3,00€ below zero. */
export function formatCurrency(value: number): string {
  const { noSign } = formatAmount(value);
  return value < 0 ? `-${noSign}` : noSign;
}

/** A number without a currency: 1 234,50 with two decimals, 1 235 without. */
export function formatNumber(value: number, pattern: '0,0.00' | '0,0'): string {
  const isWhole = pattern === '0,0';
  const { integralPart, decimalPart } = getAmountParts(isWhole ? Math.round(value) : value);
  const number = formatThousandSegments(integralPart, ' ') + (isWhole ? '' : `,${decimalPart}`);
  return value < 0 && /[1-9]/.test(number) ? `-${number}` : number;
}

/** Reads what a user typed: "12,5" is 12.5, nothing is 0, anything else is no number. */
export function convertToNumeralValue(text: string): number {
  return Number(text.replace(',', '.'));
}

/** Writes a number as a user types it. */
export function prepareNumeralValue(value: unknown): string {
  return String(value).replace('.', ',');
}

export const convertCents = (cents: number): number => cents / 100;

/** Two decimals without grouping: 1234,50€. */
export function formatMonetaryAmount(value: number): string {
  return `${value.toFixed(2).replace('.', ',')}€`;
}
