import { isInternal } from '@/business/bank/accounts/accountsSelectors';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { EnumTdaeAccountTypes, EnumTdaeTurnoverTypes } from '@/business/tdae/tdaeConstants';
import { estimateRecordDate } from '@/business/tdae/tdaePeriods';
import { isDeclared } from '@/business/tdae/tdaeRecordStatus';
import type {
  ChargeEstimateRequest,
  TdaeMemory,
  TdaeRecord,
  TdaeTurnoverSet,
  TdaeTurnoverValues,
} from '@/business/tdae/tdaeTypes';

const TYPES = Object.values(EnumTdaeTurnoverTypes);

/** Where an amount was received: the id is that of an aggregated account. */
type Place = { accountType: EnumTdaeAccountTypes; accountId?: string; tdaeRecord?: TdaeRecord };

export const getAccountType = (account?: BankAccount): EnumTdaeAccountTypes =>
  account && isInternal(account) ? EnumTdaeAccountTypes.ZELTO : EnumTdaeAccountTypes.EXTERNAL;

function getTurnoverSet({ accountType, accountId, tdaeRecord }: Place): TdaeTurnoverSet | undefined {
  const turnover = tdaeRecord?.turnover;
  return accountType === EnumTdaeAccountTypes.EXTERNAL
    ? turnover?.externalAccounts?.find((entry) => entry.accountId === accountId)
    : turnover?.[accountType];
}

function getTurnoverByAccountAndTurnoverType({
  turnoverType,
  ...place
}: Place & { turnoverType: EnumTdaeTurnoverTypes }): number {
  return getTurnoverSet(place)?.[turnoverType]?.ht ?? 0;
}

export function mapTurnoverTypes<Value>(getValue: (type: EnumTdaeTurnoverTypes) => Value) {
  return Object.fromEntries(TYPES.map((type) => [type, getValue(type)])) as Record<
    EnumTdaeTurnoverTypes,
    Value
  >;
}

const buildTurnoverSet = (getAmount: (type: EnumTdaeTurnoverTypes) => number): TdaeTurnoverSet =>
  mapTurnoverTypes((type) => ({ ht: getAmount(type), ttc: 0 }));

export const NO_TURNOVER = buildTurnoverSet(() => 0);

/** The agency takes whole euros, and none below zero. */
const toDeclarable = (amount = 0) => Math.max(0, Math.round(amount));

const getAmounts = (place: Place): TdaeTurnoverValues =>
  mapTurnoverTypes((turnoverType) => getTurnoverByAccountAndTurnoverType({ ...place, turnoverType }));

/** For amounts that are saved: which of them the customer left as they were estimated. */
const remember = (amounts: TdaeTurnoverValues, estimate: TdaeTurnoverSet): TdaeMemory => ({
  amounts,
  asEstimated: TYPES.filter((type) => toDeclarable(amounts[type]) === toDeclarable(estimate[type]?.ht)),
  estimate,
});

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

function getGlobalTurnoverByAccountType(place: Place): number {
  return sum(TYPES.map((turnoverType) => getTurnoverByAccountAndTurnoverType({ ...place, turnoverType })));
}

function getPlaces(tdaeRecord: TdaeRecord): Place[] {
  const { ZELTO, OTHERS, EXTERNAL } = EnumTdaeAccountTypes;
  const accounts = tdaeRecord.turnover.externalAccounts ?? [];
  return [
    { accountType: ZELTO, tdaeRecord },
    { accountType: OTHERS, tdaeRecord },
    ...accounts.map(({ accountId }) => ({ accountType: EXTERNAL, accountId, tdaeRecord })),
  ];
}

function getTotalTurnoverByTurnoverTypes(
  tdaeRecord: TdaeRecord,
  turnoverType: EnumTdaeTurnoverTypes,
): number {
  return sum(
    getPlaces(tdaeRecord).map((place) => getTurnoverByAccountAndTurnoverType({ ...place, turnoverType })),
  );
}

/** Whether several places have an amount of the type, so that there is something to tell apart. */
export const isTurnoverDetailsExpandable = (
  tdaeRecord: TdaeRecord,
  turnoverType: EnumTdaeTurnoverTypes,
): boolean =>
  getPlaces(tdaeRecord).filter((place) => getTurnoverByAccountAndTurnoverType({ ...place, turnoverType }))
    .length > 1;

/** Reads and rebuilds the turnover of a declaration. Nothing that it is given changes. */
export const tdaeDeclaration = {
  getTurnoverByAccountAndTurnoverType,
  getTotalTurnoverByTurnoverTypes,
  getGlobalTurnoverByAccountType,

  getGlobalTurnover: (tdaeRecord: TdaeRecord): number =>
    sum(getPlaces(tdaeRecord).map(getGlobalTurnoverByAccountType)),

  /** The record with the amounts that were typed for one place. */
  buildRecordObject({
    accountType,
    accountId,
    tdaeRecord,
    tdaeTurnover,
  }: Place & { tdaeRecord: TdaeRecord; tdaeTurnover: TdaeTurnoverValues }): TdaeRecord {
    const { turnover } = tdaeRecord;
    const amounts = buildTurnoverSet((type) => tdaeTurnover[type]);
    if (accountType !== EnumTdaeAccountTypes.EXTERNAL) {
      return { ...tdaeRecord, turnover: { ...turnover, [accountType]: amounts } };
    }
    // Amounts of no account can't be declared.
    if (!accountId) return tdaeRecord;
    const others = (turnover.externalAccounts ?? []).filter((entry) => entry.accountId !== accountId);
    return {
      ...tdaeRecord,
      turnover: { ...turnover, externalAccounts: [...others, { accountId, ...amounts }] },
    };
  },

  remember,

  /**
   * What this phone remembers of an account, as long as the record has the amounts that it saved. Otherwise another phone
   * has saved since, or the answer to a save got lost: then what equals the estimate, as it was or is, counts as left. A 0
   * says something only beside another amount of this account, and only if this was declared or saved after an estimate.
   */
  recall({
    memory,
    turnoverEstimate,
    ...place
  }: Place & { memory?: TdaeMemory; turnoverEstimate: TdaeTurnoverSet }): TdaeMemory {
    const amounts = getAmounts(place);
    const now = remember(amounts, turnoverEstimate);
    if (memory && TYPES.every((type) => memory.amounts[type] === amounts[type])) {
      return { ...now, asEstimated: memory.asEstimated };
    }
    const before = memory?.estimate && remember(amounts, memory.estimate);
    const isSaid = (before || isDeclared(place.tdaeRecord)) && TYPES.some((type) => amounts[type]);
    const isLeft = (type: EnumTdaeTurnoverTypes) =>
      now.asEstimated.includes(type) || before?.asEstimated.includes(type) || (!isSaid && !amounts[type]);
    return { ...now, asEstimated: TYPES.filter(isLeft) };
  },

  /**
   * What the form opens with: what the customer left as it was estimated goes along with the estimate, and anything else
   * is what they want, 0 too.
   */
  buildTdaeDeclarationInitialValue({
    memory,
    turnoverEstimate,
    ...place
  }: Place & { memory?: TdaeMemory; turnoverEstimate?: TdaeTurnoverSet }): TdaeTurnoverValues {
    if (!turnoverEstimate) return getAmounts(place);
    const { amounts, asEstimated } = tdaeDeclaration.recall({ ...place, memory, turnoverEstimate });
    return mapTurnoverTypes((type) =>
      asEstimated.includes(type) ? toDeclarable(turnoverEstimate[type]?.ht) : amounts[type],
    );
  },

  buildChargeEstimateObjectByAccountType: (
    place: Place & { tdaeRecord: TdaeRecord },
  ): ChargeEstimateRequest => ({
    date: estimateRecordDate(place.tdaeRecord),
    turnoverDetail: buildTurnoverSet((turnoverType) =>
      getTurnoverByAccountAndTurnoverType({ ...place, turnoverType }),
    ),
  }),

  buildTotalChargeEstimateObject: (tdaeRecord: TdaeRecord): ChargeEstimateRequest => ({
    date: estimateRecordDate(tdaeRecord),
    turnoverDetail: buildTurnoverSet((type) => getTotalTurnoverByTurnoverTypes(tdaeRecord, type)),
  }),

  /**
   * The record without accounts that are no longer connected: they have no page of their own any more. What was declared
   * for them is now among the amounts that no account has seen. Before that it goes: a bank that is connected again has
   * accounts with new ids, which bring it back.
   */
  joinGoneAccounts(tdaeRecord: TdaeRecord, accounts: BankAccount[]): TdaeRecord {
    const { turnover } = tdaeRecord;
    const isHeld = ({ accountId }: { accountId: string }) => accounts.some(({ id }) => id === accountId);
    const gone = turnover.externalAccounts?.filter((entry) => !isHeld(entry)) ?? [];
    if (gone.length === 0) return tdaeRecord;
    const joined = isDeclared(tdaeRecord) ? [turnover.others, ...gone] : [turnover.others];
    return {
      ...tdaeRecord,
      turnover: {
        ...turnover,
        externalAccounts: turnover.externalAccounts?.filter(isHeld),
        others: buildTurnoverSet((type) => sum(joined.map((set) => set[type]?.ht ?? 0))),
      },
    };
  },

  /** The turnover after a record was sent. The reply may tell less of it, place by place. */
  completeReply(told: Partial<TdaeRecord['turnover']> | undefined, sent: TdaeRecord['turnover']) {
    const accounts = told?.externalAccounts ?? [];
    return {
      zelto: told?.zelto ?? sent.zelto,
      others: told?.others ?? sent.others,
      externalAccounts: sent.externalAccounts?.map(
        (entry) => accounts.find(({ accountId }) => accountId === entry.accountId) ?? entry,
      ),
    };
  },

  /** The record without the amounts of the places that the user doesn't declare. */
  resetTurnover({
    tdaeRecord,
    resetZelto,
    resetOthers,
    selectedAggregatedAccountsIds = [],
  }: {
    tdaeRecord: TdaeRecord;
    resetZelto: boolean;
    resetOthers: boolean;
    selectedAggregatedAccountsIds?: string[];
  }): TdaeRecord {
    const { zelto, externalAccounts, others } = tdaeRecord.turnover;
    return {
      ...tdaeRecord,
      turnover: {
        zelto: resetZelto ? NO_TURNOVER : zelto,
        externalAccounts: externalAccounts?.filter(({ accountId }) =>
          selectedAggregatedAccountsIds.includes(accountId),
        ),
        others: resetOthers ? NO_TURNOVER : others,
      },
    };
  },
};
