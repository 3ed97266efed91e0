import { useCallback, useEffect, useRef } from 'react';
import { type FlatList, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { AddNewAccount } from '@/business/bank/accounts/components/AddNewAccount';
import { PanelArea } from '@/business/bank/accounts/components/panels/PanelArea';
import { SliderContent } from '@/business/bank/accounts/components/SliderContent';
import { useComputeSliderItems } from '@/business/bank/accounts/hooks/useComputeSliderItems';
import { useFrontCard } from '@/business/bank/accounts/hooks/useFrontCard';
import { useHasAccountToShow } from '@/business/bank/accounts/hooks/useHasAccountToShow';
import { useLoadMissingAccounts } from '@/business/bank/accounts/hooks/useLoadMissingAccounts';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { Carousel, MOVE } from '@/ui/list/Carousel';
import { DotsCarousel } from '@/ui/list/dotsCarousel/DotsCarousel';
import { PAGE_STEP, SliderPage } from './SliderPage';

/** Worked out here: phones run an animation's style on a thread that can't call our functions. */
const RISE = scaleUsingHeight(24);

/** The accounts as cards, and below them what there is to see of the one in front. */
export function Slider() {
  const items = useComputeSliderItems();
  const { activeId, hasActiveCard, front, position, choose } = useFrontCard(items);
  useLoadMissingAccounts();
  const hasAccountToShow = useHasAccountToShow();

  const listRef = useRef<FlatList>(null);
  const visibility = useSharedValue(1);
  const contentStyle = useAnimatedStyle(() => ({
    opacity: visibility.get(),
    transform: [{ translateY: (1 - visibility.get()) * RISE }],
    // After a swipe this is the former account's until the card is at rest: it could be disconnected by mistake.
    pointerEvents: visibility.get() < 1 ? 'none' : 'auto',
  }));
  const hide = () => visibility.set(withTiming(0, MOVE));
  const show = useCallback(() => visibility.set(withTiming(1, MOVE)), [visibility]);
  // A change made elsewhere may end a swipe, which then never comes to rest.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(show, [show, activeId]);

  if (!hasAccountToShow) {
    return (
      <PanelArea>
        <AddNewAccount />
      </PanelArea>
    );
  }
  return (
    <>
      <View style={{ zIndex: 1, paddingTop: 16 }}>
        <Carousel
          position={position}
          front={front}
          pageCount={items.length}
          pageStep={PAGE_STEP}
          height={135}
          onPress={() => {
            show();
            listRef.current?.scrollToOffset({ offset: 0 });
          }}
          onDrag={hide}
          onSnap={(index) => {
            show();
            choose(items[index].accountId);
          }}
        >
          {items.map((item, index) => (
            <SliderPage key={item.accountId} {...item} index={index} position={position} onChoose={choose} />
          ))}
        </Carousel>
        <DotsCarousel slides={items} animValue={position} />
      </View>
      <Animated.View style={[{ flex: 1, alignSelf: 'stretch' }, contentStyle]}>
        {hasActiveCard && <SliderContent listRef={listRef} />}
      </Animated.View>
    </>
  );
}
