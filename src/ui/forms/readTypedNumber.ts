import { convertToNumeralValue, formatThousandSegments } from '@/core/format/amountFormat';
import { regexTwoDecimalPositiveAmount } from './inputPatterns';

const { regex, groups } = regexTwoDecimalPositiveAmount;

type TypedNumber = { text: string; value: number | undefined };

/**
 * Gives the typed text as the field shows it, and its number; nothing when the text is refused. Pasted amounts bring
 * spaces of any kind and their euro sign, also into a field that shows none, or before the one that it shows.
 */
export function readTypedNumber(typed: string, suffix: string): TypedNumber | undefined {
  const plain = typed.replace(/\s/g, '').replaceAll(suffix.trim() || '€', '');
  if (plain === '') return { text: suffix, value: undefined };

  const match = plain.match(regex);
  const integer = Number(match?.[groups.integer]);
  // Beyond that the digits shown would no longer be those typed.
  if (!match || integer > Number.MAX_SAFE_INTEGER) return undefined;

  const [separator, decimal] = [match[groups.separator], match[groups.decimal]];
  return {
    text: `${formatThousandSegments(integer, ' ')}${separator}${decimal}${suffix}`,
    value: convertToNumeralValue(`${match[groups.integer]}${separator}${decimal}`),
  };
}
