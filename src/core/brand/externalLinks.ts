import { BRAND, type Brand } from './brand';

/** Contracts of partners; those of the edition are in `BRAND_CONFIG`. */
export const ContractLinks = {
  CGU_LEMONWAY: 'https://www.lemonway.example/conditions-generales-utilisation',
} as const;

export const UrssafLinks = {
  MICRO_DEFINITION: 'https://www.autoentrepreneur.example/essentiel-du-statut',
  AUTO_ENTREPRENEUR: 'https://www.autoentrepreneur.example/',
  SOCIALS_CONTRIBUTIONS: 'https://www.cotisations-sociales.example/',
  DEBIT_MANDATE: 'https://www.zelto.example/mandat-de-prelevement-sepa',
} as const;

const LEGALPLACE: Record<Brand, string> = {
  zelto: 'https://www.legalplace.example/creation-micro-entreprise',
  keldra: 'https://strado.legalplace.example/creation-micro-entreprise',
  ombrel: 'https://lumeno.legalplace.example/creation-micro-entreprise',
};

export const PartnersLinks = {
  LEGALPLACE: LEGALPLACE[BRAND],
  LEMONWAY: 'https://www.lemonway.example/',
  /** Where all addresses of the credit site begin that have to be opened outside the application. */
  YOUNITED: 'http://www.younited.example',
  ZENDESK: 'https://www.zendesk.example/',
} as const;

export const FranceCountryCode = 'FRA';
