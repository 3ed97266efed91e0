import type { Corporate, CorporateReply } from '@/business/corporate/corporateTypes';

/** Lifts what the register knows of the company to the top, where it counts more than what stands there. */
export function hydrateCorporate({ information: known, ...corporate }: CorporateReply): Corporate {
  const information = known ?? {};
  return {
    ...corporate,
    name: information.name || '',
    siren: information.siren || '',
    legalFormCode: information.legalFormCode || '',
    legalFormLabel: information.legalFormLabel || '',
    activityCode: information.activityCode || '',
    activityLabel: information.activityLabel || '',
    activityStartDate: information.activityStartDate || '',
    address: information.address || { street: '', zipCode: '', city: '', country: '' },
    isMicroEntreprise: information.isMicroEntreprise || false,
    isPhysicalPerson: information.isPhysicalPerson || false,
  };
}
