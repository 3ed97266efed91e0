import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import {
  createCorporatePaymentServiceProvider,
  fetchCorporateUserSepaDetails,
} from '@/business/corporate/corporateActions';
import { selectCorporateUserSepaDetails } from '@/business/corporate/corporateSelectors';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useAsync } from '@/core/sagas/useAsync';
import { useLoad } from '@/core/sagas/useLoad';
import { Loaded } from '@/ui/containers/Loaded';
import { Skeleton } from '@/ui/skeleton/Skeleton';
import { OnboardingSepaMandateView } from './OnboardingSepaMandateView';

const PLACEHOLDER = (
  <View style={{ padding: scaleUsingWidth(16) }}>
    <Skeleton.OfferCard height={250} />
  </View>
);

/** Second step: the mandate, which the user accepts. */
export function OnboardingSepaMandate() {
  const navigation = useNavigation<Navigation>();
  const known = useSelector(selectCorporateUserSepaDetails);
  // Nobody accepts a mandate without its amount.
  const details = known?.amount == null ? null : known;

  const loading = useLoad(fetchCorporateUserSepaDetails, { isNeeded: !details });
  const [confirm, creation] = useAsync(createCorporatePaymentServiceProvider, {
    onSuccess({ paymentMethodId }: { paymentMethodId?: string }) {
      // Nothing may lead back here: a second confirmation would set up a second direct debit.
      if (paymentMethodId) navigation.reset({ index: 0, routes: [{ name: 'ONBOARDING_SEPA_SUCCESS' }] });
    },
  });
  // Nor may the user leave and confirm again before the answer has come.
  useNoWayBack(creation);

  return (
    <Loaded {...loading} data={details} placeholder={PLACEHOLDER}>
      {(found) => (
        <OnboardingSepaMandateView details={found} isPosting={creation.isLoading} onCtaPress={confirm} />
      )}
    </Loaded>
  );
}
