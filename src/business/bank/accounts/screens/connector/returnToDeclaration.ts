import type { ScreenProps } from '@/app/routes/records';
import { openPages, type Page } from '@/core/navigation/openPages';

type ServicesScreen = NonNullable<ScreenProps<'TABBAR_SERVICES'>['route']['params']>;

const inServices = (params: ServicesScreen): Page => ({
  screen: 'TABBAR',
  params: { screen: 'TABBAR_SERVICES', params },
});

/** Back to where the customer left the declaration of turnover to renew a connection. */
export function returnToDeclaration(sortKey?: string): void {
  openPages([
    inServices({ screen: 'SERVICES_TDAE' }),
    inServices({ screen: 'TDAE_DECLARATION_FUNNEL_ACCOUNT_SELECTION', params: { sortKey } }),
  ]);
}
