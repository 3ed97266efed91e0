/*
 * Links a paged horizontal scroll to a row of dots through one shared value. The scroll handler
 * turns the offset into a page position, and DotsCarousel receives that value as animValue. A
 * second set, with one slide, gets a value that stays put.
 */
import { View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { THEME } from '@/core/brand/theme';
import { Typography } from '@/design-system/components/typography/Typography';
import { DotsCarousel } from '@/ui/list/dotsCarousel/DotsCarousel';
import { GalleryPage } from './GalleryPage';

const ACCOUNTS = ['Compte Zelto', 'Banque du Ponant', 'Crédit des Glénan', 'Caisse d’Armor'];

/**
 * Width of the scroll view and of a page, and divisor of the offset. They must stay equal: paging
 * stops at multiples of the view's own width.
 */
const PAGE_WIDTH = 300;
const PAGE = {
  width: PAGE_WIDTH,
  height: 134,
  borderRadius: 16,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: THEME.primary[90],
} as const;

/** Dots under a carousel, and those of a single page. */
export function DotsSection() {
  const progress = useSharedValue(0);
  // Nothing writes to it, so the single dot stays at position 0.
  const still = useSharedValue(0);
  // Gives a fractional page index: an offset of 450 over 300 is 1.5, halfway between the second
  // and third accounts.
  const follow = useAnimatedScrollHandler(({ contentOffset }) => {
    progress.value = contentOffset.x / PAGE_WIDTH;
  });
  return (
    <GalleryPage>
      <Animated.ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        onScroll={follow}
        scrollEventThrottle={16}
        style={{ width: PAGE_WIDTH, flexGrow: 0, alignSelf: 'center' }}
      >
        {ACCOUNTS.map((name) => (
          <View key={name} style={PAGE}>
            <Typography.Text text={name} family="MUKTA_BOLD" weight="H4" />
          </View>
        ))}
      </Animated.ScrollView>
      <DotsCarousel slides={ACCOUNTS} animValue={progress} style={{ container: { alignItems: 'center' } }} />
      <DotsCarousel
        slides={ACCOUNTS.slice(0, 1)}
        animValue={still}
        style={{ container: { alignItems: 'center' } }}
      />
    </GalleryPage>
  );
}
