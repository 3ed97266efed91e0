/*
 * Frames the sign-up pages: an outer view in the primary colour fills the screen, and a white
 * sheet with rounded upper corners holds the children. Only the top and the sides are inset here;
 * SignUpPage adds the bottom inset to its scrolling content.
 */
import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback } from 'react';
import { StatusBar, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';

/** A white sheet on the brand's colour. */
export function SignUpLayout({ children }: { children: ReactNode }) {
  const { top, left, right } = useSafeAreaInsets();
  // useCallback keeps the effect the same between renders, so the bar's style is set on focus and
  // not at each render.
  useFocusEffect(useCallback(() => StatusBar.setBarStyle('light-content'), []));
  return (
    <View
      style={{
        flex: 1,
        paddingTop: top,
        paddingLeft: left,
        paddingRight: right,
        backgroundColor: THEME.primary.default,
      }}
    >
      <View
        style={{
          flex: 1,
          marginTop: scaleUsingWidth(8),
          borderTopLeftRadius: scaleUsingWidth(24),
          borderTopRightRadius: scaleUsingWidth(24),
          overflow: 'hidden',
          backgroundColor: THEME.white,
        }}
      >
        {children}
      </View>
    </View>
  );
}
