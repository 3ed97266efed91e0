import { View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';

type SafeAreaContainerProps = Pick<ViewProps, 'children' | 'onLayout' | 'style'> & {
  /** In design units, for devices whose inset is smaller. */
  minPaddingTop?: number;
  minPaddingBottom?: number;
  noPaddingTop?: boolean;
  noPaddingBottom?: boolean;
};

/** A white view that keeps its content clear of the device's bars and corners. */
export function SafeAreaContainer({
  minPaddingTop,
  minPaddingBottom,
  noPaddingTop = false,
  noPaddingBottom = false,
  style,
  ...viewProps
}: SafeAreaContainerProps) {
  const insets = useSafeAreaInsets();
  return (
    <View
      {...viewProps}
      style={[
        { backgroundColor: THEME.white },
        style,
        !noPaddingBottom && { paddingBottom: Math.max(insets.bottom, scaleUsingHeight(minPaddingBottom)) },
        !noPaddingTop && { paddingTop: Math.max(insets.top, scaleUsingHeight(minPaddingTop)) },
      ]}
    />
  );
}
