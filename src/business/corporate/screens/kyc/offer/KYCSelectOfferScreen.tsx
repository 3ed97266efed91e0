/*
 * Loads the offers and hands them to `OfferChoice`, with a skeleton of the page as the
 * placeholder. The offers come from the store, so a change there can bring another list while the
 * page is open.
 */
import { ScrollView, View } from 'react-native';
import { useFirebaseLogOpening } from '@/core/analytics/useFirebaseLogOpening';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { Loaded } from '@/ui/containers/Loaded';
import { WhitePage } from '@/ui/pages/WhitePage';
import { Skeleton } from '@/ui/skeleton/Skeleton';
import { OfferChoice } from './OfferChoice';
import { useBankOffers } from './useBankOffers';

/**
 * Built once, as it depends on no props. The card's 335 by 172 are the measures `OfferCard` gives
 * its picture; change them together, or the page jumps once the offers are in.
 */
const PLACEHOLDER = (
  <>
    <View style={{ alignSelf: 'stretch', paddingHorizontal: scaleUsingWidth(16) }}>
      <Skeleton.Tabs number={2} size="large" />
    </View>
    <ScrollView style={{ alignSelf: 'stretch' }} contentContainerStyle={{ gap: scaleUsingHeight(16) }}>
      <View style={{ marginTop: scaleUsingHeight(16) }}>
        <Skeleton.OfferCard width={335} height={172} />
      </View>
      <Skeleton.ListItem number={5} withDesc={false} />
    </ScrollView>
  </>
);

/** The two offers with an account and a card, before the steps to the account begin. */
export function KYCSelectOfferScreen() {
  useFirebaseLogOpening('card_info_started');
  const offers = useBankOffers();
  return (
    <WhitePage headerSize="large" outsideTabNavigation>
      <Loaded {...offers} placeholder={PLACEHOLDER}>
        {/* Another list begins with its own first offer. */}
        {(data) => <OfferChoice key={data.map(({ id }) => id).join()} offers={data} />}
      </Loaded>
    </WhitePage>
  );
}
