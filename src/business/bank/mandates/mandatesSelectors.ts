import { createSelector } from '@reduxjs/toolkit';
import { EnumMandateStatus } from '@/business/bank/mandates/mandatesConstants';
import type { MandatesByStatus, MandatesState } from '@/business/bank/mandates/mandatesTypes';

type State = { mandates: MandatesState };

export const selectMandates = (state: State) => state.mandates.mandates;
export const isFetchingMandates = (state: State) => state.mandates.isFetchingMandates;

/** The three tabs of the mandates; a status that the application doesn't know is in none. */
export const selectMandatesByStatus = createSelector([selectMandates], (mandates): MandatesByStatus => {
  const { AWAITING, ENABLED, DISABLED, CLOSED, OTHER } = EnumMandateStatus;
  const having = (...statuses: string[]) => mandates.filter(({ status }) => statuses.includes(status));
  return { awaiting: having(AWAITING), active: having(ENABLED), refused: having(DISABLED, CLOSED, OTHER) };
});
