import type { BillingOfferReply } from '@/business/corporate/BillingApi';
import type { BillingOffer } from '@/business/corporate/corporateTypes';

/** Gives the catalogue's offers the shape of a subscribed one. */
export const hydrateCorporateOffers = (offers: BillingOfferReply[]): BillingOffer[] =>
  offers.map(({ id, reference, offerType, monthlyPrice, VATRate, trialDuration, offerPackages }) => ({
    id,
    title: reference,
    offerType,
    trialDuration,
    planFee: { monthly: { withoutVAT: monthlyPrice, withVAT: monthlyPrice + monthlyPrice * VATRate } },
    offerPackages: offerPackages ?? [],
  }));
