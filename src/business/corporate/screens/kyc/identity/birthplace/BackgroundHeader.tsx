import type { ReactNode } from 'react';
import { View } from 'react-native';
import { THEME } from '@/core/brand/theme';

/** A picture that stands half on a panel. */
export function BackgroundHeader({ children }: { children: ReactNode }) {
  return (
    <View style={{ alignSelf: 'stretch', alignItems: 'center' }}>
      <View
        style={{
          position: 'absolute',
          top: '50%',
          bottom: 0,
          left: 0,
          right: 0,
          borderRadius: 8,
          backgroundColor: THEME.info[90],
        }}
      />
      {/* In a box of its own, or a browser would paint it under the panel. */}
      <View>{children}</View>
    </View>
  );
}
