/*
 * Sets up three fixed tabs and a fourth for services, which exists only while the services hook
 * gives at least one category. The state for a covering menu lives here because two places need
 * it: the bar passes on its setter and hides itself from screen readers, and the layout round each
 * screen hides the page.
 */
import {
  type BottomTabBarProps,
  type BottomTabNavigationOptions,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import { type ComponentType, useState } from 'react';
import { View } from 'react-native';
import { featureRoutes } from '@/app/featureRoutes';
import { useServicesCategories } from '@/business/services/hooks/useServicesCategories';
import { useServicesLabel } from '@/business/services/hooks/useServicesLabel';
import { useTranslation } from '@/core/texts/I18n';
import { Bank } from '@/ui/icons/Bank';
import { Home } from '@/ui/icons/Home';
import type { IconProps } from '@/ui/icons/IconSvg';
import { Invoices } from '@/ui/icons/Invoices';
import { Services } from '@/ui/icons/Services';
import { TabBarHeightProvider } from '@/ui/tab-bar/TabBarHeight';
import { TabBar } from './TabBar';

const Tabs = createBottomTabNavigator();

// The first loads of every tab begin at once.
const SCREEN_OPTIONS: BottomTabNavigationOptions = { headerShown: false, lazy: false };

/**
 * Called as a function, not used as a component: the navigator accepts only screens, groups and
 * fragments as direct children. The route must have a `load`.
 */
function renderTab(name: keyof typeof featureRoutes, tabBarLabel: string, Icon: ComponentType<IconProps>) {
  // Size and colour come from `TabBar`, which passes 24 and a colour that depends on the focus.
  const tabBarIcon: BottomTabNavigationOptions['tabBarIcon'] = ({ size, color }) => (
    <Icon size={size} color={color} />
  );
  return (
    <Tabs.Screen name={name} getComponent={featureRoutes[name].load!} options={{ tabBarLabel, tabBarIcon }} />
  );
}

/** Where a signed-in user lives. */
export function TabbarNavigator() {
  const { t } = useTranslation();
  const servicesLabel = useServicesLabel('layout.tabbar.services');
  // When the last category goes, the tab goes too, and the remaining three widen.
  const hasServices = useServicesCategories().length > 0;
  const [isPageCovered, setIsPageCovered] = useState(false);
  const renderTabBar = (props: BottomTabBarProps) => (
    <TabBarHeightProvider>
      <TabBar {...props} isPageCovered={isPageCovered} setIsPageCovered={setIsPageCovered} />
    </TabBarHeightProvider>
  );
  return (
    <Tabs.Navigator
      screenOptions={SCREEN_OPTIONS}
      tabBar={renderTabBar}
      screenLayout={({ children }) => (
        <View aria-hidden={isPageCovered} style={{ flex: 1 }}>
          {children}
        </View>
      )}
    >
      {renderTab('TABBAR_HOME', t('layout.tabbar.home'), Home)}
      {renderTab('TABBAR_BANK', t('layout.tabbar.bank'), Bank)}
      {renderTab('TABBAR_INVOICE', t('layout.tabbar.invoice'), Invoices)}
      {hasServices && renderTab('TABBAR_SERVICES', servicesLabel, Services)}
    </Tabs.Navigator>
  );
}
