import { createAction } from '@reduxjs/toolkit';
import { EnumMandateStatus } from '@/business/bank/mandates/mandatesConstants';
import type { Mandate } from '@/business/bank/mandates/mandatesTypes';
import { addTrackingMeta } from '@/core/analytics/TrackingMeta';

export const fetchMandates = createAction('fetchMandates');
/** Reads the mandates again until that succeeds, without a word. */
export const refreshMandates = createAction<{ accountId: string }>('refreshMandates');
/** Authorises a new mandate, or takes one up again. */
export const activateMandate = createAction('activateMandate', (payload: { mandate: Mandate }) => ({
  payload,
  meta: addTrackingMeta(
    payload.mandate.status === EnumMandateStatus.AWAITING ? 'MANDATE_AUTHORIZE' : 'MANDATE_REACTIVATE',
  ),
}));
/** Refuses a new mandate, or suspends one. */
export const blockMandate = createAction<{ mandate: Mandate }>('blockMandate');
