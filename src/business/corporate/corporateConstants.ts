/*
 * Holds the fixed values that describe a company, its offers and services, and its steps towards
 * an account. They are plain objects instead of TypeScript enums: `as const` keeps the literal
 * type of each value, and `ValueOf` makes a union of them. A bare literal therefore fits where the
 * type is asked for, as in `updateCorporateChecksWallet('PENDING')`. The values and not the keys
 * are what the state contains, so a key can be renamed freely within the app, but a value can't.
 */
import type { ValueOf } from '@/core/types/ValueOf';

/** The verdict on the opening of the account. */
export const EnumGlobalStatus = {
  validated: 'VALIDATED',
  refused: 'REFUSED',
  partial: 'PARTIAL',
} as const;
/**
 * Type and object may share a name because TypeScript keeps types and values apart; one import
 * brings both. The other pairs here work the same way.
 */
export type EnumGlobalStatus = ValueOf<typeof EnumGlobalStatus>;

/**
 * `selectBankOffers` lets only `BASIC` and `EXTENDED` through, so a new kind of offer stays out of
 * that list until `isBankOffer` knows it.
 */
export const EnumOfferType = {
  BASIC: 'BASIC_CARD',
  EXTENDED: 'EXTENDED_CARD',
  /** Without a professional account, which can still be opened. */
  MANAGEMENT_TOOLS: 'MANAGEMENT_TOOLS',
  /** Never a professional account; paid by SEPA direct debit. */
  STRICTLY_MANAGEMENT_TOOLS: 'STRICTLY_MANAGEMENT_TOOLS',
} as const;
export type EnumOfferType = ValueOf<typeof EnumOfferType>;

export const EnumOfferServiceType = {
  BANKING: 'BANKING',
  SUPPORT_ASSISTANCE: 'SUPPORT_ASSISTANCE',
  INSURANCE_GUARANTEE: 'INSURANCE_GUARANTEE',
  MANAGEMENT: 'MANAGEMENT',
  SERVICE: 'SERVICE',
} as const;
export type EnumOfferServiceType = ValueOf<typeof EnumOfferServiceType>;

export const EnumOfferServiceCategory = {
  FEATURE: 'FEATURE',
  TRANSACTION: 'TRANSACTION',
  IRREGULAR_OPERATION: 'IRREGULAR_OPERATION',
  BANK_ACCOUNT: 'BANK_ACCOUNT',
  BANK_CARD: 'BANK_CARD',
  ZELTO_SUPPORT: 'ZELTO_SUPPORT',
  PARTNER_SUPPORT: 'PARTNER_SUPPORT',
  PARTNER_INSURANCE: 'PARTNER_INSURANCE',
  PARTNER_OPERATION: 'PARTNER_OPERATION',
  INSURRANCE_ASSISTANCE: 'INSURRANCE_ASSISTANCE',
  FINANCING_PAYMENT: 'FINANCING_PAYMENT',
  ADMINISTRATIVE_ACCOUNTING: 'ADMINISTRATIVE_ACCOUNTING',
  DIGITAL_PRESENCE: 'DIGITAL_PRESENCE',
} as const;
export type EnumOfferServiceCategory = ValueOf<typeof EnumOfferServiceCategory>;

/**
 * Look an id up instead of deriving it from its key: `TRANSFERT` holds 'transfer' and
 * `HEALTH_CARE` holds 'healthcare'. Capitals matter as well; a service that arrives as
 * 'otherServicesOmbrel' is brought to the spelling used here.
 */
export const EnumOfferServiceId = {
  CHECK: 'check',
  CARD_FRAUD: 'cardFraud',
  MATERIAL_GUARANTEE: 'materialGuarantee',
  MANUFACTURE_WARRANTY: 'manufacturerWarranty',
  TRAVEL_ABROAD_OTHER_GUARANTEES: 'travelAbroadOtherGuarantees',
  TRAVEL_ABROAD_HEALTH_GUARANTEES: 'travelAbroadHealthGuarantees',
  HOSPITALIZATION_GUARANTEE: 'hospitalizationGuarantee',
  ADMINISTRATIVE_ASSISTANCE: 'administrativeAssistance',
  EMAIL_SUPPORT: 'emailSupport',
  INSTANT_MESSAGING: 'instantMessaging',
  PHONE_SUPPORT: 'phoneSupport',
  FAQ: 'FAQ',
  ACCOUNTING: 'accounting',
  PROFRESSIONAL_LIABILITY: 'professionalLiability',
  HEALTH_CARE: 'healthcare',
  MULTIRISK_INSURANCE: 'multiriskInsurance',
  PROVIDENT_INSURANCE: 'providentInsurance',
  TEN_YEAR_GUARANTEE: 'tenYearGuarantee',
  FACTORING: 'factoring',
  CREDIT: 'credit',
  PAYMENT_TERMINAL: 'paymentTerminal',
  NOTICE_BLACK_CARD: 'noticeBlackCard',
  NOTICE_WHITE_CARD: 'noticeWhiteCard',
  URSSAF: 'urssaf',
  BANK_ACCOUNT: 'bankAccount',
  BANKING_AGGREGATION: 'bankingAggregation',
  MANAGEMENT_PLATFORM: 'managementPlatform',
  TRANSFERT: 'transfer',
  DIRECT_DEBIT: 'directDebit',
  BASIC_CARD: 'basicCard',
  EXTENDED_CARD: 'extendedCard',
  FINANCING: 'financing',
  OTHER_SERVICES_OMBREL: 'otherServicesOMBREL',
  REVENUE_GARANTIE: 'revenueGuarantee',
  PRICE_BROCHURE: 'priceBrochure',
  WEBSITE_CREATION: 'websiteCreation',
  DIGITAL_VISIBILITY: 'digitalVisibility',
} as const;
export type EnumOfferServiceId = ValueOf<typeof EnumOfferServiceId>;

/** The kinds of legal form; `getLegalFormLabel` finds the kind of a code. */
export const EnumTypeCompanies = {
  EI_EIRL: 'EI_EIRL',
  EURL_SARL: 'EURL_SARL',
  SASU_SAS: 'SASU_SAS',
  SCI: 'SCI',
  SCEI_RCS: 'SCEI_RCS',
  EARL: 'EARL',
  OTHER: 'OTHER',
} as const;
export type EnumTypeCompanies = ValueOf<typeof EnumTypeCompanies>;

/** Features that the back end grants company by company. */
export const EnumFlippableFeature = {
  VERSION_NUMBER_VISIBLE: 'APP_VERSION_NUMBER_VISIBLE',
  SCA: 'SCA',
  TDAE_EXTERNAL_ACCOUNT: 'APP_TDAE_EXTERNAL_ACCOUNT',
} as const;
export type EnumFlippableFeature = ValueOf<typeof EnumFlippableFeature>;

export const EnumCorporateFeatures = {
  IS_URSSAF_TDAE_ELIGIBILE: 'isUrssafTDAEEligible',
} as const;
export type EnumCorporateFeatures = ValueOf<typeof EnumCorporateFeatures>;

/**
 * The status also decides which cheque form is opened: at `PENDING` the one that opens the
 * service, at `VALIDATED` the one for paying in a cheque.
 */
export const enumCorporateChecksWalletStatus = {
  RESET: 'RESET',
  PENDING: 'PENDING',
  VALIDATED: 'VALIDATED',
} as const;
export type enumCorporateChecksWalletStatus = ValueOf<typeof enumCorporateChecksWalletStatus>;

/**
 * The value of `UNKNOWN` is 'N/A', so a comparison with the text 'UNKNOWN' would never match.
 */
export const enumCorporateStatusesValues = {
  NEED_MANUAL_VALIDATION: 'NEED_MANUAL_VALIDATION',
  PENDING: 'PENDING',
  REFUSED: 'REFUSED',
  UNKNOWN: 'N/A',
  VALIDATED: 'VALIDATED',
} as const;
export type enumCorporateStatusesValues = ValueOf<typeof enumCorporateStatusesValues>;

/** What the user is invited to do next to open the account. */
export const EnumHomePageCTAStatus = {
  EMPTY: 'empty',
  COMPANY: 'company',
  ACTIVITY: 'activity',
  IDENTITY: 'identity',
  UNDER_REVIEW: 'under_review',
  ONBOARDING_REFUSED: 'onboarding_refused',
  INFORMATIONS_REQUESTED: 'additional_information_requested',
  CARD_ORDER: 'card_order',
  ACTIVATE_CARD: 'activate_card',
  CREDIT_ACCOUNT: 'credit_account',
} as const;
export type EnumHomePageCTAStatus = ValueOf<typeof EnumHomePageCTAStatus>;

/**
 * The next two objects add further states for the company and the identity step, so code that
 * handles those steps has to cover both sets.
 */
export const EnumBasicKycStepStatus = {
  DISABLED: 'disabled',
  TODO: 'todo',
  DONE: 'done',
  REFUSED: 'refused',
} as const;
export type EnumBasicKycStepStatus = ValueOf<typeof EnumBasicKycStepStatus>;

export const EnumCompanyAdditionalKycStepStatus = {
  IN_PROGRESS: 'in_progress',
} as const;
export type EnumCompanyAdditionalKycStepStatus = ValueOf<typeof EnumCompanyAdditionalKycStepStatus>;

export const EnumIdentityAdditionalKycStepStatus = {
  INFORMATIONS_REQUESTED: 'additional_information_requested',
  UNDER_REVIEW: 'under_review',
} as const;
export type EnumIdentityAdditionalKycStepStatus = ValueOf<typeof EnumIdentityAdditionalKycStepStatus>;

/**
 * Repeats the strings of the three objects above, 4 + 1 + 2 = 7. As equal literals are the same
 * type, the compiler doesn't notice when a value of one object is used for another.
 */
export const EnumTdaeStepStatus = {
  DISABLED: 'disabled',
  TODO: 'todo',
  IN_PROGRESS: 'in_progress',
  UNDER_REVIEW: 'under_review',
  INFORMATIONS_REQUESTED: 'additional_information_requested',
  DONE: 'done',
  REFUSED: 'refused',
} as const;
export type EnumTdaeStepStatus = ValueOf<typeof EnumTdaeStepStatus>;

/**
 * The members of `KYCStepStatus` go by these values. Three of them also occur in
 * `EnumHomePageCTAStatus`, but the card step is 'card' here and 'card_order' or 'activate_card'
 * there, so the two can't be swapped.
 */
export const EnumKycSummarySteps = {
  COMPANY: 'company',
  ACTIVITY: 'activity',
  IDENTITY: 'identity',
  CARD: 'card',
} as const;
export type EnumKycSummarySteps = ValueOf<typeof EnumKycSummarySteps>;

export const EnumInvoicingDocumentType = {
  MONTHLY_INVOICE: 'MONTHLY_INVOICE',
} as const;
export type EnumInvoicingDocumentType = ValueOf<typeof EnumInvoicingDocumentType>;

/**
 * Compare the whole value: 'PROCESSED_FAIL' begins with 'PROCESSED', and a test of the beginning
 * would count a failure as done.
 */
export const EnumInvoicingDocumentStatus = {
  Initialized: 'INITIALIZED',
  Processed: 'PROCESSED',
  ProcessedFail: 'PROCESSED_FAIL',
} as const;
export type EnumInvoicingDocumentStatus = ValueOf<typeof EnumInvoicingDocumentStatus>;
