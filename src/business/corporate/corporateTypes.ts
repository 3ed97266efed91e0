import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import type {
  EnumBasicKycStepStatus,
  EnumCompanyAdditionalKycStepStatus,
  EnumGlobalStatus,
  EnumHomePageCTAStatus,
  EnumIdentityAdditionalKycStepStatus,
  EnumOfferServiceCategory,
  EnumOfferServiceId,
  EnumOfferServiceType,
  EnumOfferType,
  EnumTdaeStepStatus,
  enumCorporateChecksWalletStatus,
  enumCorporateStatusesValues,
} from '@/business/corporate/corporateConstants';

/** One period during which the company held an offer. */
export type Subscription = { offerId: string; startedAt: string };

/** The person who opens the account. What was not answered yet is absent. */
export type CorporateRequester = {
  firstName: string;
  lastName: string;
  /** The only partner of the company. */
  isUniqueOwner: boolean;
  isFRPerson?: boolean;
  isUSPerson?: boolean;
  hasOtherFiscalResidences?: boolean;
  /** `countryCode` has three letters; the two others are for "FRA" alone. */
  birthplace?: { countryCode: string; zipCode?: string; cityName?: string };
  /** "YYYY-MM-DD". */
  identity?: { birthDate: string };
};

/** Of owners that the register has named, any of it may be missing, and `birthdate` a full date in place of the year. */
export type BeneficialOwner = {
  firstName?: string | null;
  lastName?: string | null;
  birthdate?: string | null;
};

/** Where the card goes to. */
export type DeliveryAddress = {
  firstName: string;
  lastName: string;
  line1: string;
  line2?: string;
  zipCode: string;
  city: string;
  country: 'FRANCE';
};

/** What the back end knows of a company from the register. Texts are empty until the company is chosen. */
export type RegisteredInformation = {
  name: string;
  siren: string;
  legalFormCode: string;
  legalFormLabel: string;
  activityCode: string;
  activityLabel: string;
  activityStartDate: string;
  address: { street: string; zipCode: string; city: string; country: string };
  isMicroEntreprise: boolean;
  /** A sole trader, in contrast to a company of its own. */
  isPhysicalPerson: boolean;
};

/** The customer's company. */
export type Corporate = RegisteredInformation & {
  id: string;
  requester?: CorporateRequester;
  beneficialOwners?: BeneficialOwner[];
  deliveryAddress?: DeliveryAddress;
  /** The outcome of each check of the company. */
  statuses?: Record<string, enumCorporateStatusesValues>;
  /** Names of the features that the back end switches on. */
  featureFlipping?: { features?: string[] };
  /** What the company may use, by `EnumCorporateFeatures`. */
  features?: Record<string, boolean>;
  subscriptions?: Subscription[] | null;
  checksWallet?: { status?: enumCorporateChecksWalletStatus };
  /** The regional bank, in the edition that has them. */
  subBankId?: string;
  /** The user says that the company exists already. */
  isDeclaredExisting?: boolean;
  createdAt?: string;
  globalStatusValidatedAt?: string;
};

/** A company as the back end sends it. */
export type CorporateReply = Omit<Corporate, keyof RegisteredInformation> & {
  information?: Partial<RegisteredInformation> | null;
};

export type KycStepStatus =
  EnumBasicKycStepStatus | EnumCompanyAdditionalKycStepStatus | EnumIdentityAdditionalKycStepStatus;

/** How far the company is on its way to an account. */
export type CorporateLifecycle = {
  KYCStepStatus: {
    company: KycStepStatus;
    activity?: KycStepStatus;
    identity: KycStepStatus;
    card: KycStepStatus;
  };
  nextAction: EnumHomePageCTAStatus;
  services: { tdae: EnumTdaeStepStatus };
};

export type OfferService = {
  id: EnumOfferServiceId;
  reference: string;
  type: EnumOfferServiceType;
  category: EnumOfferServiceCategory;
  redirectionUrl?: string;
  email?: string;
  phone?: string;
  /** The document may lack its address. */
  termsOfUse?: { name?: string; url?: string };
};

/** Prices are in euros a month, the free trial in months. */
export type CorporateOffer = {
  id: string;
  title: string;
  offerType: EnumOfferType;
  trialDuration: number;
  planFee: { monthly: { withoutVAT: number; withVAT: number } };
  services?: OfferService[];
  offerPackages: { serviceId: EnumOfferServiceId }[];
};

/** An offer of the catalogue, of the same shape so that a chosen one can stand in for the subscribed one. */
export type BillingOffer = Omit<CorporateOffer, 'services'>;

/** What comes of the order of a card. */
export type CardOrderOutcome = {
  /** As they are then. */
  accounts: BankAccount[];
  /** The bank had it from a press before, whose answer got lost: that one's PIN and address count. */
  isEarlierOrder: boolean;
};

/** The offers that come with a card. */
export type CardOfferType = Extract<EnumOfferType, 'BASIC_CARD' | 'EXTENDED_CARD'>;
export type BankOffer = BillingOffer & { offerType: CardOfferType };

/** What the mandate for the subscription's direct debit shows. `amount` is in euros a month without VAT. */
export type UserSepaDetails = { name: string; email: string; iban: string; amount: number };

/** The form for cheques that is to be opened. */
export type ChecksFormUrl = { uri: string; walletStatus: enumCorporateChecksWalletStatus };

/** A company found by the search, with what the choice of it adds. */
export type CompanyInformation = {
  siren: string;
  /** Missing when the company hides its details. */
  name?: string;
  city?: string;
  postalCode?: string;
  legalFormCode?: string;
  diffusible?: boolean;
  isLegalFormValid?: boolean;
  id?: string;
  isCorporateWithHiddenAttributes?: boolean;
  isMicroEntreprise?: boolean;
};

/** A commune under one of its postcodes; some have none. */
export type City = { cityName: string; zipCode?: string };

/** A regional bank with the departments that it serves. */
export type SubBank = { id: number | string; fullName: string; deptCodes?: (number | string)[] | null };

export type CorporateState = {
  corporate: Corporate | null;
  /** The PIN chosen for a card, until the order that sends it has succeeded. It never leaves this place otherwise. */
  pin: string | null;
  globalStatus: EnumGlobalStatus | null;
  deliveryAddress: DeliveryAddress | null;
  subscribedOffer: Partial<CorporateOffer> | null;
  lifecycle: CorporateLifecycle | null;
  isFetchingCorporate: boolean;
  isFetchingCorporateOffer: boolean;
  activityDetails: { uri: string } | null;
  /** The questionnaire was sent, and the company service doesn't know yet. */
  isActivityUnreported: boolean;
  /** So was the form that asks for cheques. */
  isChequeFormUnreported: boolean;
  corporateOfferFetchError: string | null;
  checksFormUrl: ChecksFormUrl | null;
  paymentMethodIds: string[];
  userSepaDetails: UserSepaDetails | null;
};
