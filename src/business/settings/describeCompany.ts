/*
 * Turns a company into label and value pairs, ready for Informations. The fixed facts come first,
 * then describeOwners adds one entry or none.
 */
import type { BeneficialOwner, Corporate } from '@/business/corporate/corporateTypes';
import type { Information } from '@/business/settings/components/Informations';
import { t } from '@/core/texts/I18n';

const TEXTS = 'screens.profile.links.corporate';

/**
 * Drops null, undefined and empty parts before joining, so no separator is left dangling: a first
 * name without a last name gives just the first name.
 */
const joinKnown = (separator: string, ...parts: (string | null | undefined)[]) =>
  parts.filter(Boolean).join(separator);

/** Of the date of birth only the year is shown. */
const describeOwner = ({ firstName, lastName, birthdate }: BeneficialOwner) =>
  joinKnown(' - ', joinKnown(' ', firstName, lastName), birthdate?.slice(0, 4));

function describeOwners({ isPhysicalPerson, requester, beneficialOwners }: Corporate): Information[] {
  // Comes before the test for a physical person, so a sole owner is named as such in either case.
  if (requester?.isUniqueOwner) return [{ label: t(`${TEXTS}.uniqueOwner`), value: t('common.yes') }];
  if (isPhysicalPerson) return [];
  // An empty list joins to an empty string, which only || replaces with the text for no owner; ??
  // would let it through.
  const value = beneficialOwners?.map(describeOwner).join('\n') || t(`${TEXTS}.noBeneficialOwner`);
  return [{ label: t(`${TEXTS}.beneficialOwner`), value }];
}

/** What the customer may know of their company. */
export function describeCompany(company: Corporate): Information[] {
  const { name, siren, address, activityCode, legalFormLabel } = company;
  const { street, zipCode, city, country } = address;
  return [
    { label: t(`${TEXTS}.name`), value: name },
    { label: t(`${TEXTS}.siren`), value: siren },
    {
      label: t(`${TEXTS}.address`),
      value: street ? joinKnown('\n', street, zipCode, joinKnown(' ', city, country)) : '',
    },
    { label: t(`${TEXTS}.activityCode`), value: activityCode },
    { label: t(`${TEXTS}.legalFormLabel`), value: legalFormLabel || '-' },
    ...describeOwners(company),
  ];
}
