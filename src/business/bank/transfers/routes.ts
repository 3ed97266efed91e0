/*
 * Lists the routes of the transfers by name, each with the type of the params it takes. Modals and
 * pages get their component from a `require` inside a function, so a screen's module is asked for
 * only when that function is called. The inner routes name no component here, only their params.
 */
import { type InnerScreen, inner, modal, page } from '@/app/routes/records';
import type { IbanValidation } from '@/business/bank/beneficiaries/beneficiariesTypes';

/**
 * Shared by the modals that only tell why a transfer can't go on. They take no params, so here
 * nothing but the route's name sets them apart.
 */
const loadMessage = () => require('./screens/TransferMessageModal').TransferMessageModal;

/**
 * The keys are the names given to `navigate`, and `getTransferErrorModal` returns some of them as
 * well: a renamed key must be changed there too. `MODAL_TRANSFER_ERROR` can be opened with or
 * without its param.
 */
export const transfersRoutes = {
  MODAL_TRANSFER_CREATE: modal<InnerScreen>(() => require('./screens/TransferScreen').TransferScreen),
  MODAL_TRANSFER_CONFIRM: modal<undefined>(() => require('./screens/ConfirmScreen').ConfirmScreen),
  MODAL_TRANSFER_ERROR: modal<{ isUnsent: boolean } | undefined>(
    () => require('./screens/TransferErrorScreen').TransferErrorScreen,
  ),
  MODAL_TRANSFER_UNAVAILABLE: modal<undefined>(loadMessage),
  MODAL_TRANSFER_LIMIT_EXCEEDED: modal<undefined>(loadMessage),
  MODAL_TRANSFER_BLOCKED: modal<undefined>(loadMessage),
  MODAL_TRANSFER_BLOCKED_BALANCE: modal<undefined>(loadMessage),
  MODAL_TRANSFER_INVALID_BENEFICIARY: modal<undefined>(loadMessage),
  MODAL_UPDATE_TRANSFER_LIMIT_TYPEFORM_SUBMITTED: modal<undefined>(
    () => require('./screens/ceilings/TransferCeilingsUpdateSubmitted').TransferCeilingsUpdateSubmitted,
  ),
  MODAL_TRANSFER_CEILINGS: modal<undefined>(
    () => require('./screens/ceilings/TransferCeilingsModal').TransferCeilingsModal,
  ),
  APP_TRANSFER_CEILINGS: page<undefined>({
    load: () => require('./screens/ceilings/TransferCeilingsScreen').TransferCeilingsScreen,
    header: { title: 'screens.transferCeilings.title' },
  }),
  UPDATE_TRANSFER_LIMIT_TYPEFORM: page<undefined>({
    load: () => require('./screens/ceilings/TransferLimitTypeformScreen').TransferLimitTypeformScreen,
    header: { title: 'screens.cardCeilings.title' },
  }),
  CREATE_TRANSFER_BENEFICIARY: inner<undefined>(),
  CREATE_TRANSFER_ADD_BENEFICIARY: inner<undefined>(),
  CREATE_TRANSFER_ADD_BENEFICIARY_VERIFICATION: inner<{
    iban: string;
    nameAccount: string;
    ibanValidation: IbanValidation;
  }>(),
  CREATE_TRANSFER_VALIDATE_BENEFICIARY: inner<undefined>(),
  CREATE_TRANSFER_BENEFICIARY_CONFIRMATION: inner<undefined>(),
  CREATE_TRANSFER_AMOUNT: inner<undefined>(),
  CREATE_TRANSFER_LABEL: inner<undefined>(),
  CREATE_TRANSFER_SUMMARY: inner<undefined>(),
  TRANSFER_VALIDATE_TRANSFER: inner<undefined>(),
};
