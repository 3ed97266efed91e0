/** Without and with tax, in euros. The application sends 0 as the second. */
interface Amount {
  ht: number;
  ttc: number;
}

/** What the agency takes of each kind of turnover. */
const RATES = {
  turnoverSale: 0.123,
  turnoverRental: 0.06,
  turnoverServices: 0.212,
  turnoverOtherServices: 0.246,
  turnoverCipav: 0.232,
};

export type TurnoverType = keyof typeof RATES;
const TURNOVER_TYPES = Object.keys(RATES) as TurnoverType[];
type Turnover = Record<TurnoverType, Amount>;

export type Periodicity = 'Monthly' | 'Quarterly' | 'Undefined';
export const PERIODICITIES: Periodicity[] = ['Quarterly', 'Monthly', 'Undefined'];
type RecordStatus = 'NotOpen' | 'NotDeclared' | 'Declared' | 'Paid';
export const RECORD_STATUSES: RecordStatus[] = ['NotOpen', 'NotDeclared', 'Declared', 'Paid'];

/** The declaration of one period. */
export interface DeclarationRecord {
  /** The sign in it shows an application that doesn't encode what it puts into an address. */
  sortKey: string;
  corporateId: string;
  periodicity: Periodicity;
  trimester?: number;
  month?: number;
  year: number;
  startDate: string;
  endDate: string;
  state: 'InProgress' | 'Archived';
  status: RecordStatus;
  totalAmount?: number;
  totalTurnover?: number;
  turnover: { zelto: Turnover; others: Turnover; externalAccounts?: ({ accountId: string } & Turnover)[] };
  /** Nothing reads it, and yet it must come back with the record. */
  openedAt: string;
}

const toCents = (amount: number) => Math.round(amount * 100) / 100;

export function makeTurnover(amounts: Partial<Record<TurnoverType, number>> = {}): Turnover {
  const entries = TURNOVER_TYPES.map((type) => [type, { ht: toCents(amounts[type] ?? 0), ttc: 0 }]);
  return Object.fromEntries(entries);
}

const sum = (amounts: number[]) => toCents(amounts.reduce((total, amount) => total + amount, 0));

/** Rounded once: otherwise the estimate and the declaration would differ by a cent. */
export const chargesOf = (...places: Turnover[]): number =>
  sum(places.flatMap((place) => TURNOVER_TYPES.map((type) => place[type].ht * RATES[type])));

/** The totals that the agency makes of what is declared. */
export function totalsOf({ turnover }: DeclarationRecord) {
  const places = [turnover.zelto, turnover.others, ...(turnover.externalAccounts ?? [])];
  return {
    totalTurnover: sum(places.flatMap((place) => TURNOVER_TYPES.map((type) => place[type].ht))),
    totalAmount: chargesOf(...places),
  };
}

const day = (year: number, month: number, date: number) =>
  new Date(Date.UTC(year, month, date)).toISOString().slice(0, 'YYYY-MM-DD'.length);

const monthsOf = ({ periodicity }: Pick<DeclarationRecord, 'periodicity'>) =>
  periodicity === 'Monthly' ? 1 : 3;

export function isInPeriod(record: DeclarationRecord, date: string): boolean {
  const [year, month] = record.startDate.split('-').map(Number);
  return date >= record.startDate && date < day(year, month - 1 + monthsOf(record), 1);
}

/** Oldest first: what became of each period before the one that waits to be declared. */
const OUTCOMES: [RecordStatus, amounts: Partial<Record<TurnoverType, number>>][] = [
  ['Paid', { turnoverServices: 5240, turnoverSale: 310 }],
  ['Declared', {}],
  ['Declared', { turnoverServices: 3125 }],
  ['NotDeclared', {}],
  ['Paid', { turnoverServices: 4870, turnoverSale: 615 }],
  ['NotDeclared', {}],
];

export function makeRecords(corporateId: string, periodicity: Periodicity): DeclarationRecord[] {
  if (periodicity === 'Undefined') return [];
  const isMonthly = periodicity === 'Monthly';
  const length = monthsOf({ periodicity });
  const now = new Date();
  const current = Math.floor(now.getUTCMonth() / length);
  return OUTCOMES.map(([status, amounts], index) => {
    const isLast = index === OUTCOMES.length - 1;
    const startDate = day(now.getUTCFullYear(), (current - OUTCOMES.length + index) * length, 1);
    const [year, month] = startDate.split('-').map(Number);
    const trimester = Math.ceil(month / 3);
    const record: DeclarationRecord = {
      sortKey: isMonthly ? `${year}#M${month}` : `${year}#T${trimester}`,
      corporateId,
      periodicity,
      ...(isMonthly ? { month } : { trimester }),
      year,
      startDate,
      // The month after the period, but the last one stays open whatever the day is.
      endDate: isLast
        ? day(now.getUTCFullYear(), now.getUTCMonth() + 1, 0)
        : day(year, month - 1 + length + 1, 0),
      state: isLast ? 'InProgress' : 'Archived',
      status,
      turnover: { zelto: makeTurnover(amounts), others: makeTurnover() },
      openedAt: `${day(year, month - 1 + length, 1)}T06:00:00.000Z`,
    };
    return status === 'NotDeclared' ? record : { ...record, ...totalsOf(record) };
  });
}
