/*
 * Names the editions and tells from the settings which one this is.
 */
import { SETTINGS } from '@/settings';

export const EnumBrands = {
  ZELTO: 'zelto',
  KELDRA: 'keldra',
  OMBREL: 'ombrel',
} as const;

export type Brand = (typeof EnumBrands)[keyof typeof EnumBrands];

/** The edition that was built. */
export const BRAND: Brand = SETTINGS.BRAND;
