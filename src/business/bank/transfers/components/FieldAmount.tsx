import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import {
  Keyboard,
  Platform,
  Pressable,
  type StyleProp,
  TextInput,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';
import { useAppState } from '@/core/app-state/useAppState';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { Typography } from '@/design-system/components/typography/Typography';
import { getKeypadButton } from '@/ui/forms/getKeypadButton';
import { useFieldContext } from '@/ui/forms/useFieldContext';

type FieldAmountProps = Pick<TextInputProps, 'onSubmitEditing' | 'inputAccessoryViewID' | 'aria-label'> & {
  /** The amount as it is shown. */
  value: string;
  onChangeText: (text: string) => void;
  /** Drawn behind the amount. */
  suffix?: string;
  /** Draws the field in the colours of an error. */
  overpassingBalance: boolean;
  autoFocus?: boolean;
  style?: StyleProp<ViewStyle>;
};

const FONT = { family: 'MONTSERRAT_BOLD', weight: 'H2' } as const;

/** Blinks by itself: no drawing is needed for it. */
function Caret({ color }: { color: string }) {
  return (
    <Animated.View
      style={{
        width: 2,
        height: 24,
        marginHorizontal: 2,
        backgroundColor: color,
        animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
        animationDuration: '1s',
        animationTimingFunction: cubicBezier(0.87, 0, 0.13, 1),
        animationIterationCount: 'infinite',
      }}
    />
  );
}

/** A large amount with its caret. It only shows the text: that is typed in an input that can't be seen. */
export function FieldAmount({
  value,
  suffix = '',
  overpassingBalance,
  autoFocus = false,
  style,
  ...inputProps
}: FieldAmountProps) {
  const input = useRef<TextInput>(null);
  const { appState } = useAppState();
  // The input never tells the field of its focus, whose colour would cover that of an error.
  const { borderColor, borderWidth, labelColor } = useFieldContext({
    touched: true,
    error: overpassingBalance ? suffix : undefined,
  });

  useFocusEffect(
    useCallback(() => {
      if (autoFocus && appState === 'active') input.current?.focus();
      else input.current?.blur();
    }, [autoFocus, appState]),
  );

  useEffect(() => {
    if (Platform.OS !== 'android') return;
    // Otherwise the next press would not bring the keyboard back.
    const subscription = Keyboard.addListener('keyboardDidHide', () => input.current?.blur());
    return () => subscription.remove();
  }, []);

  return (
    <Pressable
      tabIndex={-1}
      onPress={() => input.current?.focus()}
      style={[
        {
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'center',
          minHeight: scaleUsingWidth(64),
          paddingHorizontal: scaleUsingWidth(12),
          borderRadius: 8,
          borderColor,
          borderWidth,
        },
        style,
      ]}
    >
      <TextInput
        {...inputProps}
        ref={input}
        // Without its spaces, so that the caret stays where it is typed.
        value={value.replaceAll(' ', '')}
        keyboardType="numeric"
        returnKeyType="done"
        {...getKeypadButton('done')}
        submitBehavior="submit"
        autoComplete="off"
        caretHidden
        style={{ position: 'absolute', width: 0, opacity: 0 }}
      />
      <Typography.Text text={value} {...FONT} color={labelColor} numberOfLines={1} adjustsFontSizeToFit />
      <Caret color={labelColor} />
      <Typography.Text text={suffix} {...FONT} color={labelColor} />
    </Pressable>
  );
}
