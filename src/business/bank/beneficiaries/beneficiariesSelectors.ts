/*
 * Reads the beneficiaries from the store, as the very array kept there.
 */
import type { Beneficiary } from '@/business/bank/beneficiaries/beneficiariesTypes';

export const selectBeneficiaries = (state: { beneficiaries: Beneficiary[] }) => state.beneficiaries;
