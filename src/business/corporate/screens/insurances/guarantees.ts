/*
 * Holds the fixed table from which the insurance list, its navigator, the detail pages and the
 * modals are all drawn. An entry meets the offer's own data through `id`, under which the services
 * are looked up, while `route` and `modal.route` name the screens to open. `as const` keeps each
 * value as a literal type, which lets route names and text keys be checked where they are used.
 * Entries without a modal or web page still spell out `undefined`, so that the fields can be read
 * on any entry.
 */
import { EnumOfferServiceId } from '@/business/corporate/corporateConstants';
import { CardWarning } from '@/ui/icons/CardWarning';
import { DeliveryGuarantee } from '@/ui/icons/DeliveryGuarantee';
import { Hospital } from '@/ui/icons/Hospital';
import { Legal } from '@/ui/icons/Legal';
import { ManufacturersGuarantee } from '@/ui/icons/ManufacturersGuarantee';
import { Medecine } from '@/ui/icons/Medecine';
import { TravelGuarantee } from '@/ui/icons/TravelGuarantee';

/**
 * The guarantees in the order of their list. `texts` names their group in the catalogue, `online` says what the
 * service's web page is for, and `modal` shows all that is covered. Premium ones come with the extended card only.
 */
export const GUARANTEES = [
  {
    id: EnumOfferServiceId.ADMINISTRATIVE_ASSISTANCE,
    texts: 'legalInsurance',
    icon: Legal,
    route: 'INSURANCES_LEGAL',
    modal: { route: 'MODAL_INSURANCE_LEGAL', insurer: 'europAssistance' },
    online: undefined,
    isPremium: false,
  },
  {
    id: EnumOfferServiceId.CARD_FRAUD,
    texts: 'cardInsurance',
    icon: CardWarning,
    route: 'INSURANCES_CARD',
    modal: undefined,
    online: 'claim',
    isPremium: false,
  },
  {
    id: EnumOfferServiceId.TRAVEL_ABROAD_HEALTH_GUARANTEES,
    texts: 'travelInsurance',
    icon: Medecine,
    route: 'INSURANCES_DISEASE_TRAVEL',
    modal: { route: 'MODAL_INSURANCE_DISEASE', insurer: 'europAssistance' },
    online: 'attestation',
    isPremium: false,
  },
  {
    id: EnumOfferServiceId.TRAVEL_ABROAD_OTHER_GUARANTEES,
    texts: 'otherTravelInsurance',
    icon: TravelGuarantee,
    route: 'INSURANCES_OTHER_TRAVEL',
    modal: { route: 'MODAL_INSURANCE_OTHER_TRAVEL', insurer: 'europAssistance' },
    online: 'attestation',
    isPremium: false,
  },
  {
    id: EnumOfferServiceId.HOSPITALIZATION_GUARANTEE,
    texts: 'hospitalizationInsurance',
    icon: Hospital,
    route: 'INSURANCES_HOSPITALIZATION',
    modal: { route: 'MODAL_INSURANCE_HOSPITALIZATION', insurer: 'mutuaide' },
    online: 'claim',
    isPremium: true,
  },
  {
    id: EnumOfferServiceId.MATERIAL_GUARANTEE,
    texts: 'packageInsurance',
    icon: DeliveryGuarantee,
    route: 'INSURANCES_MATERIAL',
    modal: { route: 'MODAL_INSURANCE_MATERIAL', insurer: 'mutuaide' },
    online: 'claim',
    isPremium: true,
  },
  {
    id: EnumOfferServiceId.MANUFACTURE_WARRANTY,
    texts: 'constructorInsurance',
    icon: ManufacturersGuarantee,
    route: 'INSURANCES_GUARANTEE',
    modal: undefined,
    online: 'claim',
    isPremium: true,
  },
] as const;

/**
 * A union of the entries, not one wide shape: checking `online` or `modal` narrows it to the
 * entries that match, and with them to the text groups that have the keys in question.
 */
export type Guarantee = (typeof GUARANTEES)[number];
