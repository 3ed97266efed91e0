import type { User } from '../../personas';
import { refuse } from '../../refuse';
import { defineState } from '../../world';
import { seedAccounts } from './accountSeeds';
import { makeTransactions } from './transactionSeeds';

export interface AccountLimit {
  resourceId: string;
  /** Euros. */
  parametersRule: { value: number; maximum: number; remaining: number };
}

export interface Account {
  id: string;
  corporateId: string;
  source: 'internal' | 'external';
  status?: string;
  name?: string;
  iban?: string;
  /** Euros. The calls answer it as a text. */
  balance: number;
  createdAt: string;
  type?: 'professional' | 'individual';
  providerId?: string;
  connectionId?: string;
  isUnderInvest?: boolean;
  blockedStatus?: { cardPayment: boolean; outboundPayment: boolean };
  firstTransactionDate?: string;
  termsOfUse?: { zelto: { isAccepted: boolean }; lemonway: { isAccepted: boolean } };
  isCardPreordered?: boolean;
  featured?: boolean;

  // Not part of what the calls answer:
  limits?: AccountLimit[];
  pinCode?: string;
  /** Milliseconds since 1970 until which the account synchronises. */
  syncsUntil?: number;
  /** What its transactions look like before anything happens. */
  history: 'none' | 'ordinary' | 'eventful' | 'busy';
}

export interface Transaction {
  id: string;
  accountId: string;
  type: 'CREDIT' | 'DEBIT';
  /** Euros, below zero for money that goes out. */
  amount: number;
  currency: 'EUR';
  originalAmount?: number;
  originalCurrency?: string;
  transactionDate: string;
  paymentMethod: 'CARD' | 'TRANSFER' | 'OTHER';
  counterpartyName: string;
  country: string;
  reference?: string;
  status: 'BOOKED' | 'PENDING' | 'OTHER';
  iban?: string;
  bic?: string;
  missing?: 'client' | 'receipt';
}

export const accounts = defineState('accounts', seedAccounts);

/** Lists by account id, made when they are first needed: one of them holds tens of thousands. */
const transactionLists = defineState('transactions', (): Record<string, Transaction[]> => ({}));

/** Newest first. */
export function transactionsOf(account: Account): Transaction[] {
  const lists = transactionLists();
  lists[account.id] ??= makeTransactions(account);
  return lists[account.id];
}

const lastNumber = defineState('lastAccountNumber', () => ({ value: 20_000_000 }));

/** The number of an account that is opened now. */
export function nextAccountNumber(): string {
  lastNumber().value += 1;
  return String(lastNumber().value);
}

export const accountsOf = (corporateId?: string): Account[] =>
  accounts().filter((account) => account.corporateId === corporateId);

export const findOwnAccount = (corporateId?: string): Account | undefined =>
  accountsOf(corporateId).find(({ source }) => source === 'internal');

/** The user's account; anybody else's does not exist for them. */
export function findAccount(user: Pick<User, 'corporateId'>, accountId: string): Account {
  const found = accountsOf(user.corporateId).find(({ id }) => id === accountId);
  return found ?? refuse(404, 'account_not_found', accountId);
}

export interface Card {
  accountId: string;
  resourceId: string;
  /** PRE: ordered, ACT: works, BLO: locked, CAN: stolen or lost. */
  statusCode: string;
  visibleNumber: string;
}

export const cards = defineState('cards', (): Card[] => {
  const own = accounts().filter(({ source }) => source === 'internal');
  return [
    // The first customer's former card was stolen.
    makeCard(own[0].id, 'CAN', '3977'),
    ...own.map(({ id }, index) => makeCard(id, 'ACT', String(4021 + index))),
  ];
});

export const makeCard = (accountId: string, statusCode: string, lastDigits: string): Card => ({
  accountId,
  resourceId: `card-${accountId}-${lastDigits}`,
  statusCode,
  visibleNumber: `XXXXXXXXXXXX${lastDigits}`,
});

/** A new card leaves for its holder, beside those that there are. */
export function issueCard(account: Account): void {
  cards().push(makeCard(account.id, 'PRE', String(5100 + cards().length)));
  account.isCardPreordered = false;
}
