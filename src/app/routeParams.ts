/*
 * Derives the parameters of every route from the route records and gives them to React
 * Navigation's global types. The imports are types only, so no screen or record is loaded through
 * them.
 */
import type { featureRoutes } from './featureRoutes';
import type { galleryRoutes } from './gallery/galleryRoutes';
import type { gateRoutes, mainRoutes } from './navigators/mainRoutes';
import type { rootRoutes } from './navigators/rootRoutes';
import type { InnerScreen, RouteRecord } from './routes/records';

type Records = typeof featureRoutes &
  typeof mainRoutes &
  typeof gateRoutes &
  typeof rootRoutes &
  typeof galleryRoutes;
type Name = keyof Records;

type Given<Route extends Name> = Records[Route] extends RouteRecord<unknown, infer Params> ? Params : never;
/** A screen together with its own parameters. */
type AnyScreen = { [Route in Name]: { screen: Route; params?: Params<Route> } }[Name];
/**
 * A route whose parameters accept an `InnerScreen` takes a checked pair of screen and parameters,
 * or nothing: so `TABBAR` does, while `APP_WEBVIEW` keeps its own `uri`.
 */
type Params<Route extends Name> = InnerScreen extends Given<Route> ? AnyScreen | undefined : Given<Route>;
type AllParams = { [Route in Name]: Params<Route> };

declare global {
  namespace ReactNavigation {
    /** Has the compiler check every call of `navigate`. */
    interface RootParamList extends AllParams {}
  }
}
