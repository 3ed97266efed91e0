import { useState } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { MOVE } from '@/ui/list/Carousel';

const SWITCH = { duration: 500 };

/**
 * The card in front, and the offer that the rest of the page describes. The second follows once a card has come to
 * rest: what describes it goes, changes and comes back.
 */
export function useOfferCarousel() {
  const [activeIndex, setActiveOfferOnJs] = useState(0);
  const position = useSharedValue(0);
  const front = useSharedValue(0);
  /** 0: the description is in place, 1: it is out. */
  const informationAnimation = useSharedValue(0);

  function changeActiveOffer(index: number) {
    if (index === activeIndex && informationAnimation.get() === 0) return;
    informationAnimation.set(
      withTiming(1, SWITCH, (finished) => {
        // Another card has come to rest meanwhile.
        if (!finished) return;
        scheduleOnRN(setActiveOfferOnJs, index);
        informationAnimation.set(withTiming(0, SWITCH));
      }),
    );
  }

  function scrollTo(index: number) {
    front.set(index);
    position.set(
      withTiming(index, MOVE, (finished) => {
        if (finished) scheduleOnRN(changeActiveOffer, index);
      }),
    );
  }

  return {
    activeIndex,
    position,
    front,
    informationAnimation,
    changeActiveOffer,
    scrollTo,
    /** Whether the card in front is the one described. Asked at a press: nothing is drawn while the cards move. */
    isSettled: () => position.get() === activeIndex,
  };
}
