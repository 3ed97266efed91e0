/*
 * Translates in two directions: from a service to the screen that presents it, and from the last
 * word of a link to the service. Both lookups read one table, except that the route of `urssaf` is
 * worked out from the store at each call.
 */
import { useMemo } from 'react';
import type { EnumOfferServiceId } from '@/business/corporate/corporateConstants';
import type { servicesRoutes } from '@/business/services/routes';
import { useTdaeServiceScreenRoute } from './useTdaeServiceScreenRoute';

/** `word` ends the address of a link to the service. */
type ServiceScreen = { route?: keyof typeof servicesRoutes; word?: string };

/**
 * Words have to differ from one another, since the first match wins. An entry without a word, such
 * as `factoring`, can be opened by its id but not found by a link.
 */
const SCREENS: Partial<Record<EnumOfferServiceId, ServiceScreen>> = {
  factoring: { route: 'SERVICES_AFFACTURAGE' },
  credit: { route: 'SERVICES_MANSA' },
  paymentTerminal: { route: 'SERVICES_ZETTLE', word: 'terminal-paiement' },
  professionalLiability: { route: 'SIMPLIS_PROFESSIONAL_RESPONSABILTY', word: 'rc-pro-simplis' },
  tenYearGuarantee: { route: 'SIMPLIS_DECADE_GUARANTEE', word: 'garantie-decennale-simplis' },
  multiriskInsurance: { route: 'SIMPLIS_MULTIRISK', word: 'assurance-multirisque-simplis' },
  providentInsurance: { route: 'SIMPLIS_PREVOYANCE', word: 'prevoyance-simplis' },
  healthcare: { route: 'SIMPLIS_HEALTHCARE', word: 'mutuelle-simplis' },
  accounting: { route: 'SERVICES_CCPM', word: 'expertise-comptable' },
  // Its route depends on how far the customer is.
  urssaf: { word: 'tierce-declaration-urssaf' },
  financing: { route: 'FINANCING' },
  otherServicesOMBREL: { route: 'OTHER_SERVICES_OMBREL' },
  websiteCreation: { route: 'WEBSITE_CREATION' },
  digitalVisibility: { route: 'DIGITAL_VISIBILITY' },
};

/** Finds the screen of a service. Services that the application doesn't know have none. */
export function useServiceScreenRoute() {
  const { getTdaeScreenRoute } = useTdaeServiceScreenRoute();
  // Keeps both functions the same between drawings. `useServicesCategories` depends on one of them
  // and would otherwise build its cards anew each time.
  return useMemo(
    () => ({
      getServiceScreenRouteById: (id: EnumOfferServiceId) =>
        id === 'urssaf' ? getTdaeScreenRoute() : SCREENS[id]?.route,
      // "expertise-comptable" gives `accounting`, an unknown word `undefined`. The cast is needed
      // because `Object.entries` types its keys as plain strings.
      getServiceIdByPath: (word: string) =>
        Object.entries(SCREENS).find(([, screen]) => screen.word === word)?.[0] as
          | EnumOfferServiceId
          | undefined,
    }),
    [getTdaeScreenRoute],
  );
}
