/*
 * Builds the table of button colours, looked up by variant, then colour, then state. Three
 * builders turn a colour family into its four states; two of them take a second family, from which
 * a disabled button gets its shades. The lists of names feed the types, and the types oblige the
 * table to hold each combination.
 */
import type { ViewStyle } from 'react-native';
import type { ColorFamily } from '@/core/brand/palettes';
import { THEME } from '@/core/brand/theme';

/**
 * `as const` keeps the literal names. Without it the unions below would widen to `string`, and a
 * forgotten entry would no longer fail to compile.
 */
export const BUTTON_VARIANTS = ['primary', 'secondary', 'tertiary'] as const;
export const BUTTON_COLORS = ['default', 'warning', 'danger'] as const;

export type ButtonVariant = (typeof BUTTON_VARIANTS)[number];
export type ButtonColor = (typeof BUTTON_COLORS)[number];

/** `bg` colours the box, or the border of a secondary button. */
type StateColors = { bg: string; text: string };
/** `pressed` is what the press animation runs to. */
type ButtonState = 'default' | 'disabled' | 'loading' | 'pressed';
type ColorTheme = Record<ButtonState, StateColors>;

const { white, black, transparent, primary, danger, warning, info } = THEME;

/**
 * A loading button shares the object of a resting one. `filled(primary, info)` rests on
 * `primary[500]`, is pressed to `primary[600]`, and is disabled in `info[100]` with letters in
 * `info[300]`.
 */
function filled(family: ColorFamily, disabledFamily: ColorFamily): ColorTheme {
  const rest = { bg: family[500], text: white };
  return {
    default: rest,
    disabled: { bg: disabledFamily[100], text: disabledFamily[300] },
    loading: rest,
    pressed: { bg: family[600], text: white },
  };
}

/**
 * Here `bg` ends up on the border. The resting letters are `info[600]` whatever the family.
 */
function outlined(family: ColorFamily): ColorTheme {
  return {
    default: { bg: family[500], text: info[600] },
    disabled: { bg: family[100], text: family[300] },
    loading: { bg: family[500], text: family[200] },
    pressed: { bg: family[600], text: black },
  };
}

/**
 * The box stays transparent in all four states, so only the letters show a press, from
 * `family[500]` to `family[600]`.
 */
function textOnly(family: ColorFamily, disabledFamily: ColorFamily): ColorTheme {
  const rest = { bg: transparent, text: family[500] };
  return {
    default: rest,
    disabled: { bg: transparent, text: disabledFamily[300] },
    loading: rest,
    pressed: { bg: transparent, text: family[600] },
  };
}

const box: ViewStyle = { borderRadius: 8, padding: 16, minHeight: 56 };

/**
 * The default secondary button is written out because `outlined(info)` would differ: its border
 * rests at `info[300]` and goes to `info[500]`, not from 500 to 600.
 */
export const BUTTON_THEME: Record<ButtonVariant, { base: ViewStyle } & Record<ButtonColor, ColorTheme>> = {
  primary: {
    base: box,
    default: filled(primary, info),
    warning: filled(warning, warning),
    danger: filled(danger, danger),
  },
  secondary: {
    base: { ...box, borderWidth: 2 },
    default: {
      default: { bg: info[300], text: info[600] },
      disabled: { bg: info[100], text: info[300] },
      loading: { bg: info[300], text: info[200] },
      pressed: { bg: info[500], text: black },
    },
    warning: outlined(warning),
    danger: outlined(danger),
  },
  tertiary: {
    base: { minHeight: 24 },
    default: textOnly(primary, info),
    warning: textOnly(warning, warning),
    danger: textOnly(danger, danger),
  },
};
