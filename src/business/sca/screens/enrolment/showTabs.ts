import { resetMainStack } from '@/core/navigation/navigationHelpers';
import { navigationRef } from '@/core/navigation/navigationRef';

/** Returns to the tabs; after a sign-in they take the place of all that led there. */
export function showTabs(): void {
  const pages = navigationRef.getRootState()?.routes[0].state?.routes ?? [];
  if (pages.some(({ name }) => name === 'TABBAR')) navigationRef.navigate('TABBAR');
  else resetMainStack([{ name: 'TABBAR' }]);
}
