/*
 * Turns the service ids of an offer into the rows that present it. `ROWS` fixes their order, icons
 * and conditions, and the hook keeps those whose condition the offer meets. Ids and rows don't
 * match one to one: an id can bring several rows or none.
 */
import { useMemo } from 'react';
import { EnumOfferServiceId } from '@/business/corporate/corporateConstants';
import type { CorporateOffer } from '@/business/corporate/corporateTypes';
import { Icons } from '@/ui/icons/Icons';

const {
  BASIC_CARD,
  EXTENDED_CARD,
  MANAGEMENT_PLATFORM,
  PHONE_SUPPORT,
  REVENUE_GARANTIE,
  MATERIAL_GUARANTEE,
  BANKING_AGGREGATION,
  URSSAF,
} = EnumOfferServiceId;

/** `key` completes the key of the row's text. A row shows when the offer has all services of one of the sets. */
const ROWS = [
  { key: 'card', icon: Icons.Card, sets: [[BASIC_CARD], [EXTENDED_CARD]] },
  { key: 'increasedLimits', icon: Icons.Chart, sets: [[EXTENDED_CARD]] },
  { key: 'documentCreation', icon: Icons.DocumentText, sets: [[MANAGEMENT_PLATFORM]] },
  { key: 'documentScan', icon: Icons.Scanner, sets: [[MANAGEMENT_PLATFORM]] },
  { key: 'support', icon: Icons.SupportChat, sets: [[PHONE_SUPPORT]] },
  {
    key: 'insuranceRevenueLost',
    icon: Icons.ManufacturersGuarantee,
    sets: [[REVENUE_GARANTIE, EXTENDED_CARD]],
  },
  { key: 'insuranceMaterial', icon: Icons.Withdraw, sets: [[MATERIAL_GUARANTEE, EXTENDED_CARD]] },
  { key: 'bankingAggregation', icon: Icons.BankAdd, sets: [[BANKING_AGGREGATION]] },
  { key: 'accountingSupport', icon: Icons.Coins, sets: [[MANAGEMENT_PLATFORM]] },
  { key: 'urssaf', icon: Icons.VatCalculator, sets: [[URSSAF]] },
] as const;

/** What an offer brings, as rows to show. */
export function useOfferPackages({ offerPackages }: Pick<CorporateOffer, 'offerPackages'>) {
  // Recomputed when `offerPackages` changes its reference, so a caller that builds the array while
  // rendering gets new rows each time.
  return useMemo(() => {
    const ids = new Set(offerPackages.map(({ serviceId }) => serviceId));
    // One complete set is enough. MATERIAL_GUARANTEE alone shows nothing; with EXTENDED_CARD it
    // gives `card`, `increasedLimits` and `insuranceMaterial`. Rows that fail are dropped, hence
    // the constant `included`.
    return ROWS.filter(({ sets }) => sets.some((set) => set.every((id) => ids.has(id)))).map(
      ({ key, icon }) => ({ key, icon, included: true }),
    );
  }, [offerPackages]);
}
