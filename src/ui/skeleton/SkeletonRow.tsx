/*
 * Lays out its children side by side, centred vertically.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';

/** Where a row of a list will stand. */
export function SkeletonRow({ children }: { children: ReactNode }) {
  // Margins do not collapse in React Native, so neighbouring rows stand two margins apart.
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        alignSelf: 'stretch',
        margin: scaleUsingWidth(16),
      }}
    >
      {children}
    </View>
  );
}
