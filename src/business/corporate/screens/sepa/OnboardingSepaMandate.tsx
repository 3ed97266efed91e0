import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import {
  createCorporatePaymentServiceProvider,
  fetchCorporateUserSepaDetails,
} from '@/business/corporate/corporateActions';
import { selectCorporateUserSepaDetails } from '@/business/corporate/corporateSelectors';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useAsync } from '@/core/sagas/useAsync';
import { useDispatchPromise } from '@/core/sagas/useDispatchPromise';
import { GenericError } from '@/ui/block/GenericError';
import { Skeleton } from '@/ui/skeleton/Skeleton';
import { OnboardingSepaMandateView } from './OnboardingSepaMandateView';

/** Second step: the mandate, which the user accepts. */
export function OnboardingSepaMandate() {
  const navigation = useNavigation<Navigation>();
  const dispatchPromise = useDispatchPromise();
  const details = useSelector(selectCorporateUserSepaDetails);

  const fetchDetails = useCallback(() => dispatchPromise(fetchCorporateUserSepaDetails()), [dispatchPromise]);
  const [load, { isLoading: isFetching }] = useAsync(fetchDetails, { initialLoading: true });
  useEffect(() => {
    if (!details) load();
  }, [details, load]);

  const create = useCallback(async () => {
    const { paymentMethodId } = await dispatchPromise<{ paymentMethodId?: string }>(
      createCorporatePaymentServiceProvider(),
    );
    // Nothing may lead back here: a second confirmation would set up a second direct debit.
    if (paymentMethodId) navigation.reset({ index: 0, routes: [{ name: 'ONBOARDING_SEPA_SUCCESS' }] });
  }, [dispatchPromise, navigation]);
  const [confirm, { isLoading: isPosting }] = useAsync(create);
  // Nor may the user leave and confirm again before the answer has come.
  usePreventRemove(isPosting, ({ data }) => {
    if (data.action.type === 'RESET') navigation.dispatch(data.action);
  });

  if (details)
    return <OnboardingSepaMandateView details={details} isPosting={isPosting} onCtaPress={confirm} />;
  return (
    <View
      style={{ flex: 1, justifyContent: isFetching ? 'flex-start' : 'center', padding: scaleUsingWidth(16) }}
    >
      {isFetching ? <Skeleton.OfferCard height={250} /> : <GenericError onRefreshPress={load} />}
    </View>
  );
}
