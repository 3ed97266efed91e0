/*
 * Lets the user compare offers and take one. A swipe ends in `changeActiveOffer` through `onSnap`,
 * a tab calls `scrollTo`, which ends there too once the card has arrived. Then
 * `informationAnimation` runs to 1, `activeIndex` changes while the description is out, and the
 * animation runs back to 0. `position` moves the cards and dots, whereas `activeIndex` picks the
 * tab, price and features, so these change later than the cards.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { Navigation } from '@/app/routes/records';
import type { BankOffer } from '@/business/corporate/corporateTypes';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Carousel } from '@/ui/list/Carousel';
import { DotsCarousel } from '@/ui/list/dotsCarousel/DotsCarousel';
import { Tabs } from '@/ui/tabs/Tabs';
import { InformationOffer } from './InformationOffer';
import { OfferPrice } from './OfferPrice';
import { OfferSlide, SLIDE_STEP } from './OfferSlide';
import { useOfferCarousel } from './useOfferCarousel';

/**
 * How far the price panel sinks while the offer is switched: with `informationAnimation` at 0.5 it
 * stands 75 lower, at 1 the full 150.
 */
const PANEL_SHIFT = 150;

/** The offers to leaf through. Tab, price and features follow the card in front. */
export function OfferChoice({ offers }: { offers: BankOffer[] }) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const carousel = useOfferCarousel();
  const { activeIndex, position, front, informationAnimation } = carousel;
  // `activeIndex` starts at 0, so the list must not be empty. It must not shrink under a mounted
  // component either; the `key` in `KYCSelectOfferScreen` sees to that by mounting a new one for
  // another list.
  const offer = offers[activeIndex];
  // Both styles read the shared value on the UI thread, so the fade and the panel's slide need no
  // React render.
  const informationStyle = useAnimatedStyle(() => ({ opacity: 1 - informationAnimation.get() }));
  const panelStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: PANEL_SHIFT * informationAnimation.get() }],
  }));

  // With the second card sliding in, `position` is between 0 and 1 and `activeIndex` still 0, so a
  // press does nothing. Once the card rests and `activeIndex` is 1, the same press orders the
  // offer whose price is shown.
  function choose() {
    // The price may still be that of the card before.
    if (carousel.isSettled()) navigate('MODAL_CONFIRM_OFFER', { offerId: offer.id });
  }

  return (
    <>
      {/* Up to the screen's edge: the names of two offers need that room in some editions. */}
      <View style={{ alignSelf: 'stretch', paddingLeft: scaleUsingWidth(16) }}>
        <Tabs
          size="large"
          activeId={String(activeIndex)}
          data={offers.map(({ offerType }, index) => ({
            id: String(index),
            label: t(`screens.kyc.card.selectOffer.information.${offerType}.title`),
            // The pressed tab isn't marked at once: `activeId` follows `activeIndex`, which
            // changes after the card has arrived and the old description has faded.
            onChange: () => carousel.scrollTo(index),
          }))}
        />
      </View>
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={{ alignSelf: 'stretch' }}
        contentContainerStyle={{ paddingTop: scaleUsingHeight(8), gap: scaleUsingHeight(8) }}
      >
        <Carousel
          position={position}
          front={front}
          pageCount={offers.length}
          pageStep={SLIDE_STEP}
          // On a short phone, too, the card's name below it is in view.
          height={Math.max(scaleUsingHeight(180), scaleUsingWidth(180))}
          onSnap={carousel.changeActiveOffer}
        >
          {offers.map(({ id, offerType }, index) => (
            <OfferSlide key={id} activeOffer={offerType} index={index} position={position} />
          ))}
        </Carousel>
        <DotsCarousel slides={offers} animValue={position} />
        <Animated.View style={informationStyle}>
          <InformationOffer offer={offer} />
        </Animated.View>
      </ScrollView>
      <Animated.View
        style={[
          {
            alignSelf: 'stretch',
            padding: scaleUsingWidth(16),
            gap: scaleUsingHeight(8),
            borderTopWidth: 1,
            borderColor: THEME.info[100],
            backgroundColor: THEME.white,
          },
          panelStyle,
        ]}
      >
        <OfferPrice
          price={offer.planFee.monthly.withoutVAT}
          priceSize="H3"
          unit={t('screens.kyc.selectOffer.price') + t('screens.kyc.selectOffer.noCommitments')}
          centered
        />
        <Buttons.Primary label={t('screens.kyc.selectOffer.cta')} withoutSpacing noMargin onPress={choose} />
      </Animated.View>
    </>
  );
}
