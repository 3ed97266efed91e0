import type { AccountLimit } from '@/business/bank/accounts/accountsTypes';
import { regexTransferAmount } from '@/ui/forms/inputPatterns';
import { readTypedNumber } from '@/ui/forms/readTypedNumber';

/**
 * Gives a typed or pasted amount as the field shows it, and exactly that number; nothing when the text is no amount.
 * Decimals beyond the cents are dropped from both. A separator typed first begins the cents: refused, it would leave
 * them as euros.
 */
export function readTransferAmount(typed: string) {
  const { regex, groups } = regexTransferAmount;
  const text = typed.replace(/^\s*(?=[.,])/, '0').replace(regex, (...match) => {
    const [integer, decimal] = [match[groups.integer], match[groups.decimal]];
    return `${integer},${decimal.slice(0, 2)}`;
  });
  return readTypedNumber(text, '');
}

type Bounds = { balance: number; limits: (AccountLimit | undefined)[] };

/** What keeps an amount from being sent; a limit that isn't known doesn't. */
export function findObstacle(amount: number, { balance, limits }: Bounds): 'balance' | 'ceiling' | undefined {
  if (amount > balance) return 'balance';
  const isOver = limits.some(
    (limit) => amount > (limit?.parametersRule?.remaining ?? Number.POSITIVE_INFINITY),
  );
  return isOver ? 'ceiling' : undefined;
}
