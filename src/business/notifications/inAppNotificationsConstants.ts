/*
 * Holds the categories and event types that the application knows, as the strings that
 * notifications carry, with a union type of the same name beside each object. The slice builds its
 * filter from these values: adding one lets such notifications into the list, and a new event type
 * also needs an entry in IN_APP_NOTIFICATION_BLOCKS.
 */
import type { ValueOf } from '@/core/types/ValueOf';

export const EnumInAppNotificationCategory = {
  BANK: 'bank',
  AUTH0: 'auth0',
  KYC: 'kyc',
  BANKABLE: 'bankable',
} as const;
export type EnumInAppNotificationCategory = ValueOf<typeof EnumInAppNotificationCategory>;

/**
 * Key and value don't always match: BANKABLE_CARD_BLOCKED is "bankable_card_cancelled". Data is
 * compared with the values, so renaming a key is harmless and changing a value is not.
 */
export const EnumInAppNotificationEventType = {
  BANKABLE_CREDIT_PAYMENT: 'bankable_credit_payment',
  BANKABLE_CARD_BLOCKED: 'bankable_card_cancelled',
  AUTH0_POST_CONFIRMATION: 'auth0_create_corporate',
  BANKABLE_ACCOUNT_CREATED: 'bankable_account_created',
  BANKABLE_CARD_ORDER: 'bankable_card_order',
  NEW_ACCOUNT_STATEMENT_AVAILABLE: 'new_account_statement_available',
  BANKABLE_REPLACEMENT_CARD_PREORDER: 'bankable_replacement_card_preorder',
  BANKABLE_REPLACEMENT_CARD_ORDER: 'bankable_replacement_card_order',
  BANKABLE_CARD_ACTIVATED: 'bankable_card_activated',
  BANKABLE_B2B_MANDATE_TO_ACTIVATE: 'bankable_b2b_mandate_to_activate',
  BANKABLE_REJECTED_DIRECT_DEBIT: 'bankable_rejected_direct_debit',
  BANK_CHEQUE_PAYMENT: 'bank_cheque_payment',
  GLOBAL_STATUS_FIRST_VALIDATION: 'global_status_first_validation',
  BANKABLE_INCORRECT_PAYMENT_DETAILS: 'bankable_incorrect_payment_details_used',
  DEFAULT: 'default_notification',
} as const;
export type EnumInAppNotificationEventType = ValueOf<typeof EnumInAppNotificationEventType>;
