import type { InnerScreen } from '@/app/routes/records';
import { resetMainStack } from '@/core/navigation/navigationHelpers';
import { navigationRef } from '@/core/navigation/navigationRef';

/** Returns to the tabs; after a sign-in they take the place of all that led there. */
export function showTabs(params?: InnerScreen): void {
  const pages = navigationRef.getRootState()?.routes[0].state?.routes ?? [];
  if (pages.some(({ name }) => name === 'TABBAR')) navigationRef.navigate('TABBAR', params as never);
  else resetMainStack([{ name: 'TABBAR', params }]);
}
