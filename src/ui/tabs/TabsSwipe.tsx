/*
 * Draws a row of labels that share the rail's width equally, over a white pad placed by
 * percentage. The owner holds the choice: a press calls the label's `onChange`, and the pad and
 * the colours move once a new `activeIndex` comes in. Reanimated then slides the pad through a
 * transition on its `left`, without any measuring of labels.
 */
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { colorWithOpacity } from '@/core/brand/colorWithOpacity';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { TouchableDim } from '@/design-system/components/buttons/TouchableDim';
import { Text } from '@/design-system/components/typography/Text';

type TabsSwipeProps = {
  /**
   * `index` has to be the label's position in the array, counted from 0: the pad is placed by
   * `activeIndex` alone, while the bold label is found by comparing `index`, so other numbers
   * would part the two. It is also the React key and must be unique.
   */
  data: { index: number; label: string; onChange?: () => void }[];
  /** -1 highlights nothing. */
  activeIndex: number;
};

/** Labels of equal width on a grey rail, with a white pad that slides under the active one. */
export function TabsSwipe({ data, activeIndex }: TabsSwipeProps) {
  // In percent. With four labels it is 25, so an `activeIndex` of 2 puts the pad at 50 %, under
  // the third.
  const share = 100 / data.length;
  return (
    <View
      style={{
        alignSelf: 'stretch',
        height: scaleUsingHeight(32),
        marginHorizontal: scaleUsingWidth(15),
        marginVertical: scaleUsingHeight(23),
        paddingHorizontal: scaleUsingWidth(2),
        borderWidth: 1,
        borderRadius: 8,
        borderColor: THEME.info[200],
        backgroundColor: THEME.info[100],
      }}
    >
      <View
        role="tablist"
        style={{ flexDirection: 'row', alignItems: 'center', height: scaleUsingHeight(30) }}
      >
        {activeIndex >= 0 && (
          <Animated.View
            style={{
              position: 'absolute',
              left: `${share * activeIndex}%`,
              width: `${share}%`,
              height: scaleUsingHeight(28),
              borderRadius: 8,
              backgroundColor: THEME.white,
              boxShadow: `0px 8px 16px ${colorWithOpacity(THEME.black, 0.08)}`,
              transitionProperty: 'left',
              transitionDuration: 300,
              transitionTimingFunction: 'ease-in-out',
            }}
          />
        )}
        {data.map(({ index, label, onChange }) => {
          const isActive = index === activeIndex;
          // Drawn after the pad, so the label lies on top of it; the pad is absolute and takes no
          // room in the row.
          return (
            <TouchableDim
              key={index}
              role="tab"
              aria-selected={isActive}
              onPress={onChange}
              style={{ width: `${share}%`, alignItems: 'center' }}
            >
              <Text
                text={label}
                family={isActive ? 'MUKTA_BOLD' : 'MUKTA_REGULAR'}
                weight="H4"
                color={isActive ? THEME.primary.default : THEME.info[400]}
              />
            </TouchableDim>
          );
        })}
      </View>
    </View>
  );
}
