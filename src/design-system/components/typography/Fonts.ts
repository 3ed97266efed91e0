import { scaleUsingWidth } from '@/core/brand/scaling';

/** The names under which `useFontFaces` registers the faces. */
const FAMILIES = {
  MONTSERRAT_THIN: 'Montserrat-Thin',
  MONTSERRAT_LIGHT: 'Montserrat-Light',
  MONTSERRAT_REGULAR: 'Montserrat-Regular',
  MONTSERRAT_MEDIUM: 'Montserrat-Medium',
  MONTSERRAT_SEMIBOLD: 'Montserrat-SemiBold',
  MONTSERRAT_BOLD: 'Montserrat-Bold',
  MONTSERRAT_EXTRABOLD: 'Montserrat-ExtraBold',
  MONTSERRAT_BLACK: 'Montserrat-Black',
  MUKTA_LIGHT: 'Mukta-Light',
  MUKTA_REGULAR: 'Mukta-Regular',
  MUKTA_MEDIUM: 'Mukta-Medium',
  MUKTA_BOLD: 'Mukta-Bold',
  MUKTA_BLACK: 'Mukta-ExtraBold',
  INCONSOLATA_LIGHT: 'Inconsolata-Light',
  INCONSOLATA_REGULAR: 'Inconsolata-Regular',
  INCONSOLATA_MEDIUM: 'Inconsolata-Medium',
  INCONSOLATA_BOLD: 'Inconsolata-Bold',
  INCONSOLATA_BLACK: 'Inconsolata-ExtraBold',
} as const;

const SIZES = {
  H1: scaleUsingWidth(48),
  H2: scaleUsingWidth(28),
  H3: scaleUsingWidth(24),
  H4: scaleUsingWidth(16),
  H5: scaleUsingWidth(14),
  H6: scaleUsingWidth(12),
  H7: scaleUsingWidth(10),
};

export type FontFamily = keyof typeof FAMILIES;
export type FontFace = (typeof FAMILIES)[FontFamily];
export type FontSize = keyof typeof SIZES;

type Keys = { [size: number]: FontSize };
/** Also the other way round: a drawn size leads to its key. */
const KEYS = Object.fromEntries(Object.entries(SIZES).map(([key, size]) => [size, key])) as Keys;

/** Montserrat is for headings and amounts, Mukta for body text and labels, Inconsolata for IBANs. */
export const Fonts = { FAMILIES, SIZES: { ...KEYS, ...SIZES } };
