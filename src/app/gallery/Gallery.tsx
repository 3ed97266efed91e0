/*
 * Sets up the navigation of the gallery: a stack with the list of sections at its base and the
 * chosen section above it. It also registers the web view and the technical error modal, under the
 * route names they have in the app's own param list, so that samples can navigate to them here.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { modalStackOptions } from '@/app/modalStackOptions';
import { loadStandIn } from '@/app/stand-ins/loadStandIn';
import { THEME } from '@/core/brand/theme';
import { navigationRef, navigationTheme } from '@/core/navigation/navigationRef';
import { WebviewScreen } from '@/ui/pages/WebviewScreen';
import { GalleryList } from './GalleryList';
import { GallerySection } from './GallerySection';
import { SECTIONS } from './sections';

/**
 * The two picked routes keep the params declared for the whole app; the other two exist for the
 * gallery.
 */
export type GalleryRoutes = Pick<ReactNavigation.RootParamList, 'APP_WEBVIEW' | 'MODAL_TECHNICAL_ERROR'> & {
  GALLERY: undefined;
  GALLERY_SECTION: { name: string };
};

const Stack = createStackNavigator<GalleryRoutes>();

const PAGE_OPTIONS = { cardStyle: { backgroundColor: THEME.white } };

/** The list of sections and, when the address names one, this section above it. */
function getInitialState() {
  // Takes what follows the first slash: "#/Name" gives "Name". An empty hash gives undefined,
  // which matches no section and leaves the list alone.
  const name = window.location.hash.split('/')[1];
  const section = name in SECTIONS ? [{ name: 'GALLERY_SECTION', params: { name } }] : [];
  // The list goes first even when a section is named, so that going back from the section has
  // somewhere to lead.
  return { routes: [{ name: 'GALLERY' }, ...section] };
}

/** Shows every component of the kit in each of its states, to be judged by eye. */
export function Gallery() {
  return (
    <NavigationContainer ref={navigationRef} theme={navigationTheme} initialState={getInitialState()}>
      <Stack.Navigator screenOptions={modalStackOptions}>
        <Stack.Screen name="GALLERY" component={GalleryList} />
        <Stack.Screen name="GALLERY_SECTION" component={GallerySection} />
        <Stack.Screen name="APP_WEBVIEW" getComponent={() => WebviewScreen} options={PAGE_OPTIONS} />
        <Stack.Screen name="MODAL_TECHNICAL_ERROR" getComponent={loadStandIn} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}
