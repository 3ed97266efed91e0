/*
 * Describes the customer form as data: its field names, and its sections with translated titles
 * and placeholders. The texts are looked up once, when the module is first loaded. The `order`
 * numbers run on across sections, from 1 to 10, so a field inserted after the country would take 7
 * and move all later ones up.
 */
import { t } from '@/core/texts/I18n';

/** The fields of the customer form. */
export const EnumFields = {
  name: 'name',
  address: 'address',
  addressAdditional: 'addressAdditional',
  zipCode: 'zipCode',
  city: 'city',
  country: 'country',
  sirenSiret: 'sirenSiret',
  vat: 'vat',
  email: 'email',
  phone: 'phone',
} as const;
/**
 * Shares its name with the constant; each key equals its value, so the keys serve as the type of
 * the ids.
 */
export type EnumFields = keyof typeof EnumFields;

/**
 * Common start of the text keys. Their last parts are not always the ids: `sirenSiret` has its
 * text under `siren`.
 */
const TEXTS = 'customer.create.form';

/** The form's sections from top to bottom. `order` leads the keyboard's "next" key through all of them. */
export const FORM: { title: string; fields: { id: EnumFields; placeholder: string; order: number }[] }[] = [
  {
    title: t(`${TEXTS}.customer.title`),
    fields: [{ id: EnumFields.name, placeholder: t(`${TEXTS}.customer.fields.name.placeholder`), order: 1 }],
  },
  {
    title: t(`${TEXTS}.address.title`),
    fields: [
      { id: EnumFields.address, placeholder: t(`${TEXTS}.address.fields.address.placeholder`), order: 2 },
      {
        id: EnumFields.addressAdditional,
        placeholder: t(`${TEXTS}.address.fields.addressAdditional.placeholder`),
        order: 3,
      },
      { id: EnumFields.zipCode, placeholder: t(`${TEXTS}.address.fields.zipCode.placeholder`), order: 4 },
      { id: EnumFields.city, placeholder: t(`${TEXTS}.address.fields.city.placeholder`), order: 5 },
      { id: EnumFields.country, placeholder: t(`${TEXTS}.address.fields.country.placeholder`), order: 6 },
    ],
  },
  {
    title: t(`${TEXTS}.corporate.title`),
    fields: [
      { id: EnumFields.sirenSiret, placeholder: t(`${TEXTS}.corporate.fields.siren.placeholder`), order: 7 },
      { id: EnumFields.vat, placeholder: t(`${TEXTS}.corporate.fields.vat.placeholder`), order: 8 },
    ],
  },
  {
    title: t(`${TEXTS}.contact.title`),
    fields: [
      { id: EnumFields.email, placeholder: t(`${TEXTS}.contact.fields.email.placeholder`), order: 9 },
      { id: EnumFields.phone, placeholder: t(`${TEXTS}.contact.fields.phone.placeholder`), order: 10 },
    ],
  },
];
