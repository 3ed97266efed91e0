/*
 * Builds the catalogue of offers once, when the module loads, and answers two questions about it:
 * which offer has an id, and which of its services a company may see. Small factories fill in the
 * fields that similar services share, and lists such as MANAGEMENT and PARTNERS are spread into
 * several offers. The spread copies references only, so a service changed in place changes in each
 * offer that lists it. Treat offers and services as read-only, and copy before adapting one.
 */
import { refuse } from '../../refuse';

/** A service as the application shows it. */
export interface OfferService {
  /**
   * Tells services apart within one offer only. "travelAbroadOtherGuarantees" has no contact in
   * the basic offer but a page, phone and email in the extended one, so look an id up in the offer
   * at hand.
   */
  id: string;
  /**
   * The factories below fix this value: partner gives "SERVICE" and insurance gives
   * "INSURANCE_GUARANTEE".
   */
  type: 'BANKING' | 'SUPPORT_ASSISTANCE' | 'INSURANCE_GUARANTEE' | 'MANAGEMENT' | 'SERVICE';
  /**
   * A free string, unlike the type, so the compiler doesn't catch a misspelt category.
   */
  category: string;
  /** The name of the partner's page. */
  page?: string;
  /** The card whose notice of insurances the service is. */
  notice?: 'blanche' | 'noire';
  /**
   * Phone and email are independent: claims and assistance give both, while PHONE_SUPPORT has a
   * phone alone.
   */
  phone?: string;
  email?: string;
  /** The document that binds whoever uses the service; some lack their page. */
  terms?: { name: string; page?: string };
}

/**
 * An offer pairs its price with two separate lists, the packages it includes and the services it
 * shows.
 */
export interface Offer {
  /**
   * Must be unique among OFFERS and FORMER_OFFER together, since findOffer returns the first
   * match.
   */
  id: string;
  reference: string;
  /**
   * Doesn't identify an offer: FORMER_OFFER takes "BASIC_CARD" over from the first one.
   */
  offerType: 'BASIC_CARD' | 'EXTENDED_CARD' | 'MANAGEMENT_TOOLS' | 'STRICTLY_MANAGEMENT_TOOLS';
  /** Euros without VAT. */
  monthlyPrice: number;
  /**
   * A fraction, not a percentage: 9.9 at a rate of 0.2 comes to 11.88 with VAT.
   */
  VATRate: number;
  /** Months. */
  trialDuration: number;
  /**
   * Kept by hand and not derived from the services. "emailSupport" is a package with no service of
   * that id, and the basic offer shows "hospitalizationGuarantee" without having it as a package.
   */
  offerPackages: { serviceId: string }[];
  /**
   * The order is kept by servicesOf, so it is the order that callers get.
   */
  services: OfferService[];
}

/**
 * Wraps bare ids in the shape of offerPackages: packages('check') gives [{ serviceId: 'check' }].
 * The ids aren't compared with those of the services.
 */
const packages = (...ids: string[]) => ids.map((serviceId) => ({ serviceId }));

/**
 * Uses the name of the document as the name of its page too. A document without a page is written
 * out instead, as for "directDebit".
 */
const terms = (name: string) => ({ name, page: name });
/**
 * One object, shared by the account itself and its transfers.
 */
const ACCOUNT_TERMS = terms('Conditions générales du compte');

/**
 * Part of each offer, the former one included, so an addition here reaches them all.
 */
const MANAGEMENT: OfferService[] = [
  {
    id: 'managementPlatform',
    type: 'MANAGEMENT',
    category: 'FEATURE',
    terms: terms('Conditions générales de la plateforme'),
  },
  { id: 'bankingAggregation', type: 'MANAGEMENT', category: 'FEATURE' },
];

/**
 * Requires a page, which OfferService leaves optional. An entry that also needs terms, such as
 * "urssaf", is written out in full.
 */
const partner = (id: string, category: string, page: string): OfferService => ({
  id,
  type: 'SERVICE',
  category,
  page,
});

/**
 * Also part of each offer. Two of its ids, "financing" and "otherServicesOMBREL", are repeated in
 * AGENCY_SERVICES and must change together with it.
 */
const PARTNERS: OfferService[] = [
  partner('paymentTerminal', 'FINANCING_PAYMENT', 'Terminal de paiement'),
  partner('factoring', 'FINANCING_PAYMENT', 'Affacturage'),
  partner('credit', 'FINANCING_PAYMENT', 'Crédit'),
  partner('financing', 'FINANCING_PAYMENT', 'Financement'),
  partner('otherServicesOMBREL', 'FINANCING_PAYMENT', 'Services en agence'),
  partner('accounting', 'ADMINISTRATIVE_ACCOUNTING', 'Expert-comptable'),
  {
    id: 'urssaf',
    type: 'SERVICE',
    category: 'ADMINISTRATIVE_ACCOUNTING',
    page: 'Déclaration de revenus',
    terms: terms('Conditions du service de déclaration'),
  },
  partner('websiteCreation', 'DIGITAL_PRESENCE', 'Site internet'),
  partner('digitalVisibility', 'DIGITAL_PRESENCE', 'Visibilité locale'),
  partner('professionalLiability', 'INSURRANCE_ASSISTANCE', 'Responsabilité civile'),
  partner('tenYearGuarantee', 'INSURRANCE_ASSISTANCE', 'Garantie décennale'),
  partner('healthcare', 'INSURRANCE_ASSISTANCE', 'Mutuelle santé'),
  partner('providentInsurance', 'INSURRANCE_ASSISTANCE', 'Prévoyance'),
  partner('multiriskInsurance', 'INSURRANCE_ASSISTANCE', 'Assurance multirisque'),
];

/**
 * What comes with a bank account: spread into the two card offers and the former one, but not into
 * the two offers of tools.
 */
const ACCOUNT: OfferService[] = [
  { id: 'bankAccount', type: 'BANKING', category: 'BANK_ACCOUNT', terms: ACCOUNT_TERMS },
  { id: 'transfer', type: 'BANKING', category: 'TRANSACTION', terms: ACCOUNT_TERMS },
  {
    id: 'directDebit',
    type: 'BANKING',
    category: 'TRANSACTION',
    terms: { name: 'Conditions des prélèvements' },
  },
  { id: 'check', type: 'BANKING', category: 'TRANSACTION', terms: terms('Conditions du service de chèques') },
];

/**
 * The contact is spread last, so whatever it holds wins over the fixed fields. Without one, the
 * service has no page, phone or email.
 */
const insurance = (id: string, contact: Partial<OfferService> = {}): OfferService => ({
  id,
  type: 'INSURANCE_GUARANTEE',
  category: 'PARTNER_INSURANCE',
  ...contact,
});
/**
 * Claims share one phone and one address; only the page differs between them.
 */
const claims = (page: string) => ({ page, phone: '01 99 00 45 45', email: 'sinistres@assureur.example' });
/**
 * Same shape as claims, with the contact used for travel.
 */
const assistance = (page: string) => ({ page, phone: '01 99 00 46 46', email: 'voyages@assureur.example' });

/**
 * The value of "notice" is one of the two card names that the route in notices.ts accepts before
 * ".pdf".
 */
const WHITE_NOTICE = insurance('noticeWhiteCard', { notice: 'blanche' });
/**
 * Listed by the extended offer only, which carries the white notice as well.
 */
const BLACK_NOTICE = insurance('noticeBlackCard', { notice: 'noire' });

/**
 * Only the extended offer lists it, in its packages as well as in its services.
 */
const PHONE_SUPPORT: OfferService = {
  id: 'phoneSupport',
  type: 'SUPPORT_ASSISTANCE',
  category: 'ZELTO_SUPPORT',
  phone: '01 99 00 12 12',
};

/** The catalogue, in the order in which the billing service tells it. */
export const OFFERS: Offer[] = [
  {
    id: 'offer-basic',
    reference: 'Carte Blanche',
    offerType: 'BASIC_CARD',
    monthlyPrice: 9.9,
    VATRate: 0.2,
    trialDuration: 1,
    offerPackages: packages(
      'basicCard',
      'check',
      'managementPlatform',
      'emailSupport',
      'cardFraud',
      'travelAbroadOtherGuarantees',
      'bankingAggregation',
      'urssaf',
    ),
    services: [
      ...ACCOUNT,
      { id: 'basicCard', type: 'BANKING', category: 'BANK_CARD' },
      insurance('cardFraud', claims('Déclaration de fraude à la carte')),
      // Nothing tells how to reach this one.
      insurance('travelAbroadOtherGuarantees'),
      // The application keeps it for the other card.
      insurance('hospitalizationGuarantee', claims('Déclaration d’hospitalisation')),
      WHITE_NOTICE,
      ...MANAGEMENT,
      ...PARTNERS,
    ],
  },
  {
    id: 'offer-extended',
    reference: 'Carte Noire',
    offerType: 'EXTENDED_CARD',
    monthlyPrice: 24.9,
    VATRate: 0.2,
    trialDuration: 1,
    offerPackages: packages(
      'extendedCard',
      'check',
      'managementPlatform',
      'phoneSupport',
      'emailSupport',
      'cardFraud',
      'travelAbroadHealthGuarantees',
      'travelAbroadOtherGuarantees',
      'hospitalizationGuarantee',
      'revenueGuarantee',
      'materialGuarantee',
      'manufacturerWarranty',
      'administrativeAssistance',
      'bankingAggregation',
      'urssaf',
    ),
    services: [
      ...ACCOUNT,
      { id: 'extendedCard', type: 'BANKING', category: 'BANK_CARD' },
      insurance('cardFraud', claims('Déclaration de fraude à la carte')),
      insurance('travelAbroadHealthGuarantees', assistance('Attestation de santé en voyage')),
      insurance('travelAbroadOtherGuarantees', assistance('Attestation de voyage')),
      insurance('hospitalizationGuarantee', claims('Déclaration d’hospitalisation')),
      insurance('materialGuarantee', claims('Déclaration de commande de matériel')),
      insurance('manufacturerWarranty', claims('Déclaration de panne')),
      WHITE_NOTICE,
      BLACK_NOTICE,
      PHONE_SUPPORT,
      {
        id: 'administrativeAssistance',
        type: 'SUPPORT_ASSISTANCE',
        category: 'PARTNER_SUPPORT',
        phone: '01 99 00 78 78',
        email: 'juridique@assureur.example',
      },
      ...MANAGEMENT,
      ...PARTNERS,
    ],
  },
  {
    id: 'offer-tools',
    reference: 'Outils de gestion',
    offerType: 'MANAGEMENT_TOOLS',
    monthlyPrice: 0,
    VATRate: 0.2,
    trialDuration: 0,
    offerPackages: packages('managementPlatform', 'bankingAggregation'),
    services: [...MANAGEMENT, ...PARTNERS],
  },
  {
    id: 'offer-tools-only',
    reference: 'Gestion seule',
    offerType: 'STRICTLY_MANAGEMENT_TOOLS',
    monthlyPrice: 14.9,
    VATRate: 0.2,
    trialDuration: 2,
    offerPackages: packages('managementPlatform', 'emailSupport', 'bankingAggregation', 'urssaf'),
    services: [
      ...MANAGEMENT,
      {
        id: 'priceBrochure',
        type: 'SUPPORT_ASSISTANCE',
        category: 'ZELTO_SUPPORT',
        page: 'Conditions tarifaires',
      },
      ...PARTNERS,
    ],
  },
];

/** No longer sold, but some customers still have it. */
const FORMER_OFFER: Offer = {
  ...OFFERS[0],
  id: 'offer-former',
  services: [...ACCOUNT, WHITE_NOTICE, ...MANAGEMENT, ...PARTNERS],
};

/**
 * Compared with service ids as plain strings. An id that matches no service raises no error; that
 * service would simply stay visible to everybody.
 */
const AGENCY_SERVICES = ['financing', 'otherServicesOMBREL'];

/**
 * Returns a new array, in the same order, that holds the same service objects. For "offer-tools",
 * 2 management and 14 partner services make 16 with agencies and 14 without.
 */
export const servicesOf = ({ services }: Offer, hasAgencies: boolean): OfferService[] =>
  services.filter(({ id }) => hasAgencies || !AGENCY_SERVICES.includes(id));

/**
 * Finds an offer whether or not it is still sold; an unknown id is refused with a 404.
 */
export function findOffer(id: string): Offer {
  // The former offer joins the search only here, so code that lists OFFERS doesn't present it
  // while a customer who has it can still be served.
  return [...OFFERS, FORMER_OFFER].find((offer) => offer.id === id) ?? refuse(404, 'offer_not_found', id);
}
