import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Beneficiary } from '@/business/bank/beneficiaries/beneficiariesTypes';

const initialState: Beneficiary[] = [];

const beneficiariesSlice = createSlice({
  name: 'beneficiaries',
  initialState,
  reducers: {
    /** The incoming ones go first and replace their older copies; the others stay. */
    addBeneficiaries(state, { payload }: PayloadAction<Beneficiary[]>) {
      const byId = new Map<string, Beneficiary>();
      for (const beneficiary of [...payload, ...state]) {
        if (!byId.has(beneficiary.id)) byId.set(beneficiary.id, beneficiary);
      }
      return [...byId.values()];
    },
    resetBeneficiaries: () => initialState,
  },
});

export const { addBeneficiaries, resetBeneficiaries } = beneficiariesSlice.actions;
export const beneficiariesReducer = beneficiariesSlice.reducer;
