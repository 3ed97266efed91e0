import { BRAND } from '@/core/brand/brand';
import { PALETTES } from '@/core/brand/palettes';

/** The palette of the edition that was built: every component takes its colours from here. */
export const THEME = PALETTES[BRAND];

/** The few colours that stay the same in every edition. */
export const FIXED_COLORS = PALETTES.zelto;
