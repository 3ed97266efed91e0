import { EnumTdaeAccountTypes, EnumTdaeTurnoverTypes } from '@/business/tdae/tdaeConstants';
import { estimateRecordDate } from '@/business/tdae/tdaePeriods';
import type {
  ChargeEstimateRequest,
  TdaeRecord,
  TdaeTurnoverSet,
  TdaeTurnoverValues,
} from '@/business/tdae/tdaeTypes';

const TYPES = Object.values(EnumTdaeTurnoverTypes);

/** Where an amount was received: the id is that of an aggregated account. */
type Place = { accountType: EnumTdaeAccountTypes; accountId?: string; tdaeRecord?: TdaeRecord };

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

function mapTypes<Value>(getValue: (type: EnumTdaeTurnoverTypes) => Value) {
  return Object.fromEntries(TYPES.map((type) => [type, getValue(type)])) as Record<
    EnumTdaeTurnoverTypes,
    Value
  >;
}

const buildTurnoverSet = (getAmount: (type: EnumTdaeTurnoverTypes) => number): TdaeTurnoverSet =>
  mapTypes((type) => ({ ht: getAmount(type), ttc: 0 }));

export const NO_TURNOVER = buildTurnoverSet(() => 0);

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

  /**
   * What the form opens with: the saved amounts, and the estimated one where none or 0 is saved. The agency takes
   * whole euros. `confirmedEstimate` is the one with which the customer has just saved the form: as long as it stands,
   * 0 is what they want, and what they left as estimated goes along when it changes.
   */
  buildTdaeDeclarationInitialValue: ({
    turnoverEstimate,
    confirmedEstimate,
    ...place
  }: Place & {
    turnoverEstimate?: TdaeTurnoverSet;
    confirmedEstimate?: TdaeTurnoverSet;
  }): TdaeTurnoverValues =>
    mapTypes((turnoverType) => {
      const saved = getTurnoverByAccountAndTurnoverType({ ...place, turnoverType });
      const estimated = Math.round(turnoverEstimate?.[turnoverType]?.ht ?? 0);
      const confirmed = Math.round(confirmedEstimate?.[turnoverType]?.ht ?? 0);
      return estimated !== confirmed && [0, confirmed].includes(saved) ? estimated : saved;
    }),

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
