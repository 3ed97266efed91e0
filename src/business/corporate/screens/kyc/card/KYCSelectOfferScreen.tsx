/*
 * Lets the user compare the bank offers and take one. The screen loads them and holds the id of
 * the one on show; Offers draws the tabs, the card and the details for it, and a bar that slides
 * in once the card is scrolled away. A tab sends its id up to the screen, which hands it down
 * again as activeId. The buttons on the card and in the bar both end in choose, which stores the
 * offer and goes on.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { setSelectedOffer } from '@/business/corporate/corporateSlice';
import type { BankOffer } from '@/business/corporate/corporateTypes';
import { InformationOffer } from '@/business/corporate/screens/kyc/offer/InformationOffer';
import { OfferPrice } from '@/business/corporate/screens/kyc/offer/OfferPrice';
import { useBankOffers } from '@/business/corporate/screens/kyc/offer/useBankOffers';
import { useFirebaseLogOpening } from '@/core/analytics/useFirebaseLogOpening';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Loaded } from '@/ui/containers/Loaded';
import { Skeleton } from '@/ui/skeleton/Skeleton';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';
import { TabsSwipe } from '@/ui/tabs/TabsSwipe';
import { OfferCardDeprecated } from './OfferCardDeprecated';

/** So far down the card with its price has left the view. */
const BAR_OFFSET = 360;

const PLACEHOLDER = (
  <View style={{ gap: scaleUsingHeight(16), paddingTop: scaleUsingHeight(16) }}>
    <Skeleton.OfferCard />
    <Skeleton.ListItem number={4} withDesc={false} />
  </View>
);

/** Whoever holds no offer with a card takes one before ordering it. */
export function KYCSelectOfferScreen({ onFocus, goToNextPage }: StepPageProps) {
  useFocusEffect(onFocus);
  useFirebaseLogOpening('card_info_started');
  const offers = useBankOffers();
  // Outlives the absence of what is drawn while something lies above the page.
  const [activeId, setActiveId] = useState<string>();
  const dispatch = useDispatch();

  function choose(offer: BankOffer) {
    dispatch(setSelectedOffer(offer));
    // In the same turn: with an offer taken, the step no longer holds this page.
    goToNextPage();
  }

  // Stands below the hooks, which must run in the same order whether the page is in focus or not.
  // Offers is unmounted meanwhile, so the scroll position and the bar start afresh on return.
  if (!useIsFocused()) return null;
  return (
    <Loaded {...offers} placeholder={PLACEHOLDER}>
      {(data) => <Offers offers={data} activeId={activeId} onActivate={setActiveId} onChoose={choose} />}
    </Loaded>
  );
}

type OffersProps = {
  offers: BankOffer[];
  /** The offer on show; the first one as long as there is none. */
  activeId?: string;
  /**
   * Takes the id alone, as the offer is looked up in the list again at each render.
   */
  onActivate: (id: string) => void;
  onChoose: (offer: BankOffer) => void;
};

function Offers({ offers, activeId, onActivate, onChoose }: OffersProps) {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  // An id that is not in the list falls back to the first offer as well: with offers a and b, an
  // activeId of c shows a. The list must hold at least one offer, since the lines below read its
  // fields.
  const offer = offers.find(({ id }) => id === activeId) ?? offers[0];
  // Shared by the card and the bar, so both take the offer on show.
  const choose = () => onChoose(offer);

  // Where the bar was last sent, while barProgress tells how far it has come.
  const isBarWanted = useSharedValue(false);
  // 0 is hidden, 1 is fully in view, and the animation passes through what lies between.
  const barProgress = useSharedValue(0);
  // An estimate until onLayout measures the bar, whose height depends on its texts and on the
  // bottom inset.
  const barHeight = useSharedValue(scaleUsingHeight(200));
  // Runs on the UI thread and writes shared values only, so scrolling causes no React render.
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    const isWanted = contentOffset.y >= BAR_OFFSET;
    // Only crossing the limit goes on. Moving from 359 to 360 starts the slide, and 361 returns
    // here; without this each scroll event would start the 300 ms anew.
    if (isWanted === isBarWanted.get()) return;
    isBarWanted.set(isWanted);
    barProgress.set(withTiming(isWanted ? 1 : 0, { duration: 300 }));
  });
  // With a height of 120 the bar is shifted down by 120 at progress 0, by 60 at 0.5 and not at all
  // at 1. The hidden overflow of the outer view cuts off what hangs below the edge.
  const barStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - barProgress.get()) * barHeight.get() }],
  }));

  // The active tab is found from the resolved offer and not from activeId, so the first tab is
  // marked before any has been pressed. The bar lies outside the scroll view and stays at the
  // bottom while the content moves.
  return (
    <View style={{ flex: 1, overflow: 'hidden' }}>
      <Animated.ScrollView
        showsVerticalScrollIndicator={false}
        onScroll={onScroll}
        scrollEventThrottle={16}
        contentContainerStyle={{ paddingTop: scaleUsingHeight(8) }}
      >
        <View style={{ paddingHorizontal: scaleUsingWidth(24) }}>
          <Typography.Text
            text={t('screens.kyc.card.selectOffer.title1')}
            family="MUKTA_BOLD"
            weight="H3"
            centered
          />
          <Typography.Text
            text={t('screens.kyc.card.selectOffer.title2')}
            family="MUKTA_REGULAR"
            weight="H4"
            centered
          />
        </View>
        <TabsSwipe
          activeIndex={offers.indexOf(offer)}
          data={offers.map(({ id, offerType }, index) => ({
            index,
            label: t(`screens.kyc.card.selectOffer.information.${offerType}.title`),
            onChange: () => onActivate(id),
          }))}
        />
        <Animated.View
          // Each offer comes anew.
          key={offer.id}
          style={{
            animationName: {
              from: { opacity: 0, transform: [{ translateY: 150 }] },
              to: { opacity: 1, transform: [{ translateY: 0 }] },
            },
            animationDuration: 500,
          }}
        >
          <OfferCardDeprecated
            activeOffer={offer.offerType}
            offerPrice={offer.planFee.monthly.withoutVAT}
            onSubmit={choose}
          />
          <InformationOffer offer={offer} />
        </Animated.View>
      </Animated.ScrollView>
      <Animated.View
        onLayout={({ nativeEvent }) => barHeight.set(nativeEvent.layout.height)}
        style={[
          {
            position: 'absolute',
            bottom: 0,
            width: '100%',
            flexDirection: 'row',
            alignItems: 'center',
            justifyContent: 'space-between',
            gap: scaleUsingWidth(16),
            paddingHorizontal: scaleUsingWidth(16),
            paddingTop: scaleUsingHeight(10),
            paddingBottom: insets.bottom + 10,
            borderTopWidth: 1,
            borderColor: THEME.info[100],
            backgroundColor: THEME.white,
          },
          barStyle,
        ]}
      >
        <View style={{ flex: 1 }}>
          <OfferPrice
            price={offer.planFee.monthly.withoutVAT}
            priceSize="H4"
            unit={t('screens.kyc.card.selectOffer.price')}
          />
          <Typography.Text
            text={t('screens.kyc.card.selectOffer.freeTrial')}
            family="MUKTA_REGULAR"
            weight="H6"
            color={THEME.info[500]}
          />
        </View>
        <Buttons.Primary
          label={t('screens.kyc.card.selectOffer.button')}
          withoutSpacing
          noMargin
          onPress={choose}
        />
      </Animated.View>
    </View>
  );
}
