/*
 * Tests an offer type by strict equality, so null, undefined and unknown types all give false.
 */
import { EnumOfferType } from '@/business/corporate/corporateConstants';

export const isStriclyManagementToolsOffer = (offerType?: string | null): boolean =>
  offerType === EnumOfferType.STRICTLY_MANAGEMENT_TOOLS;

export const isManagementToolsOffer = (offerType?: string | null): boolean =>
  offerType === EnumOfferType.MANAGEMENT_TOOLS;
