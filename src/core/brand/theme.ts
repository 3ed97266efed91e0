import { BRAND } from '@/core/brand/brand';
import { PALETTES } from '@/core/brand/palettes';

/** The palette of the edition that was built: every component takes its colours from here. */
export const THEME = PALETTES[BRAND];

/** The few colours that stay the same in every edition. */
export const FIXED_COLORS = PALETTES.zelto;

// From the top left to the bottom right of the pages that present a service.
export const BLACK_GRADIENT_0 = '#4A4D57';
export const BLACK_GRADIENT_1 = '#2E3038';
export const BLACK_GRADIENT_2 = '#1F2026';
export const BLACK_GRADIENT_3 = '#131317';
