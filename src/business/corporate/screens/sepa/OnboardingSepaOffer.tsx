import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { loadBillingOffers, selectBillingOffers } from '@/business/corporate/billingSlice';
import { selectCorporateOffer } from '@/business/corporate/corporateSelectors';
import type { CorporateOffer } from '@/business/corporate/corporateTypes';
import { useOfferPackages } from '@/business/corporate/hooks/useOfferPackages';
import { isStriclyManagementToolsOffer } from '@/business/corporate/offerTypes';
import { useLoad } from '@/core/sagas/useLoad';
import { OnboardingSepaOfferView } from './OnboardingSepaOfferView';

const NO_PACKAGES: CorporateOffer['offerPackages'] = [];

/** First step: what the offer brings and costs. */
export function OnboardingSepaOffer() {
  const navigation = useNavigation<Navigation>();
  const { isLoading } = useLoad(loadBillingOffers);

  const subscribed = useSelector(selectCorporateOffer);
  const inCatalogue = useSelector(selectBillingOffers).find(({ offerType }) =>
    isStriclyManagementToolsOffer(offerType),
  );
  // Without the catalogue a price of 0 would stand before the mandate.
  const offer = inCatalogue ?? subscribed;

  return (
    <OnboardingSepaOfferView
      isLoading={isLoading}
      offerPackages={useOfferPackages({ offerPackages: offer?.offerPackages ?? NO_PACKAGES })}
      price={offer?.planFee?.monthly.withoutVAT ?? 0}
      trialDuration={offer?.trialDuration || 1}
      onCtaPress={() => navigation.navigate('ONBOARDING_SEPA_MANDATE')}
    />
  );
}
