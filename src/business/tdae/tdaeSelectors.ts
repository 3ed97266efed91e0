import type { TdaeState } from '@/business/tdae/tdaeTypes';

export const selectTdaeCorporateInfo = (state: { tdae: TdaeState }) => state.tdae.tdaeCorporateInfo;
export const selectTdaeCorporateInfoStatus = (state: { tdae: TdaeState }) =>
  selectTdaeCorporateInfo(state)?.status;
