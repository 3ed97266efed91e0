/*
 * Builds the main stack and mounts the handlers for links and pushes beside it. A required update
 * swaps the whole set of screens for the gate's and unmounts the handlers, so they can't navigate
 * past it.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { useSelector } from 'react-redux';
import { featureRoutes } from '@/app/featureRoutes';
import { useUniversalLinkRedirection } from '@/app/links/useUniversalLinkRedirection';
import type { RouteRecord } from '@/app/routes/records';
import { useNotificationRedirection } from '@/business/notifications/hooks/useNotificationRedirection';
import { selectUpdateRequired } from '@/core/updates/updateAvailableSlice';
import { createStackNavigator } from '@/ui/navigation/createStackNavigator';
import { gateRoutes, mainRoutes } from './mainRoutes';
import { pageOptions } from './pageOptions';

const Stack = createStackNavigator();

const SCREEN_OPTIONS: StackNavigationOptions = {
  headerMode: 'screen',
  headerStyle: { shadowOpacity: 0, elevation: 0 },
};

/**
 * Records of other stacks are skipped; one with `stack: 'main'` must have `load`, as the assertion
 * relies on it.
 */
const renderPages = (records: Record<string, RouteRecord>) =>
  Object.entries(records)
    .filter(([, { stack }]) => stack === 'main')
    .map(([name, page]) => (
      <Stack.Screen
        key={name}
        name={name}
        getComponent={page.load!}
        options={pageOptions(page)}
        initialParams={page.initialParams}
      />
    ));

/**
 * Built once, outside the component, so each render hands the navigator the same elements.
 */
const PAGES = renderPages({ ...mainRoutes, ...featureRoutes });
const GATE = renderPages(gateRoutes);

/** Opens what links and push notifications lead to. */
function Redirections() {
  useUniversalLinkRedirection();
  useNotificationRedirection();
  return null;
}

/** The main stack: every full screen of the application, or only the one that demands an update. */
export function AppNavigator() {
  const updateRequired = useSelector(selectUpdateRequired);
  // Compared with the first route of the surrounding stack, so that just one main stack follows
  // links and pushes; two would each react to the same one.
  const { key } = useRoute();
  // A second main stack lies over the modals while it shows an identity page.
  const isFirst = useNavigation().getState()?.routes[0].key === key;
  return (
    <>
      {isFirst && !updateRequired && <Redirections />}
      <Stack.Navigator
        initialRouteName={updateRequired ? undefined : 'APP_LANDING'}
        screenOptions={SCREEN_OPTIONS}
      >
        {updateRequired ? GATE : PAGES}
      </Stack.Navigator>
    </>
  );
}
