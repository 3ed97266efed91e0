import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, Platform, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colorWithOpacity } from '@/core/brand/colorWithOpacity';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { screenReader } from '@/platform/screen-reader';
import { ListItems } from '@/ui/list/ListItems';
import { ListItemsContainer } from '@/ui/list/ListItemsContainer';
import { useBackButtonToClose } from '@/ui/modals/useBackButtonToClose';
import { useActionsSheetContext } from './ActionsSheetContext';

/** Below the edge of the screen, as long as the panel's height isn't known. */
const UNMEASURED = 500;

/** Milliseconds. */
const SLIDE_IN = 300;
const SLIDE_OUT = 500;

/** The sheet itself: a card of rows at the bottom of the dimmed screen. */
export function ActionsSheet() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { actionOn, setActionOn, actions } = useActionsSheetContext();
  const [offset] = useState(() => new Animated.Value(UNMEASURED));
  const [opacity] = useState(() => new Animated.Value(0));
  const height = useRef(UNMEASURED);
  const firstRow = useRef<View>(null);
  // Once out of view the rows go, and with them the keyboard's way into them.
  const [isInView, setIsInView] = useState(false);
  if (actionOn && !isInView) setIsInView(true);

  useEffect(() => {
    if (!isInView) return undefined;
    const move = (value: Animated.Value, toValue: number, onEnd?: Animated.EndCallback) =>
      Animated.timing(value, {
        toValue,
        duration: actionOn ? SLIDE_IN : SLIDE_OUT,
        easing: Easing.out(Easing.cubic),
        useNativeDriver: Platform.OS !== 'web',
      }).start(onEnd);

    if (actionOn) {
      move(opacity, 1);
      move(offset, 0, ({ finished }) => finished && screenReader.moveTo(firstRow.current));
      return undefined;
    }
    opacity.setValue(0);
    move(offset, height.current);
    // An animation goes by the clock of the device, and may never end when that is set back.
    const timer = setTimeout(() => setIsInView(false), SLIDE_OUT);
    return () => clearTimeout(timer);
  }, [actionOn, isInView, offset, opacity]);
  useBackButtonToClose(actionOn, () => setActionOn(false));

  if (!isInView) return null;
  const firstShown = actions.find(({ hidden }) => !hidden);
  return (
    <View
      // What lies below the edge would lengthen the page of a browser. Its styles know no "box-none": a sheet opened
      // again while it slides away would go on ignoring touches.
      style={[StyleSheet.absoluteFill, { overflow: 'hidden', pointerEvents: actionOn ? 'auto' : 'none' }]}
    >
      {actionOn && (
        <Animated.View
          style={[StyleSheet.absoluteFill, { backgroundColor: colorWithOpacity(THEME.black, 0.3), opacity }]}
        >
          <Pressable
            role="button"
            aria-label={t('common.close')}
            onPress={() => setActionOn(false)}
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
      )}
      <Animated.View
        onLayout={({ nativeEvent }) => {
          height.current = nativeEvent.layout.height;
        }}
        style={{
          position: 'absolute',
          left: 0,
          right: 0,
          bottom: 0,
          paddingBottom: bottom,
          transform: [{ translateY: offset }],
        }}
      >
        <ListItemsContainer
          radius={24}
          shadowed
          style={
            actions.length > 1 && {
              paddingVertical: scaleUsingWidth(16),
              paddingHorizontal: scaleUsingWidth(10),
            }
          }
        >
          <ListItems
            data={actions.map((action) => (action === firstShown ? { ...action, ref: firstRow } : action))}
            scrollEnabled={false}
          />
        </ListItemsContainer>
      </Animated.View>
    </View>
  );
}
