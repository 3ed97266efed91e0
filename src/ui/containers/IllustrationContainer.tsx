import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';

const HALF = scaleUsingWidth(68);

type IllustrationContainerProps = {
  /** The picture, drawn in the middle of a square. */
  children: ReactNode;
  /** Of the band. */
  color?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** Of the picture's square. */
  style?: StyleProp<ViewStyle>;
};

/** A picture whose lower half stands on a coloured band. */
export function IllustrationContainer({
  children,
  color = THEME.transparent,
  containerStyle,
  style,
}: IllustrationContainerProps) {
  return (
    <View style={[{ width: '100%', paddingTop: HALF }, containerStyle]}>
      <View style={{ width: '100%', height: HALF, borderRadius: 8, backgroundColor: color }} />
      <View
        style={[
          {
            position: 'absolute',
            bottom: 0,
            alignSelf: 'center',
            width: 2 * HALF,
            height: 2 * HALF,
            alignItems: 'center',
            justifyContent: 'center',
          },
          style,
        ]}
      >
        {children}
      </View>
    </View>
  );
}
