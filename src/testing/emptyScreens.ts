import { featureRoutes } from '@/app/featureRoutes';
import type { RouteRecord } from '@/app/routes/records';

const Empty = () => null;

// For tests of the navigators: imported before them, it leaves every feature's screen blank.
for (const record of Object.values<RouteRecord>(featureRoutes)) record.load = () => Empty;
