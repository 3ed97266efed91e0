import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { EnumFlippableFeature } from '@/business/corporate/corporateConstants';
import { selectFlippableFeatures } from '@/business/corporate/corporateSelectors';
import { BRAND, EnumBrands } from '@/core/brand/brand';

export type FeatureFlags = { canUseSca: boolean; canUseVersionNumber: boolean };

/** What the back end switches on for the company. The bank editions never have strong authentication. */
export function useFeatureFlipping(): FeatureFlags {
  const features = useSelector(selectFlippableFeatures);
  return useMemo(
    () => ({
      canUseSca: BRAND === EnumBrands.ZELTO && !!features?.includes(EnumFlippableFeature.SCA),
      canUseVersionNumber: !!features?.includes(EnumFlippableFeature.VERSION_NUMBER_VISIBLE),
    }),
    [features],
  );
}
