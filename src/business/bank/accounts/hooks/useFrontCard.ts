import { useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { setActiveAccount } from '@/business/bank/accounts/accountsActions';
import { selectActiveAccountId } from '@/business/bank/accounts/accountsSelectors';
import type { SliderItem } from '@/business/bank/accounts/components/slider/SliderItem';
import { MOVE } from '@/ui/list/Carousel';

/**
 * Keeps the card in front and the active account one and the same: a swipe changes the account, and a change made
 * elsewhere moves the cards.
 */
export function useFrontCard(items: SliderItem[]) {
  const dispatch = useDispatch();
  const { params } = useRoute<ScreenProps<'BANK_ACCOUNTS'>['route']>();
  const activeId = useSelector(selectActiveAccountId);
  const activeIndex = items.findIndex(({ accountId }) => accountId === activeId);
  /** The card where they rest, or that they are heading for. */
  const front = useSharedValue(Math.max(activeIndex, 0));
  const position = useSharedValue(Math.max(activeIndex, 0));
  const choose = useCallback(
    (accountId: string) => void dispatch(setActiveAccount({ accountId })),
    [dispatch],
  );

  // A change that a swipe has made is in front already. To follow it would pull the next swipe back.
  useEffect(() => {
    if (activeIndex === -1 || activeIndex === front.get()) return;
    front.set(activeIndex);
    position.set(withTiming(activeIndex, MOVE));
  }, [activeIndex, front, position]);

  const isFirstFocus = useRef(true);
  useFocusEffect(
    useCallback(() => {
      if (isFirstFocus.current) choose(params?.accountId ?? items[0].accountId);
      // The active account is gone.
      else if (activeIndex === -1) choose(items[Math.min(front.get(), items.length - 1)].accountId);
      isFirstFocus.current = false;
    }, [choose, params, items, activeIndex, front]),
  );

  return { activeId, hasActiveCard: activeIndex !== -1, front, position, choose };
}
