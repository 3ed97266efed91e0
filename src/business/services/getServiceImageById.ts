/*
 * Pairs the id of an offered service with the component that draws its picture. The function hands
 * over the component itself, not a drawn element, so its caller decides on size and other props.
 */
import type { ComponentType } from 'react';
import type { EnumOfferServiceId } from '@/business/corporate/corporateConstants';
import { UrssafHeader } from '@/business/tdae/pictures/UrssafHeader';
import type { IconProps } from '@/ui/icons/IconSvg';
import { Accounting } from '@/ui/pictures/services/Accounting';
import { Credit } from '@/ui/pictures/services/Credit';
import { DigitalVisibility } from '@/ui/pictures/services/DigitalVisibility';
import { Factoring } from '@/ui/pictures/services/Factoring';
import { Financing } from '@/ui/pictures/services/Financing';
import { Healthcare } from '@/ui/pictures/services/Healthcare';
import { MultiriskInsurance } from '@/ui/pictures/services/MultiriskInsurance';
import { OtherServices } from '@/ui/pictures/services/OtherServices';
import { PaymentTerminal } from '@/ui/pictures/services/PaymentTerminal';
import { ProfessionalLiability } from '@/ui/pictures/services/ProfessionalLiability';
import { ProvidentInsurance } from '@/ui/pictures/services/ProvidentInsurance';
import { TenYearGuarantee } from '@/ui/pictures/services/TenYearGuarantee';
import { WebsiteCreation } from '@/ui/pictures/services/WebsiteCreation';

/**
 * The ids used as keys are checked by the compiler, but `Partial` lets an id go without a picture,
 * so a new id doesn't fail to compile here. Each component has to accept `IconProps`, as callers
 * draw them all alike.
 */
const IMAGES: Partial<Record<EnumOfferServiceId, ComponentType<IconProps>>> = {
  factoring: Factoring,
  credit: Credit,
  paymentTerminal: PaymentTerminal,
  professionalLiability: ProfessionalLiability,
  tenYearGuarantee: TenYearGuarantee,
  multiriskInsurance: MultiriskInsurance,
  providentInsurance: ProvidentInsurance,
  healthcare: Healthcare,
  accounting: Accounting,
  urssaf: UrssafHeader,
  financing: Financing,
  otherServicesOMBREL: OtherServices,
  websiteCreation: WebsiteCreation,
  digitalVisibility: DigitalVisibility,
};

/**
 * For `credit` this gives the `Credit` component, for an id without an entry `undefined`. There is
 * no picture to fall back on, so check the result before drawing it: React throws on an undefined
 * element type.
 */
export const getServiceImageById = (id: EnumOfferServiceId) => IMAGES[id];
