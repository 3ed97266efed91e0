import type { RouteName } from '@/app/routes/records';
import type { EnumOfferServiceId } from '@/business/corporate/corporateConstants';

type ServiceScreenRoute = {
  getServiceScreenRouteById: (id: EnumOfferServiceId) => RouteName | undefined;
  /** `word` is the last word of a link's address. */
  getServiceIdByPath: (word: string) => EnumOfferServiceId | undefined;
};

const NOTHING: ServiceScreenRoute = {
  getServiceScreenRouteById: () => undefined,
  getServiceIdByPath: () => undefined,
};

/** STAND-IN useServiceScreenRoute: finds nothing. */
export const useServiceScreenRoute = (): ServiceScreenRoute => NOTHING;
