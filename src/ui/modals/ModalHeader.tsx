import type { ReactElement, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';

type ModalHeaderProps = {
  children?: ReactNode;
  /** Lies in the top right corner. */
  actionRight?: ReactElement;
  style?: StyleProp<ViewStyle>;
};

/** The title row of a modal card. */
export function ModalHeader({ children, actionRight, style }: ModalHeaderProps) {
  return (
    <View
      style={[
        {
          minHeight: scaleUsingHeight(48),
          paddingVertical: scaleUsingHeight(5),
          // A long title wraps before it reaches the buttons in the corners.
          paddingHorizontal: scaleUsingWidth(48),
          alignItems: 'center',
          justifyContent: 'space-evenly',
          backgroundColor: THEME.white,
        },
        style,
      ]}
    >
      {children}
      {actionRight && (
        <View
          style={{
            position: 'absolute',
            top: scaleUsingHeight(4),
            right: scaleUsingWidth(4),
            width: scaleUsingWidth(50),
            height: scaleUsingHeight(50),
            alignItems: 'center',
            justifyContent: 'center',
          }}
        >
          {actionRight}
        </View>
      )}
    </View>
  );
}
