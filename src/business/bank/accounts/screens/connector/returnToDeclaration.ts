import type { ScreenProps } from '@/app/routes/records';
import { navigationRef } from '@/core/navigation/navigationRef';

type ServicesScreen = NonNullable<ScreenProps<'TABBAR_SERVICES'>['route']['params']>;

const open = (params: ServicesScreen) =>
  navigationRef.navigate('APP', { screen: 'TABBAR', params: { screen: 'TABBAR_SERVICES', params } });

/** Back to where the customer left the declaration of turnover to renew a connection. */
export function returnToDeclaration(sortKey?: string): void {
  open({ screen: 'SERVICES_TDAE' });
  // A tab takes one screen at a drawing.
  setTimeout(() => open({ screen: 'TDAE_DECLARATION_FUNNEL_ACCOUNT_SELECTION', params: { sortKey } }), 0);
}
