/*
 * Writes a partner's name as a word in that partner's colour, in place of an image.
 */
import { PALETTES } from '@/core/brand/palettes';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { Text } from '@/design-system/components/typography/Text';

/**
 * The keys are also the text on screen and the label for screen readers, so accents and spaces
 * count.
 */
const COLORS = {
  'Ça Compte Pour Moi': '#1F6F5C',
  Fundara: '#7A3E9D',
  LegalPlace: '#2456C7',
  Lumeno: PALETTES.ombrel.primary.default,
  Mansa: '#C2410C',
  Partoo: '#B4236A',
  Simplis: '#0E6E9E',
  Simplébo: '#3F6B1F',
  Urssaf: '#1B3A6B',
  Zettle: '#3B3F8F',
} as const;

/**
 * Follows the table's keys: a new entry there is at once a valid partner.
 */
export type Partner = keyof typeof COLORS;

/** A partner's name in plain letters, the same in every edition. */
export function PartnerLogo({ partner }: { partner: Partner }) {
  // Font scaling is off, so the size depends on `scaleUsingWidth` alone.
  return (
    <Text
      text={partner}
      role="img"
      aria-label={partner}
      family="MONTSERRAT_EXTRABOLD"
      color={COLORS[partner]}
      centered
      allowFontScaling={false}
      style={{ fontSize: scaleUsingWidth(22), lineHeight: scaleUsingWidth(30), letterSpacing: 0.5 }}
    />
  );
}
