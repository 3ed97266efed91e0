/*
 * Holds one company between the moment a new user picks it and the moment the process is reset.
 * Screens write it with setCompanyInformation and read it with selectCompanyInformation.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { CompanyInformation } from '@/business/corporate/corporateTypes';

type SetupCorporateState = { companyInformation: CompanyInformation | null };

const initialState: SetupCorporateState = { companyInformation: null };

/** The company that a new user has picked and not confirmed yet. */
const setupCorporateSlice = createSlice({
  name: 'setupCorporate',
  initialState,
  reducers: {
    // Replaces the whole state instead of changing it, so a field added later would be lost here
    // unless it is copied over.
    setCompanyInformation: (_state, { payload }: PayloadAction<CompanyInformation>) => ({
      companyInformation: payload,
    }),
    resetProcess: () => initialState,
  },
});

export const { setCompanyInformation, resetProcess } = setupCorporateSlice.actions;
export const setupCorporateReducer = setupCorporateSlice.reducer;
/**
 * Works only if the store mounts the reducer under the key setupCorporate. Null means that no
 * company is picked.
 */
export const selectCompanyInformation = (state: { setupCorporate: SetupCorporateState }) =>
  state.setupCorporate.companyInformation;
