import { createAction } from '@reduxjs/toolkit';
import type { TransferRequest } from '@/business/bank/transfers/transfersTypes';
import { createTrackedAction } from '@/core/analytics/createTrackedAction';

/** Resolves with the bank's answer, which holds `scaAction` while the transfer waits for the customer's approval. */
export const postTransferRequest = createTrackedAction<TransferRequest>('REQUEST_TRANSFER');

/** Brings the account that it left up to date. */
export const readAfterTransfer = createAction<{ accountId: string }>('readAfterTransfer');
