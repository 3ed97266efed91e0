import { type ReactNode, useContext } from 'react';
import { Text as PlatformText, type StyleProp, type TextStyle } from 'react-native';
import { FamilyContext } from './FamilyContext';
import { type FontFamily, Fonts } from './Fonts';

type BoldProps = {
  children?: ReactNode;
  /** A real font weight, unlike that of the other texts. */
  weight?: TextStyle['fontWeight'];
  style?: StyleProp<TextStyle>;
};

const CUTS: { [weight: string]: string } = {
  100: 'THIN',
  300: 'LIGHT',
  400: 'REGULAR',
  500: 'MEDIUM',
  600: 'SEMIBOLD',
  700: 'BOLD',
  800: 'EXTRABOLD',
  900: 'BLACK',
  normal: 'REGULAR',
  bold: 'BOLD',
};

/** A run of bold letters inside another text, whose typeface, size and colour it takes over. */
export function Bold({ children, weight = 'bold', style }: BoldProps) {
  const typeface = useContext(FamilyContext)?.split('_')[0];
  const fontFamily = Fonts.FAMILIES[`${typeface}_${CUTS[weight]}` as FontFamily];
  // Each cut is a face of its own: asked for a bold one by weight, phones take another typeface or none.
  return (
    <PlatformText style={[style, fontFamily ? { fontFamily } : { fontWeight: weight }]}>
      {children}
    </PlatformText>
  );
}
