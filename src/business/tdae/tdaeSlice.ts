import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { isTurnoverAnswer } from '@/business/bank/transactions/transactionsActions';
import { NO_TURNOVER } from '@/business/tdae/tdaeDeclaration';
import type {
  TdaeCorporateInfo,
  TdaeMandate,
  TdaeRecord,
  TdaeState,
  TdaeTurnoverSet,
  TdaeUncategorizedTransactionsJob,
  UncategorizedTransaction,
} from '@/business/tdae/tdaeTypes';
import { getAnswer } from '@/business/tdae/uncategorizedTransactions';

type OfAccount<Data> = PayloadAction<{ accountId: string } & Data>;

const initialState: TdaeState = {
  records: [],
  recordsLoad: 'none',
  mandates: [],
  debitedIbans: {},
  memories: {},
  answerCounts: {},
  turnoverEstimates: {},
  notCategorizedTransactions: {},
  visit: null,
};

/** A place that the server doesn't tell of stays as it was: empty, in a period of which nothing was ever declared. */
const withTurnover = <Reply extends Partial<TdaeRecord>>(
  reply: Reply,
  former: TdaeRecord['turnover'] = { zelto: NO_TURNOVER, others: NO_TURNOVER },
) => {
  const told = Object.entries(reply.turnover ?? {}).filter(([, amounts]) => amounts);
  return { ...reply, turnover: { ...former, ...Object.fromEntries(told) } };
};

const tdaeSlice = createSlice({
  name: 'tdae',
  initialState,
  reducers: {
    setTdaeInformation(state, { payload }: PayloadAction<TdaeCorporateInfo | null>) {
      state.corporateInfo = payload;
    },
    setTdaeRecords(state, { payload }: PayloadAction<TdaeRecord[]>) {
      state.records = payload.map((record) => withTurnover(record));
      state.recordsLoad = 'done';
    },
    setTdaeRecordsLoad(state, { payload }: PayloadAction<TdaeState['recordsLoad']>) {
      state.recordsLoad = payload;
    },
    updateTdaeRecord(state, { payload }: PayloadAction<Partial<TdaeRecord>>) {
      const held = state.records.find(({ sortKey }) => sortKey === payload.sortKey);
      if (held) Object.assign(held, withTurnover(payload, held.turnover));
    },
    setTdaeMemories(state, { payload }: PayloadAction<TdaeState['memories']>) {
      state.memories = payload;
    },
    setTdaeTurnoverEstimate(
      state,
      { payload: { accountId, turnover } }: OfAccount<{ turnover: TdaeTurnoverSet }>,
    ) {
      state.turnoverEstimates[accountId] = turnover;
    },
    setNotCategorizedTransactions(
      state,
      { payload: { accountId, data } }: OfAccount<{ data: TdaeUncategorizedTransactionsJob }>,
    ) {
      state.notCategorizedTransactions[accountId] = data;
    },
    updateUnCategorizedTransaction(
      state,
      { payload: { accountId, transaction } }: OfAccount<{ transaction: UncategorizedTransaction }>,
    ) {
      const credits = state.notCategorizedTransactions[accountId]?.data ?? [];
      const index = credits.findIndex(({ id }) => id === transaction.id);
      if (index !== -1) credits[index] = transaction;
    },
    setTdaeMandates(state, { payload }: PayloadAction<TdaeMandate[]>) {
      state.mandates = payload;
    },
    setDebitedIban(state, { payload }: PayloadAction<{ sortKey: string; iban: string }>) {
      state.debitedIbans[payload.sortKey] = payload.iban;
    },
    /**
     * Forgets what was found out about the accounts, and ends what still finds out: all of it is of one period, and
     * would slip into the declaration of another. For whoever begins to declare.
     */
    startTdaePeriod(state, { payload }: PayloadAction<string>) {
      state.visit = payload;
      state.turnoverEstimates = {};
      state.notCategorizedTransactions = {};
    },
  },
  extraReducers: (builder) =>
    // When it is given: until it is saved, the customer could declare the former amounts.
    builder.addMatcher(isTurnoverAnswer, (state, { payload: { transaction, complementaryInfo } }) => {
      const { accountId, id, complementaryInformations } = transaction;
      const credits = state.notCategorizedTransactions[accountId]?.data;
      // The list may lack what was sorted before this visit; the estimate counts it all the same. A payment of another
      // period counts, too: that costs a few presses, and one that is missed would be taxed.
      const former = complementaryInformations ?? credits?.find((credit) => credit.id === id) ?? {};
      const isOther = getAnswer(former) !== getAnswer({ ...former, ...complementaryInfo });
      if (state.turnoverEstimates[accountId] && isOther) {
        state.answerCounts[accountId] = (state.answerCounts[accountId] ?? 0) + 1;
      }
    }),
});

export const {
  setTdaeInformation,
  setTdaeRecords,
  setTdaeRecordsLoad,
  updateTdaeRecord,
  setTdaeMemories,
  setTdaeTurnoverEstimate,
  setNotCategorizedTransactions,
  updateUnCategorizedTransaction,
  setTdaeMandates,
  setDebitedIban,
  startTdaePeriod,
} = tdaeSlice.actions;
export const tdaeServiceReducer = tdaeSlice.reducer;
