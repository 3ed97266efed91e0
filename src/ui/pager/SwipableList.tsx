import type { ReactNode } from 'react';
import { Children, isValidElement, useEffect, useRef, useState } from 'react';
import { Keyboard, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { deviceWidth } from '@/core/brand/scaling';
import { HEADER_HEIGHT } from '@/core/navigation/headerHeight';
import { useIsHeld } from '@/core/navigation/pageHold';
import { PagerContext } from '@/ui/pager/PagerContext';
import type { SwipableListItemProps } from '@/ui/pager/SwipableListItem';
import { SwipableListItem } from '@/ui/pager/SwipableListItem';
import { useSetHeaderTitle } from '@/ui/pager/useSetHeaderTitle';
import { useBottomSpace } from '@/ui/tab-bar/useBottomSpace';

/**
 * Out of view, a page takes neither focus nor screen reader: a browser would scroll to the field that gets the focus,
 * past all the pages between.
 */
const OUT_OF_VIEW = { inert: true, 'aria-hidden': true } as object;

type SwipableListProps = {
  /** How much of the progress bar is full on the last page. */
  maxBarProgressPercent?: number;
  /** `SwipableList.Item` elements, or nothing in the place of one. A page that may go has a key. */
  children: ReactNode;
};

/** Pages side by side, one of them in view. All are mounted, and keep what was typed while the user moves among them. */
export function SwipableList({ maxBarProgressPercent = 100, children }: SwipableListProps) {
  const insets = useSafeAreaInsets();
  const bottomSpace = useBottomSpace();
  const scrollView = useRef<ScrollView>(null);
  const isHeld = useIsHeld();
  const [index, setIndex] = useState(0);

  const pages = Children.toArray(children).filter((child) => isValidElement<SwipableListItemProps>(child));
  const last = pages.length - 1;
  // Pages may go while the user is on the last one.
  const current = Math.min(index, last);

  useEffect(() => {
    // Not before the page is out of view: a field does something when it is left.
    Keyboard.dismiss();
    scrollView.current?.scrollTo({ x: current * deviceWidth });
  }, [current]);

  const goToPreviousPage = () => setIndex((from) => Math.max(Math.min(from, last) - 1, 0));

  useSetHeaderTitle(
    pages[current]?.props.title,
    (((current + 1) / pages.length) * maxBarProgressPercent) / 100,
    (leave) => {
      if (current === 0) leave();
      // The page stays in view while it saves: the outcome leads on from there.
      else if (!isHeld) goToPreviousPage();
    },
  );

  return (
    <View style={{ flex: 1, paddingTop: insets.top + HEADER_HEIGHT.large, paddingBottom: bottomSpace }}>
      <ScrollView
        ref={scrollView}
        horizontal
        pagingEnabled
        scrollEnabled={false}
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        // The offset may be a fraction of a point away from the page.
        onMomentumScrollEnd={({ nativeEvent }) =>
          setIndex(Math.round(nativeEvent.contentOffset.x / deviceWidth))
        }
      >
        {pages.map((page, position) => {
          const isInViewPort = position === current;
          const pager = {
            goToPage: (target: number) => setIndex(target),
            goToNextPage: () => setIndex((from) => (from === position ? Math.min(position + 1, last) : from)),
            goToPreviousPage,
            isInViewPort,
          };
          return (
            <PagerContext key={page.key} value={pager}>
              <View
                {...(!isInViewPort && OUT_OF_VIEW)}
                style={{
                  width: deviceWidth,
                  height: '100%',
                  overflow: 'hidden',
                  pointerEvents: isInViewPort ? 'auto' : 'none',
                }}
              >
                {page}
              </View>
            </PagerContext>
          );
        })}
      </ScrollView>
    </View>
  );
}

SwipableList.Item = SwipableListItem;
