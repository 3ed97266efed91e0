import { convertToNumeralValue, formatThousandSegments } from '@/core/format/amountFormat';
import { regexTwoDecimalPositiveAmount } from './inputPatterns';

const { regex, groups } = regexTwoDecimalPositiveAmount;

type TypedNumber = { text: string; value: number | undefined };

/**
 * Gives the typed text as the field shows it, and its number; nothing when the text is refused. Pasted amounts bring
 * spaces of any kind and their euro sign, also into a field that shows none, or before the one that it shows.
 */
export function readTypedNumber(typed: string, suffix: string): TypedNumber | undefined {
  const unit = suffix.trim() || '€';
  const dense = typed.replace(/\s/g, '');
  // In an empty field the unit stands alone, and all may come behind it.
  const [amount, ...rest] = (dense.startsWith(unit) ? dense.slice(unit.length) : dense).split(unit);
  const behind = rest.join('');
  // A key may be typed behind the unit that the field shows. More comes from "12€50", which is no 1,250.
  if (behind && (!suffix || rest.length > 1 || behind.length > 1)) return undefined;
  const plain = amount + behind;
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
