import { createInstance } from 'i18next';
import { EnumOfferServiceId } from '@/business/corporate/corporateConstants';
import { BRAND } from '@/core/brand/brand';
import { BRAND_CONFIG } from '@/core/brand/brandConfig';
import * as catalogue from './catalogue';
import type { ListKey, TextKey } from './textKeys';

export type { ListKey, TextKey };

export type TextOptions = {
  /** Selects the plural form, and fills `{{count}}`. */
  count?: number;
  /** Selects the form of the text made for a circumstance, such as "night". */
  context?: string;
  /** Returned as it stands when the edition has no such text. */
  defaultValue?: string;
  /** The variables of the text, inserted as they stand: format amounts and dates before. */
  [variable: string]: string | number | boolean | null | undefined;
};

const VARIANT = `%${BRAND}%`;

const engine = createInstance();
engine.init({
  lng: 'fr',
  fallbackLng: 'fr',
  resources: { fr: { common: { ...catalogue } } },
  defaultNS: 'common',
  nsSeparator: false,
  interpolation: {
    escapeValue: false,
    defaultVariables: {
      internalBankName: BRAND_CONFIG.internalBankName,
      supportEmail: BRAND_CONFIG.services.find(({ id }) => id === EnumOfferServiceId.EMAIL_SUPPORT)?.email,
    },
  },
});
// The engine would ask Intl.PluralRules, which phones lack and which puts a million in a class of its own.
engine.services.pluralResolver.getSuffix = (_language: string, count: number) =>
  count < 2 ? '_one' : '_other';

/** The edition's own wording goes first; that of a list's element stands in the edition's own list. */
function withVariants(key: string): string[] {
  return [`${key}${VARIANT}`, key.replace(/\.\d+$/, `${VARIANT}$&`), key];
}

function translate(keys: readonly string[], options: TextOptions = {}): unknown {
  // The engine takes a group of texts for a text, and completes keys that it doesn't know: it only gets known texts.
  const found = keys
    .flatMap(withVariants)
    .find((key) => engine.exists(key, { ...options, returnObjects: options.returnObjects === true }));
  return found === undefined ? (options.defaultValue ?? keys.at(-1)) : engine.t(found, options);
}

/** The French text of a key, or of the first key of a list that has one. */
export function t(
  key: TextKey | readonly TextKey[],
  options?: TextOptions & { returnObjects?: false },
): string;
export function t(key: ListKey, options: TextOptions & { returnObjects: true }): string[];
export function t(key: string | readonly string[], options?: TextOptions): unknown {
  return translate(typeof key === 'string' ? [key] : key, options);
}

/** For a key completed at run time, with a server's code for instance, that may lead to no text. */
export function translateOr(key: string, fallbackKey: TextKey, options?: TextOptions): string {
  return translate([key, fallbackKey], options) as string;
}

export function hasText(key: string): boolean {
  return withVariants(key).some((candidate) => engine.exists(candidate, { returnObjects: false }));
}

/** For code outside screens; screens take `t` from `useTranslation`. */
export const I18n = { t };

const translation = { t };

/** The language and the edition never change while the application runs, so that no screen has to follow them. */
export function useTranslation() {
  return translation;
}
