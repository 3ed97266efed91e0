/*
 * Turns drags, taps, arrow keys and screen reader actions into a number within a range. Each of
 * them becomes a distance from the minimum and ends in `move`, which rounds, limits and reports
 * it. The parent owns the value, so the thumb moves only once the new value comes back as a prop.
 */
import { useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { THEME } from '@/core/brand/theme';
import { useIsHeld } from '@/core/navigation/pageHold';

const { primary, info, white } = THEME;
/**
 * Both the thumb's diameter and the least height of the area that takes touches.
 */
const THUMB = 32;

/** Of a browser's keyboard. */
const KEYS: Record<string, number> = { ArrowLeft: -1, ArrowDown: -1, ArrowRight: 1, ArrowUp: 1 };

const TRACK: ViewStyle = { position: 'absolute', left: 0, height: 6, borderRadius: 3 };

type SliderProps = {
  /** Its name for screen readers. */
  label: string;
  value: number;
  /** Told each new value while the thumb moves. */
  setValue: (value: number) => void;
  minimumValue?: number;
  maximumValue?: number;
  /** Counted from the minimum. */
  step?: number;
  style?: StyleProp<ViewStyle>;
};

export function Slider({
  label,
  value,
  setValue,
  minimumValue = 0,
  maximumValue = 1000,
  step = 0,
  style,
}: SliderProps) {
  const isHeld = useIsHeld();
  // Set at layout and read when a finger moves. As a ref it causes no new render.
  const width = useRef(0);
  // Never negative, even with a maximum below the minimum.
  const range = Math.max(0, maximumValue - minimumValue);
  const keepInRange = (distance: number) => Math.min(Math.max(0, distance), range);
  // The filled share, from 0 to 1. An empty range gives 0 instead of a division by zero.
  const place = range && keepInRange(value - minimumValue) / range;

  function move(distance: number) {
    // Limited after rounding, so the maximum can be reached off the steps: with a range of 250 and
    // steps of 100, 250 rounds to 300 and comes back to 250. A step of 0 leaves the distance
    // unrounded.
    const next = minimumValue + keepInRange(step ? Math.round(distance / step) * step : distance);
    // A drag within one step thus reports nothing new. The gestures stay active on a held page, so
    // the hold is checked here.
    if (next !== value && !isHeld) setValue(next);
  }
  // The thumb's centre travels from 16 to the width less 16. At a width of 232, x = 116 gives 100
  // / 200, half the range.
  const follow = ({ x }: { x: number }) => move(((x - THUMB / 2) / (width.current - THUMB)) * range);
  // Without a step, a key or action moves by a tenth of the range.
  const moveByStep = (direction: number) => move(value - minimumValue + direction * (step || range / 10));

  const keyboardProps = {
    tabIndex: 0 as const,
    onKeyDown: ({ nativeEvent }: { nativeEvent: { key: string } }) => {
      // Undefined for other keys, which are left alone.
      const direction = KEYS[nativeEvent.key];
      if (direction) moveByStep(direction);
    },
  };

  // It takes the finger as soon as it moves sideways, before the screen would be swiped away.
  const drag = Gesture.Pan().runOnJS(true).activeOffsetX([-3, 3]).onUpdate(follow);
  // Reports where the finger lifts. In the race with the drag, whichever activates first cancels
  // the other.
  const tap = Gesture.Tap().runOnJS(true).onEnd(follow);

  return (
    <GestureDetector gesture={Gesture.Race(drag, tap)}>
      <View
        role="slider"
        aria-label={label}
        accessible
        {...keyboardProps}
        aria-valuemin={minimumValue}
        aria-valuemax={maximumValue}
        aria-valuenow={value}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) =>
          moveByStep(nativeEvent.actionName === 'increment' ? 1 : -1)
        }
        onLayout={({ nativeEvent }) => {
          width.current = nativeEvent.layout.width;
        }}
        style={[{ flex: 1, minHeight: THUMB, justifyContent: 'center' }, style]}
      >
        <View style={[TRACK, { right: 0, backgroundColor: info[100] }]} />
        <View style={[TRACK, { width: `${place * 100}%`, backgroundColor: primary.default }]} />
        <View
          style={{
            width: THUMB,
            height: THUMB,
            borderRadius: 40,
            borderWidth: 6,
            borderColor: primary.default,
            backgroundColor: white,
            left: `${place * 100}%`,
            transform: [{ translateX: -place * THUMB }],
          }}
        />
      </View>
    </GestureDetector>
  );
}
