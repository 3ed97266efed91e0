/*
 * Turns a variant, a colour and a state into the look of a pressable label. The animation hook
 * gives one `progress` that blends the resting colours into the pressed ones, for the background
 * or border, the label and the icons together. Press events drive it, and an effect plays the way
 * back when the button turns inactive.
 */
import { type ComponentType, useEffect } from 'react';
import { Animated, Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { ButtonLoader } from '@/design-system/components/loaders/ButtonLoader';
import { Text } from '@/design-system/components/typography/Text';
import type { IconProps } from '@/ui/icons/IconSvg';
import { BUTTON_THEME, type ButtonColor, type ButtonVariant } from './buttonTheme';
import { useButtonScaleAnimation } from './useButtonScaleAnimation';

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/**
 * The press events are left out because the animation takes them, and `children` must be a plain
 * string because it also serves as the accessible name.
 */
export type ButtonProps = Omit<PressableProps, 'children' | 'style' | 'onPressIn' | 'onPressOut'> & {
  /** The label. */
  children: string;
  variant?: ButtonVariant;
  color?: ButtonColor;
  isLoading?: boolean;
  disabled?: boolean;
  iconLeft?: ComponentType<IconProps>;
  iconRight?: ComponentType<IconProps>;
  iconSize?: number;
  style?: StyleProp<ViewStyle>;
};

export function Button({
  children: label,
  variant = 'primary',
  color = 'default',
  isLoading = false,
  disabled = false,
  iconLeft: IconLeft,
  iconRight: IconRight,
  iconSize = 24,
  style,
  ...pressableProps
}: ButtonProps) {
  const { animatedStyle, animIn, animOut, progress } = useButtonScaleAnimation(false);
  const isInactive = disabled || isLoading;
  // A press often makes its own button inactive, which then hears of no release any more.
  useEffect(() => {
    // Runs on mount too when the button starts inactive, and again if `animOut` changes, so that
    // call must do no harm at rest.
    if (isInactive) animOut();
  }, [isInactive, animOut]);

  const theme = BUTTON_THEME[variant];
  // Loading goes before disabled when both are set.
  const rest = theme[color][isLoading ? 'loading' : disabled ? 'disabled' : 'default'];
  const { pressed } = theme[color];
  // A `progress` of 0 gives the resting colour, 1 the pressed one.
  const bg = progress.interpolate({ inputRange: [0, 1], outputRange: [rest.bg, pressed.bg] });
  const text = progress.interpolate({ inputRange: [0, 1], outputRange: [rest.text, pressed.text] });
  // `color` is an animated value here, not a string, which `animatable` tells the icon.
  const iconProps = { animatable: true, size: iconSize, color: text };

  // What follows the spread can't be replaced by the caller, while the role and the accessible
  // name before it can. The secondary variant blends its border instead of its background. While
  // loading, only the tertiary variant keeps its label in sight; the others still have it as
  // `aria-label`.
  return (
    <AnimatedPressable
      role="button"
      aria-label={label}
      aria-busy={isLoading}
      {...pressableProps}
      disabled={isInactive}
      onPressIn={animIn}
      onPressOut={animOut}
      style={[
        { justifyContent: 'center' },
        theme.base,
        variant === 'secondary' ? { borderColor: bg } : { backgroundColor: bg },
        animatedStyle,
        style,
      ]}
    >
      <View style={{ flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: 8 }}>
        {isLoading && <ButtonLoader variant={variant} color={color} />}
        {!isLoading && IconLeft && <IconLeft {...iconProps} />}
        {(!isLoading || variant === 'tertiary') && (
          <Text
            text={label}
            family="MUKTA_BOLD"
            color={text}
            centered
            style={{ flexShrink: 1, fontSize: 16, lineHeight: 24 }}
          />
        )}
        {!isLoading && IconRight && <IconRight {...iconProps} />}
      </View>
    </AnimatedPressable>
  );
}
