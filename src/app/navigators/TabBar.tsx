/*
 * Draws the bottom tabs and turns presses into navigation. `TabBar` gets the navigator's state,
 * draws a `Tab` for each route and reports its own measured height. It sits within
 * `ActionsWrapper`, which gets the name of the screen in front and the setter that tells of a menu
 * over the page. A press first goes out as an event, and changes the tab only if that tab isn't
 * focused and no listener has prevented it.
 */
import type { BottomTabBarProps, BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { getFocusedRouteNameFromRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { ActionsWrapper } from '@/business/invoice/components/actions/ActionsWrapper';
import { colorWithOpacity } from '@/core/brand/colorWithOpacity';
import { deviceWidth, scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { setOffset } from '@/core/scroll/scrollSlice';
import { TouchableDim } from '@/design-system/components/buttons/TouchableDim';
import { Typography } from '@/design-system/components/typography/Typography';
import { useTabBarHeight } from '@/ui/tab-bar/TabBarHeight';

/** The page that has the focus scrolls to its top. Its stack stays as it is, unlike the library's own bar has it. */
const PRESS = { behavior: { scrollToTop: true, popToTop: false } };

type TabProps = {
  options: BottomTabNavigationOptions;
  isFocused: boolean;
  width: number;
  onPress: () => void;
  onLongPress: () => void;
};

/**
 * Only a string that isn't empty is drawn as the label; the library also permits a function here,
 * which would leave the icon alone. A badge is left out just for undefined, so 0 is shown as `0`.
 */
function Tab({ options, isFocused, width, onPress, onLongPress }: TabProps) {
  const { tabBarIcon, tabBarLabel, tabBarBadge, tabBarAccessibilityLabel, tabBarButtonTestID } = options;
  const color = isFocused ? THEME.primary.default : THEME.info[400];
  return (
    <TouchableDim
      aria-selected={isFocused}
      aria-label={tabBarAccessibilityLabel}
      testID={tabBarButtonTestID}
      onPress={onPress}
      onLongPress={onLongPress}
      style={{ width, paddingTop: scaleUsingHeight(9) }}
    >
      <View style={{ alignItems: 'center', justifyContent: 'center' }}>
        {tabBarIcon?.({ focused: isFocused, color, size: 24 })}
        {typeof tabBarLabel === 'string' && tabBarLabel !== '' && (
          <Typography.Text
            text={tabBarLabel}
            weight="H6"
            family={isFocused ? 'MUKTA_BOLD' : 'MUKTA_REGULAR'}
            color={color}
            // In larger letters the labels of four tabs run into one another.
            maxFontSizeMultiplier={1.4}
          />
        )}
      </View>
      {tabBarBadge !== undefined && <Badge text={String(tabBarBadge)} />}
    </TouchableDim>
  );
}

/**
 * Positioned absolutely, so it takes no room, and the icon and label stay centred with or without
 * it.
 */
function Badge({ text }: { text: string }) {
  return (
    <View
      style={{
        position: 'absolute',
        top: scaleUsingWidth(5),
        left: scaleUsingWidth(38),
        paddingHorizontal: 5,
        borderRadius: 10,
        backgroundColor: THEME.success.default,
        boxShadow: `0px 5px 10px ${colorWithOpacity(THEME.info[800], 0.2)}`,
      }}
    >
      <Typography.Text text={text} weight="H7" family="MUKTA_BOLD" color={THEME.white} />
    </View>
  );
}

/** Within the tabs, whatever lies above them; undefined for the first screen of a tab that wasn't open yet. */
const getScreenInFront = ({ routes, index }: BottomTabBarProps['state']) =>
  getFocusedRouteNameFromRoute(routes[index]) ?? routes[index].name;

type TabBarProps = BottomTabBarProps & {
  /** Whether a menu lies over the page and its tabs. */
  isPageCovered: boolean;
  /**
   * The caller keeps this state, since it has to hide the page as well as the bar.
   */
  setIsPageCovered: (isCovered: boolean) => void;
};

export function TabBar({ state, descriptors, navigation, isPageCovered, setIsPageCovered }: TabBarProps) {
  const dispatch = useDispatch();
  const insets = useSafeAreaInsets();
  const { setTabBarHeight } = useTabBarHeight();

  function press(route: BottomTabBarProps['state']['routes'][number], isFocused: boolean) {
    // Sent for the focused tab too, since its page scrolls to the top on this event.
    const event = navigation.emit({
      type: 'tabPress',
      target: route.key,
      canPreventDefault: true,
      data: PRESS,
    });
    if (isFocused || event.defaultPrevented) return;
    // The route's present params go along, so the tab is entered with what it already has.
    navigation.navigate(route.name, route.params);
    // The offset in the store is shared by the tabs: after scrolling one to 120, the next would
    // otherwise start with that value.
    dispatch(setOffset({ x: 0, y: 0 }));
  }

  // Without a bottom inset the padding falls back to 9 scaled units; with one, the inset alone is
  // used. The measured height includes this padding. Each tab gets the device width divided by the
  // number of routes: a width of 400 gives 100 with four tabs and about 133 with three.
  return (
    <ActionsWrapper screenInFront={getScreenInFront(state)} setIsPageCovered={setIsPageCovered}>
      <View
        role="tablist"
        aria-hidden={isPageCovered}
        onLayout={({ nativeEvent }) => setTabBarHeight(nativeEvent.layout.height)}
        style={{
          position: 'absolute',
          left: 0,
          right: 0,
          bottom: 0,
          zIndex: 50,
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'space-around',
          paddingBottom: insets.bottom || scaleUsingHeight(9),
          borderTopLeftRadius: 16,
          borderTopRightRadius: 16,
          backgroundColor: THEME.white,
          boxShadow: `0px -1px 0px ${THEME.info[100]}`,
        }}
      >
        {state.routes.map((route, index) => (
          <Tab
            key={route.key}
            options={descriptors[route.key].options}
            isFocused={index === state.index}
            width={deviceWidth / state.routes.length}
            onPress={() => press(route, index === state.index)}
            onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
          />
        ))}
      </View>
    </ActionsWrapper>
  );
}
