/*
 * Gathers what differs between the editions: names, sign-up notices, links, help channels and the
 * names of survey events. Each edition has a complete `BrandConfig`, and `BRAND_CONFIGS` finds it
 * by the edition's key. The choice is made once, when the module loads, so `BRAND_CONFIG` stays
 * the same while the application runs and its readers needn't ask which edition they are in.
 */
import {
  EnumOfferServiceCategory,
  EnumOfferServiceId,
  EnumOfferServiceType,
} from '@/business/corporate/corporateConstants';
import { BRAND, type Brand, EnumBrands } from './brand';
import { PartnersLinks } from './externalLinks';

/** A help channel of the edition, shaped like a service of an offer so that both stand in one list. */
export type SupportService = {
  id: EnumOfferServiceId;
  reference: string;
  type: EnumOfferServiceType;
  category: EnumOfferServiceCategory;
  /**
   * A channel that opens a link has this, the e-mail channel has `email` instead; a reader must
   * expect either to be absent.
   */
  redirectionUrl?: string;
  email?: string;
  termsOfUse?: { name?: string; url?: string };
};

export type BrandConfig = {
  /** The name that users know, not the key of the edition. */
  internalBankName: string;
  signupConfig: {
    shouldDisplayOperatedBy: boolean;
    shouldDisplayCommercialSolicitationOptin: boolean;
  };
  /** Whether customers belong to a regional bank, which they choose after signing in. */
  hasSubbanks: boolean;
  services: SupportService[];
  contractLinks: {
    CGU_ZELTO_PLATFORM: string;
    DATA_PROTECTION: string;
    /**
     * Optional, as is `TARIFF_TOS`: the Zelto edition has neither, so a screen must do without
     * them.
     */
    OPERATOR_DATA_PROTECTION?: string;
    ACCOUNT_TOS: string;
    TARIFF_TOS?: string;
    OFFERS: string;
  };
  /**
   * The `Record` makes all four names compulsory. Their values differ by edition: `INVOICING` is
   * `invoicing` in one and `invoicingKELDRA` in another.
   */
  survicateEvents: Record<'DISAPPOINTED_USER' | 'PRO_ACCOUNT' | 'INVOICING' | 'COMPTABILITY', string>;
  typeforms: { TRANSFER_LIMIT: string };
  /** Where the account-aggregation connector sends the user back. */
  tavixRedirectLink: string;
};

/**
 * Builds the three help channels in a fixed order: help centre, messaging, e-mail. The editions
 * differ only in the help centre's address and the e-mail address; messaging opens the same link
 * in all of them.
 */
function supportServices(helpCentreUrl: string, email: string): SupportService[] {
  // Shared by the three entries, so that they fall under the same type and category in a list of
  // services.
  const support = {
    type: EnumOfferServiceType.SUPPORT_ASSISTANCE,
    category: EnumOfferServiceCategory.ZELTO_SUPPORT,
  };
  // These ids serve as `reference` too, so both fields of a channel are equal.
  const { FAQ, INSTANT_MESSAGING, EMAIL_SUPPORT } = EnumOfferServiceId;
  return [
    { id: FAQ, reference: FAQ, ...support, redirectionUrl: helpCentreUrl },
    {
      id: INSTANT_MESSAGING,
      reference: INSTANT_MESSAGING,
      ...support,
      redirectionUrl: PartnersLinks.ZENDESK,
    },
    { id: EMAIL_SUPPORT, reference: EMAIL_SUPPORT, ...support, email },
  ];
}

/**
 * Shows neither of the two optional sign-up notices and has no regional banks.
 */
export const ZELTO_CONFIG: BrandConfig = {
  internalBankName: 'Zelto',
  signupConfig: { shouldDisplayOperatedBy: false, shouldDisplayCommercialSolicitationOptin: false },
  hasSubbanks: false,
  services: supportServices('https://aide.zelto.example/', 'support@zelto.example'),
  contractLinks: {
    CGU_ZELTO_PLATFORM: 'https://www.zelto.example/cgu-plateforme-de-gestion',
    DATA_PROTECTION: 'https://www.zelto.example/protection-des-donnees',
    ACCOUNT_TOS: 'https://www.zelto.example/contrat-cadre-compte-de-paiement',
    OFFERS: 'https://www.zelto.example/offres',
  },
  survicateEvents: {
    DISAPPOINTED_USER: 'disappointedUser',
    PRO_ACCOUNT: 'proAccount',
    INVOICING: 'invoicing',
    COMPTABILITY: 'comptability',
  },
  typeforms: { TRANSFER_LIMIT: 'https://formulaires.zelto.example/plafond-de-virement' },
  tavixRedirectLink: 'zelto://tavix',
};

/**
 * The only edition with regional banks. The scheme of its redirect link follows the name that
 * users see, not the key, so the two must not be confused when either changes.
 */
export const KELDRA_CONFIG: BrandConfig = {
  internalBankName: 'Strado',
  signupConfig: { shouldDisplayOperatedBy: true, shouldDisplayCommercialSolicitationOptin: true },
  hasSubbanks: true,
  services: supportServices('https://aide.strado.example/', 'support@strado.example'),
  contractLinks: {
    CGU_ZELTO_PLATFORM: 'https://www.strado.example/cgu-plateforme-de-gestion',
    DATA_PROTECTION: 'https://www.strado.example/protection-des-donnees',
    OPERATOR_DATA_PROTECTION: 'https://www.strado.example/banques-regionales',
    ACCOUNT_TOS: 'https://www.strado.example/contrat-cadre-compte-de-paiement',
    TARIFF_TOS: 'https://www.strado.example/conditions-tarifaires',
    OFFERS: 'https://www.strado.example/offres',
  },
  survicateEvents: {
    DISAPPOINTED_USER: 'disappointedUserKELDRA',
    PRO_ACCOUNT: 'proAccountKELDRA',
    INVOICING: 'invoicingKELDRA',
    COMPTABILITY: 'comptabilityKELDRA',
  },
  typeforms: { TRANSFER_LIMIT: 'https://formulaires.strado.example/plafond-de-virement' },
  tavixRedirectLink: 'strado://tavix',
};

/**
 * Has the same sign-up notices and optional contract links as the Keldra edition, but its
 * customers have no regional bank to choose.
 */
export const OMBREL_CONFIG: BrandConfig = {
  internalBankName: 'Lumeno',
  signupConfig: { shouldDisplayOperatedBy: true, shouldDisplayCommercialSolicitationOptin: true },
  hasSubbanks: false,
  services: supportServices('https://aide.lumeno.example/', 'support@lumeno.example'),
  contractLinks: {
    CGU_ZELTO_PLATFORM: 'https://www.lumeno.example/cgu-plateforme-de-gestion',
    DATA_PROTECTION: 'https://www.lumeno.example/protection-des-donnees',
    OPERATOR_DATA_PROTECTION: 'https://www.lumeno.example/banque/protection-des-donnees',
    ACCOUNT_TOS: 'https://www.lumeno.example/contrat-cadre-compte-de-paiement',
    TARIFF_TOS: 'https://www.lumeno.example/conditions-tarifaires',
    OFFERS: 'https://www.lumeno.example/offres',
  },
  survicateEvents: {
    DISAPPOINTED_USER: 'disappointedUserOMBREL',
    PRO_ACCOUNT: 'proAccountOMBREL',
    INVOICING: 'invoicingOMBREL',
    COMPTABILITY: 'comptabilityOMBREL',
  },
  typeforms: { TRANSFER_LIMIT: 'https://formulaires.lumeno.example/plafond-de-virement' },
  tavixRedirectLink: 'lumeno://tavix',
};

/**
 * `Record<Brand, …>` makes the type check fail when an edition is added to `EnumBrands` without
 * its configuration, so the lookup below always finds one for a valid `BRAND`.
 */
export const BRAND_CONFIGS: Record<Brand, BrandConfig> = {
  [EnumBrands.ZELTO]: ZELTO_CONFIG,
  [EnumBrands.KELDRA]: KELDRA_CONFIG,
  [EnumBrands.OMBREL]: OMBREL_CONFIG,
};

/** What the edition that was built differs in. */
export const BRAND_CONFIG: Readonly<BrandConfig> = BRAND_CONFIGS[BRAND];
