/*
 * Builds the bank accounts that the sandbox starts with, and the blank one that a company gets
 * when it opens its own. makeOwnAccount is the base of both: the internal seeds lay their balance,
 * limits and history over it. The seeds come from a function, so each call makes new account
 * objects. Only types are imported from bankWorld, which itself imports the seeds, so the two
 * modules form no cycle at run time.
 */
import { daysAgo } from '../../world';
import type { Account, AccountLimit } from './bankWorld';
import { makeIban } from './iban';

const DAILY = 'SEPA Rivlet outbound transfer daily';
const MONTHLY = 'SEPA Rivlet outbound transfer monthly';

/** The bank of the own accounts. */
export const OWN_BANK = { code: '99901', branch: '00001', bic: 'ZLTOFRP1XXX' };

/**
 * What remains is counted from the ceiling in force, not from the maximum: 20,000 with 4180.50
 * spent leaves 15,819.50, whatever the maximum of 50,000 says.
 */
export const ceiling = (resourceId: string, value: number, maximum: number, spent: number): AccountLimit => ({
  resourceId,
  parametersRule: { value, maximum, remaining: value - spent },
});

/** The own account of a company, as it stands when it has just been opened. */
export function makeOwnAccount(corporateId: string, accountNumber: string): Account {
  return {
    id: `account-${accountNumber}`,
    corporateId,
    source: 'internal',
    status: 'ACT',
    name: 'Compte professionnel',
    featured: true,
    iban: makeIban(OWN_BANK.code, OWN_BANK.branch, accountNumber),
    balance: 0,
    createdAt: new Date().toISOString(),
    isUnderInvest: false,
    blockedStatus: { cardPayment: false, outboundPayment: false },
    termsOfUse: { zelto: { isAccepted: false }, lemonway: { isAccepted: false } },
    limits: [ceiling(DAILY, 3000, 3000, 0), ceiling(MONTHLY, 20_000, 50_000, 0)],
    history: 'none',
  };
}

/**
 * The given fields come last and win over the defaults, even when they are undefined:
 * account-elise-neuf thereby loses the first transaction date of 364 days ago.
 */
const external = (id: string, corporate: string, providerId: string, fields: Partial<Account>): Account => ({
  id,
  corporateId: `corporate-${corporate}`,
  source: 'external',
  status: 'SUCCESS',
  balance: 0,
  createdAt: daysAgo(200),
  firstTransactionDate: daysAgo(364),
  providerId,
  connectionId: `connection-${corporate}-${providerId}`,
  history: 'ordinary',
  ...fields,
});

/**
 * The order of these accounts among the seeds counts: bankWorld gives the first internal one a
 * cancelled card besides its active one, and numbers the active cards from 4021 on in that order.
 * A limits field replaces both ceilings together, since the spread does not merge lists.
 */
const own = (corporate: string, accountNumber: string, fields: Partial<Account>): Account => ({
  ...makeOwnAccount(`corporate-${corporate}`, accountNumber),
  createdAt: daysAgo(400),
  history: 'ordinary',
  ...fields,
});

/** In the order of the back end, which is none. */
export const seedAccounts = (): Account[] => [
  external('account-camille-courant', 'camille', 'horizon', {
    name: 'Compte courant',
    iban: makeIban('99902', '00417', '20458613'),
    balance: 2310.77,
    createdAt: daysAgo(500),
  }),
  own('camille', '10000001', {
    balance: 8420.55,
    limits: [ceiling(DAILY, 3000, 3000, 250), ceiling(MONTHLY, 20_000, 50_000, 4180.5)],
    history: 'eventful',
  }),
  external('account-camille-epargne', 'camille', 'horizon', {
    name: 'Épargne trésorerie',
    iban: makeIban('99902', '00417', '20458697'),
    balance: 15_000,
    createdAt: daysAgo(499),
  }),
  // As the back end sends it when a bank gives little: neither name nor IBAN.
  external('account-camille-oceane', 'camille', 'oceane', { status: 'AUTH_FAILED', balance: 95.1 }),
  own('sacha', '10000002', { balance: 5600 }),
  // Less than may be sent in a day.
  own('elise', '10000003', { balance: 2050.4 }),
  external('account-elise-neuf', 'elise', 'verger', {
    name: 'Compte neuf',
    iban: makeIban('99904', '00088', '31100254'),
    firstTransactionDate: undefined,
    history: 'none',
  }),
  own('thomas', '10000004', { balance: 9875.2 }),
  external('account-thomas-atelier', 'thomas', 'horizon', {
    name: 'Compte atelier',
    iban: makeIban('99902', '00311', '20777001'),
    balance: 1840.36,
  }),
  external('account-ines-boutique', 'ines', 'montfleur-nord', {
    name: 'Compte boutique',
    iban: makeIban('99903', '00150', '40012345'),
    balance: 3275.9,
    type: 'professional',
  }),
  external('account-rose-studio', 'rose', 'verger', {
    name: 'Compte studio',
    iban: makeIban('99904', '00088', '31100377'),
    balance: 742.6,
  }),
  own('karim', '10000006', { balance: 48_211.08, history: 'busy' }),
];
