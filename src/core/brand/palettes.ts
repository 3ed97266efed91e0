/*
 * Gives each edition its own set of colours. `family` turns a row of ten colours into a record
 * keyed by shade, the three palettes are built from such records and the shared `NEUTRALS` when
 * the module loads, and `PALETTES` files them by brand. `theme.ts` takes the entry of `BRAND` as
 * `THEME` and the zelto entry as `FIXED_COLORS`, so a change to zelto's colours also shows in the
 * other editions wherever those are used.
 */
import type { Brand } from '@/core/brand/brand';

/**
 * The order is a contract with `family`, which pairs shades and colours by position: a shade
 * inserted here shifts the colours after it in all three palettes.
 */
const SHADES = [90, 100, 200, 300, 400, 500, 600, 700, 800, 900] as const;

/**
 * The keys are derived from `SHADES`, so a shade added there is required here too.
 */
export type ColorFamily = Record<(typeof SHADES)[number] | 'default', string>;

export type Palette = {
  white: string;
  black: string;
  transparent: string;
  primary: ColorFamily;
  success: ColorFamily;
  danger: ColorFamily;
  warning: ColorFamily;
  info: ColorFamily;
  /** Colour of the landing carousel's active dot on each of its four slides. */
  appCarousel: [string, string, string, string];
};

const NEUTRALS = { white: '#FFFFFF', black: '#000000', transparent: 'rgba(0,0,0,0)' };

/** Shades are listed from the lightest (90) to the darkest (900). */
function family(...colors: string[]): ColorFamily {
  // Index 0 is shade 90 and index 5 is shade 500, so the sixth colour of zelto's primary row,
  // #3C94FF, becomes its 500. A row of nine would leave 900 undefined, and an eleventh colour
  // would be dropped.
  const shades = Object.fromEntries(SHADES.map((shade, index) => [shade, colors[index]]));
  // `Object.fromEntries` loses the exact keys, hence the cast; the compiler therefore can't tell
  // whether ten colours were passed.
  return { ...shades, default: shades[500] } as ColorFamily;
}

const ZELTO_PALETTE: Palette = {
  ...NEUTRALS,
  primary: family(
    '#EBF5FF',
    '#D8F0FF',
    '#B1DEFF',
    '#8AC9FF',
    '#6CB5FF',
    '#3C94FF',
    '#2B73DB',
    '#1E55B7',
    '#133B93',
    '#0B297A',
  ),
  success: family(
    '#F2FBF6',
    '#E9F9EF',
    '#DFF8E6',
    '#8BF4BA',
    '#6CEAB0',
    '#3FDDA4',
    '#2EBE98',
    '#1F9F8A',
    '#148079',
    '#0C666A',
  ),
  danger: family(
    '#FFF4EF',
    '#FFE9DE',
    '#FFCFBE',
    '#FFAF9E',
    '#FF9086',
    '#FF5E5E',
    '#DB4451',
    '#B72F46',
    '#931D3C',
    '#7A1236',
  ),
  warning: family(
    '#FEF8EC',
    '#FFF2DA',
    '#FFEBC3',
    '#FFCC91',
    '#FFB876',
    '#FF9649',
    '#DB7235',
    '#B75224',
    '#933617',
    '#7A230E',
  ),
  info: family(
    '#F3F6F9',
    '#EAEFF6',
    '#CADCE8',
    '#90ACBF',
    '#8D9AB0',
    '#7D818F',
    '#414C5E',
    '#414C5E',
    '#313131',
    '#313131',
  ),
  appCarousel: ['#3C94FF', '#3FDDA4', '#FF9649', '#90ACBF'],
};

/**
 * The carousel repeats family colours as literals: primary 500, success 500 twice, info 300. A
 * changed shade doesn't reach the dots by itself.
 */
const KELDRA_PALETTE: Palette = {
  ...NEUTRALS,
  primary: family(
    '#EFFAF2',
    '#D8EAD7',
    '#BEE1BF',
    '#A0D7A2',
    '#4AA17F',
    '#007461',
    '#005153',
    '#004652',
    '#023746',
    '#022C38',
  ),
  success: family(
    '#E9F8F3',
    '#D3F2E7',
    '#B0E7D3',
    '#87DABC',
    '#59D4A7',
    '#24BC85',
    '#1F9D70',
    '#137552',
    '#0A4E35',
    '#073D29',
  ),
  danger: family(
    '#FDF1F1',
    '#FFEAEC',
    '#F3D9DC',
    '#F1B3BA',
    '#EA6171',
    '#E62F44',
    '#C52244',
    '#A51742',
    '#850E3D',
    '#6E0939',
  ),
  warning: family(
    '#FFF7ED',
    '#FFEEE0',
    '#FADFC9',
    '#F5C8A3',
    '#EA924A',
    '#E06500',
    '#C04C00',
    '#A13700',
    '#812500',
    '#6B1900',
  ),
  info: family(
    '#F7F8FA',
    '#EFF0F3',
    '#E0E1E3',
    '#C1C9D6',
    '#8D93AA',
    '#666E8A',
    '#273344',
    '#0E2332',
    '#071621',
    '#020D15',
  ),
  appCarousel: ['#007461', '#24BC85', '#24BC85', '#C1C9D6'],
};

const OMBREL_PALETTE: Palette = {
  ...NEUTRALS,
  primary: family(
    '#E9EDFF',
    '#DEE3FF',
    '#C9D3FF',
    '#A9B4F0',
    '#7181E2',
    '#3B51D5',
    '#223279',
    '#15214A',
    '#0B1535',
    '#0F162D',
  ),
  success: family(
    '#EBFEF7',
    '#E1FCF3',
    '#C4FAEC',
    '#A2F1E4',
    '#87E3DC',
    '#49C6C7',
    '#46AAB4',
    '#308497',
    '#1E6179',
    '#124764',
  ),
  danger: family(
    '#F3EAE9',
    '#F4D6D2',
    '#F4ABA4',
    '#F47F74',
    '#F5584A',
    '#F43321',
    '#D42C1C',
    '#B02316',
    '#85180E',
    '#630F08',
  ),
  warning: family(
    '#FFF5E1',
    '#FFE9BF',
    '#FFD98F',
    '#FFC65A',
    '#FFB830',
    '#FFA702',
    '#DE9102',
    '#B17302',
    '#8A5903',
    '#5C3A03',
  ),
  info: family(
    '#F4F6FF',
    '#E9EDFF',
    '#D3DAF6',
    '#B4BAD2',
    '#9799A5',
    '#807D7D',
    '#444444',
    '#3A3A3A',
    '#313131',
    '#202122',
  ),
  appCarousel: ['#3B51D5', '#FFA702', '#1D338D', '#C9D3FF'],
};

/**
 * The `Record` over `Brand` makes the compiler demand a palette for a newly added brand.
 */
export const PALETTES: Record<Brand, Palette> = {
  zelto: ZELTO_PALETTE,
  keldra: KELDRA_PALETTE,
  ombrel: OMBREL_PALETTE,
};
