/*
 * Loads the billing offers and shows the packages, the monthly price and the trial of the
 * management tools offer. The offer in the catalogue comes first; the one the company has already
 * subscribed to fills in when the catalogue has none. Once a price is found, the button leads on
 * to the mandate.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { loadBillingOffers, selectBillingOffers } from '@/business/corporate/billingSlice';
import { selectCorporateOffer } from '@/business/corporate/corporateSelectors';
import type { CorporateOffer } from '@/business/corporate/corporateTypes';
import { useOfferPackages } from '@/business/corporate/hooks/useOfferPackages';
import { isStriclyManagementToolsOffer } from '@/business/corporate/offerTypes';
import { useLoad } from '@/core/sagas/useLoad';
import { Loaded } from '@/ui/containers/Loaded';
import { Skeleton } from '@/ui/skeleton/Skeleton';
import { CONTENT, OnboardingSepaOfferView } from './OnboardingSepaOfferView';

/**
 * Shares CONTENT with the real page, so the blocks keep its margins and gaps. The heights double
 * as keys and must therefore differ.
 */
const PLACEHOLDER = (
  <View style={CONTENT}>
    {[92, 250, 67].map((height) => (
      <Skeleton.OfferCard key={height} height={height} />
    ))}
  </View>
);

/**
 * One array for all renders: a literal [] in the call would be a new reference each time, which a
 * hook that compares its input would take for a change.
 */
const NO_PACKAGES: CorporateOffer['offerPackages'] = [];

/** First step: what the offer brings and costs. */
export function OnboardingSepaOffer() {
  const navigation = useNavigation<Navigation>();
  const loading = useLoad(loadBillingOffers);

  const subscribed = useSelector(selectCorporateOffer);
  // The first match counts; without one the result is undefined and the subscribed offer takes
  // over.
  const inCatalogue = useSelector(selectBillingOffers).find(({ offerType }) =>
    isStriclyManagementToolsOffer(offerType),
  );
  const offer = inCatalogue ?? subscribed;
  const offerPackages = useOfferPackages({ offerPackages: offer?.offerPackages ?? NO_PACKAGES });
  // Only null and undefined are passed over, so a price of 0 stands. With 14.9 in the catalogue
  // and 12 in the subscription, 14.9 is shown.
  const price = inCatalogue?.planFee.monthly.withoutVAT ?? subscribed?.planFee?.monthly?.withoutVAT;

  // While the offers load, the price counts as unknown even if the subscription has one, so that a
  // price can't appear and then change under the user's eyes.
  return (
    // The mandate comes next: nobody goes there without knowing the price.
    <Loaded {...loading} data={loading.isLoading ? null : price} placeholder={PLACEHOLDER}>
      {(found) => (
        <OnboardingSepaOfferView
          offerPackages={offerPackages}
          price={found}
          trialDuration={offer?.trialDuration || 1}
          onCtaPress={() => navigation.navigate('ONBOARDING_SEPA_MANDATE')}
        />
      )}
    </Loaded>
  );
}
