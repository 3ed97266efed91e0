/*
 * Reads the transfer being prepared from `screens.transfer`; the narrower selectors go through
 * `selectTransfer`, so the path stands in one place.
 */
import type { Transfer } from '@/business/bank/transfers/transfersTypes';

type State = { screens: { transfer: Transfer } };

export const selectTransfer = (state: State) => state.screens.transfer;
export const selectReceiver = (state: State) => selectTransfer(state).receiver;
export const selectTransferAmount = (state: State) => selectTransfer(state).amount;
export const selectTransferLabel = (state: State) => selectTransfer(state).label;
