/*
 * Keeps the beneficiaries as one flat list that grows by merging and is emptied as a whole.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Beneficiary } from '@/business/bank/beneficiaries/beneficiariesTypes';
import { mergeById } from '@/core/lists/mergeById';

const initialState: Beneficiary[] = [];

const beneficiariesSlice = createSlice({
  name: 'beneficiaries',
  initialState,
  reducers: {
    // The merged list is returned and replaces the state, so the draft itself needn't be changed.
    addBeneficiaries: (state, { payload }: PayloadAction<Beneficiary[]>) => mergeById(payload, state),
    resetBeneficiaries: () => initialState,
  },
});

export const { addBeneficiaries, resetBeneficiaries } = beneficiariesSlice.actions;
export const beneficiariesReducer = beneficiariesSlice.reducer;
