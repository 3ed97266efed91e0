import type { ComponentType } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import type { IconProps } from '@/ui/icons/IconSvg';

const SIZE = 68;
const HALF = scaleUsingWidth(SIZE);

type IllustrationContainerProps = {
  /** A drawn picture, as large as its square. */
  source: ComponentType<IconProps>;
  /** Of the band. */
  color?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** Of the picture's square. */
  style?: StyleProp<ViewStyle>;
};

/** A picture whose lower half stands on a coloured band. */
export function IllustrationContainer({
  source: Picture,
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
        <Picture size={2 * SIZE} />
      </View>
    </View>
  );
}
