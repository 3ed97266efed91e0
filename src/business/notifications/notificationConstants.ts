/** What the back end's push notifications can ask for. */
export const NOTIFICATION_REDIRECTIONS = {
  HOME: 'home',
  URSSAF_DECLARATION: 'urssafOffer',
  DIRECT_DEBITS: 'SEPADirectDebits',
  TRANSACTION_DETAILS: 'transactionDetails',
  CARD_ORDER_CONFIRM: 'cardOrderConfirmModal',
  VALIDATED_IDENTIFICATION: 'validatedAccount',
  SCA_OPERATION: 'scaOperation',
  CARD: 'card',
  CARD_LIMIT: 'cardLimit',
} as const;
