import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { Keyboard, Platform, RefreshControl, type ScrollView, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedScrollHandler } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useNextNotifications } from '@/business/home/hooks/useNextNotifications';
import { fetchInAppNotifications } from '@/business/notifications/inAppNotificationsActions';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useAsync } from '@/core/sagas/useAsync';
import { ButtonLoader } from '@/design-system/components/loaders/ButtonLoader';
import { useTabBarSpace } from '@/ui/tab-bar/useTabBarSpace';
import { HomeFeed } from './HomeFeed';
import { HomeNotices } from './notices/HomeNotices';
import { HomeProductTour } from './tour/HomeProductTour';

/** How far from the end of the page the next notifications are asked for. */
const NEAR_END = 400;
const SPINNER_HEIGHT = scaleUsingWidth(48);

// Always the same elements: React leaves them alone when only the area around them changes.
const CONTENT = (
  <>
    <HomeProductTour />
    <HomeNotices />
    <HomeFeed />
  </>
);

/** Only iPhones can pull this page. */
function usePullToRefresh() {
  const [refresh, { isLoading }] = useAsync(fetchInAppNotifications);
  return Platform.OS === 'ios' ? <RefreshControl refreshing={isLoading} onRefresh={refresh} /> : undefined;
}

/** The part of the tab that scrolls; it tells by how much in `scrollY`. */
export function HomeContent({ scrollY }: { scrollY: SharedValue<number> }) {
  const { loadNext, isLoading } = useNextNotifications();
  const refreshControl = usePullToRefresh();
  const tabBarSpace = useTabBarSpace();
  const scrollView = useRef<ScrollView>(null);
  useScrollToTop(scrollView);

  const follow = useAnimatedScrollHandler(({ contentOffset, contentSize, layoutMeasurement }) => {
    scrollY.set(contentOffset.y);
    if (layoutMeasurement.height + contentOffset.y >= contentSize.height - NEAR_END) scheduleOnRN(loadNext);
  });

  return (
    <Animated.ScrollView
      ref={scrollView}
      onScroll={follow}
      scrollEventThrottle={1}
      onScrollBeginDrag={Keyboard.dismiss}
      refreshControl={refreshControl}
      style={{ flex: 1, alignSelf: 'stretch' }}
      contentContainerStyle={{
        gap: scaleUsingWidth(24),
        paddingTop: scaleUsingWidth(12),
        paddingHorizontal: scaleUsingWidth(16),
        paddingBottom: tabBarSpace,
      }}
    >
      {CONTENT}
      {/* Its place is always kept: a page that gets shorter scrolls by itself, and would ask again and again. */}
      <View style={{ height: SPINNER_HEIGHT, alignItems: 'center', justifyContent: 'center' }}>
        {isLoading && <ButtonLoader variant="tertiary" />}
      </View>
    </Animated.ScrollView>
  );
}
