import type { OfferService } from '@/business/corporate/corporateTypes';

type AdditionalServices = { additionalServices: OfferService[]; isLoading: boolean; error?: string };

const NONE: AdditionalServices = { additionalServices: [], isLoading: false };

/** STAND-IN useAdditionalServices: finds nothing. */
export const useAdditionalServices = (): AdditionalServices => NONE;
