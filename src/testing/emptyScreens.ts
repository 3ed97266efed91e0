import type { ComponentType } from 'react';
import { featureRoutes } from '@/app/featureRoutes';
import type { RouteName, RouteRecord } from '@/app/routes/records';

const Empty = () => null;
const filled = new Map<string, ComponentType>();

// For tests of the navigators: imported before them, it leaves every feature's screen blank.
for (const [name, record] of Object.entries<RouteRecord>(featureRoutes)) {
  record.load = () => filled.get(name) ?? Empty;
}

/** Puts a test's own screen in the place of a feature's. */
export const fillScreen = (name: RouteName, screen: ComponentType) => void filled.set(name, screen);
