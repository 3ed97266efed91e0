import { createAction } from '@reduxjs/toolkit';
import type { NewBeneficiary } from '@/business/bank/beneficiaries/beneficiariesTypes';
import { createTrackedAction } from '@/core/analytics/createTrackedAction';

export const fetchBeneficiaries = createAction<{ accountId: string }>('fetchBeneficiaries');
/** Resolves with the `Beneficiary`, or with what the bank answers while it waits for the customer's approval. */
export const createBeneficiary = createTrackedAction<NewBeneficiary>('TRANSFER_CREATE_BENEFICIARY');
/** Resolves with an `IbanValidation`; a refusal's message is an `IbanValidationError`. */
export const fetchIbanValidation = createAction<{ iban: string }>('fetchIbanValidation');
export const patchBeneficiary = createTrackedAction<{ beneficiaryId: string; nameAccount: string }>(
  'PATCH_BENEFICIARY',
);
export const deleteBeneficiary = createTrackedAction<{ beneficiaryId: string }>('DELETE_BENEFICIARY');
