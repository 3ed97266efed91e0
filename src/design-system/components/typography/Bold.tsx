import type { ReactNode } from 'react';
import { Text as PlatformText, type StyleProp, type TextStyle } from 'react-native';

type BoldProps = {
  children?: ReactNode;
  /** A real font weight, unlike that of the other texts. */
  weight?: TextStyle['fontWeight'];
  style?: StyleProp<TextStyle>;
};

/** A run of bold letters inside another text, whose size and colour it takes over. */
export function Bold({ children, weight = 'bold', style }: BoldProps) {
  return <PlatformText style={[style, { fontWeight: weight }]}>{children}</PlatformText>;
}
