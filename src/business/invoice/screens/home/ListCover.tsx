import { useEffect, useState } from 'react';
import { ActivityIndicator, Animated, StyleSheet } from 'react-native';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';

type ListCoverProps = {
  /** Until then it stays; a cover that is drawn without it only softens the change to another list. */
  isLoading: boolean;
};

/** Hides a list that is about to give way to another one. */
export function ListCover({ isLoading }: ListCoverProps) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (isLoading) {
      opacity.setValue(1);
      return;
    }
    const fading = Animated.timing(opacity, { toValue: 0, duration: 300, useNativeDriver: true });
    fading.start();
    return () => fading.stop();
  }, [isLoading, opacity]);
  return (
    <Animated.View
      aria-busy={isLoading}
      style={[
        StyleSheet.absoluteFill,
        {
          opacity,
          alignItems: 'center',
          paddingTop: scaleUsingHeight(24),
          backgroundColor: THEME.info[90],
          pointerEvents: 'none',
        },
      ]}
    >
      {isLoading && <ActivityIndicator size="small" color={THEME.primary.default} />}
    </Animated.View>
  );
}
