import { Keyboard, ScrollView, type ScrollViewProps, View } from 'react-native';
import { type PageOptions, usePageHook } from './usePageHook';

/** All but the page's options goes to the box around the content, in place of that box's own settings. */
type BasicPageProps = ScrollViewProps &
  Pick<PageOptions, 'headerSize' | 'statusBarTheme' | 'outsideTabNavigation'> & { isScrollable?: boolean };

/** The plainest page: it only keeps clear of the screen's edges and of the header. */
export function BasicPage({
  headerSize,
  statusBarTheme,
  outsideTabNavigation,
  isScrollable = false,
  ...boxProps
}: BasicPageProps) {
  const { containerStyle } = usePageHook({ headerSize, statusBarTheme, outsideTabNavigation });
  return (
    <View style={containerStyle}>
      {isScrollable ? (
        <ScrollView onScrollBeginDrag={Keyboard.dismiss} {...boxProps} />
      ) : (
        <View style={{ flex: 1, alignItems: 'center' }} {...boxProps} />
      )}
    </View>
  );
}
