import { EnumOfferServiceId } from '@/business/corporate/corporateConstants';

/** The services of an offer that are presented as insurances, in the order of their list. */
export const visibleInsuranceServices: EnumOfferServiceId[] = [
  EnumOfferServiceId.CARD_FRAUD,
  EnumOfferServiceId.TRAVEL_ABROAD_HEALTH_GUARANTEES,
  EnumOfferServiceId.TRAVEL_ABROAD_OTHER_GUARANTEES,
  EnumOfferServiceId.HOSPITALIZATION_GUARANTEE,
  EnumOfferServiceId.MATERIAL_GUARANTEE,
  EnumOfferServiceId.MANUFACTURE_WARRANTY,
  EnumOfferServiceId.NOTICE_BLACK_CARD,
  EnumOfferServiceId.NOTICE_WHITE_CARD,
];
