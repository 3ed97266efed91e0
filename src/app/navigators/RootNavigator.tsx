import { NavigationContainer } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { featureRoutes } from '@/app/featureRoutes';
import { getGallery } from '@/app/getGallery';
import { modalStackOptions } from '@/app/modalStackOptions';
import type { RouteRecord } from '@/app/routes/records';
import { useHandleNotificationOpened } from '@/business/notifications/hooks/useHandleNotificationOpened';
import { useTrackAppState } from '@/core/analytics/useTrackAppState';
import { routingInstrumentation } from '@/core/errors/logging';
import { getCurrentRouteName } from '@/core/navigation/navigationHelpers';
import { navigationRef, navigationTheme } from '@/core/navigation/navigationRef';
import { useCheckConnectivity } from '@/core/network/useCheckConnectivity';
import { selectUpdate, selectUpdateRequired } from '@/core/updates/updateAvailableSlice';
import { createStackNavigator } from '@/ui/navigation/createStackNavigator';
import { handOver } from './handOver';
import { rootRouter } from './rootRouter';
import { rootRoutes } from './rootRoutes';

const Stack = createStackNavigator();
const gallery = getGallery();

// `APP` is first among them: the stack begins with it.
const MODALS = Object.entries<RouteRecord>({ ...rootRoutes, ...featureRoutes, ...gallery?.galleryRoutes })
  .filter(([, { stack }]) => stack === 'root')
  .map(([name, { load }]) => <Stack.Screen key={name} name={name} getComponent={load!} />);

/** Tells once of a newer version that is not required; one that is takes over the main stack. */
function useOfferUpdate() {
  const update = useSelector(selectUpdate);
  const isRequired = useSelector(selectUpdateRequired);
  useEffect(() => {
    if (update && !isRequired) navigationRef.navigate('MODAL_UPDATE_AVAILABLE');
  }, [update, isRequired]);
}

/** Holds the main stack under the route `APP`, and above it the modals that any screen can open. */
export function RootNavigator() {
  const { trackAmplitude } = useTrackAppState();
  useCheckConnectivity();
  useHandleNotificationOpened();
  useOfferUpdate();
  const trackedRouteName = useRef<string>(undefined);

  function handleReady() {
    trackedRouteName.current = getCurrentRouteName();
    routingInstrumentation.registerNavigationContainer(navigationRef);
  }

  function trackScreen() {
    const name = getCurrentRouteName();
    if (name && name !== trackedRouteName.current) trackAmplitude(name, 'SCREEN');
    trackedRouteName.current = name;
  }

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={navigationTheme}
      // A browser would show the name of the route.
      documentTitle={{ enabled: false }}
      initialState={gallery?.getGalleryState()}
      onReady={handleReady}
      onStateChange={trackScreen}
      onUnhandledAction={handOver}
    >
      <Stack.Navigator screenOptions={modalStackOptions} UNSTABLE_router={rootRouter}>
        {MODALS}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
