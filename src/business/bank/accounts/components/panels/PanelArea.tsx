import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { useTabBarSpace } from '@/ui/tab-bar/useTabBarSpace';

type PanelAreaProps = {
  /** The panel. */
  children: ReactNode;
  /** The account's buttons, above it. */
  actions?: ReactNode;
};

/** Centres a panel between the cards and the tab bar. It only scrolls when large letters make it too high. */
export function PanelArea({ children, actions }: PanelAreaProps) {
  const tabBarSpace = useTabBarSpace();
  return (
    <View style={{ flex: 1, alignSelf: 'stretch', marginBottom: tabBarSpace }}>
      {actions}
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={{
          flexGrow: 1,
          justifyContent: 'center',
          paddingVertical: scaleUsingHeight(8),
        }}
      >
        {children}
      </ScrollView>
    </View>
  );
}
