import { createAction } from '@reduxjs/toolkit';
import { addTrackingMeta } from '@/core/analytics/TrackingMeta';

/** What the accounting partner needs to call the customer back. */
export type CcpmContactPayload = {
  firstname: string;
  lastname: string;
  email: string;
  phoneNumber: string;
  /** Whether the company is a micro-enterprise. */
  isMicro: boolean;
  /** Whether the customer has an accountant already. */
  accountant: boolean;
};

export const CcpmActionType = { CCPM_INTEREST: 'CCPM_INTEREST' } as const;

/** Nobody waits for the outcome: an alert tells it. */
export const ccpmContact = createAction(CcpmActionType.CCPM_INTEREST, (payload: CcpmContactPayload) => ({
  payload,
  meta: addTrackingMeta(CcpmActionType.CCPM_INTEREST),
}));
