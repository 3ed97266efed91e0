/*
 * Chooses the font and colours of a list row from its variant and state. Texts come from the table
 * `LOOKS`, where a state without a colour of its own falls back to the colour at rest; icons come
 * from a `switch`, as their rules differ more. It holds no state and calls no hook of React.
 */
import { colorWithOpacity } from '@/core/brand/colorWithOpacity';
import { THEME } from '@/core/brand/theme';
import type { FontFamily, FontSize } from '@/design-system/components/typography/Fonts';
import { EnumListItemVariant } from '@/ui/list/EnumListItemVariant';

const { info, primary, danger } = THEME;

/**
 * `weight` takes a `FontSize`, such as H5. Leave out `disabled` or `pressed` where the text keeps
 * `color` in that state.
 */
type TextLook = { family: FontFamily; weight: FontSize; color: string; disabled?: string; pressed?: string };
type VariantLook = { title: TextLook; subtitle: TextLook };

/**
 * To be spread into a look: the colour at rest, and the same at 0.6 opacity while pressed.
 */
const dimmed = (color: string) => ({ color, pressed: colorWithOpacity(color, 0.6) });

const STANDARD: VariantLook = {
  title: { family: 'MONTSERRAT_BOLD', weight: 'H5', ...dimmed(info[800]), disabled: info[400] },
  subtitle: { family: 'MUKTA_LIGHT', weight: 'H6', ...dimmed(info[400]), disabled: info[400] },
};

/**
 * The `Record` makes the compiler ask for an entry when a variant is added. `getIconColors` gives
 * no such warning: there a new variant falls to `default`.
 */
const LOOKS: Record<EnumListItemVariant, VariantLook> = {
  default: STANDARD,
  alert: STANDARD,
  transparent: STANDARD,
  action: {
    title: { family: 'MONTSERRAT_BOLD', weight: 'H5', color: primary.default, disabled: info[200] },
    subtitle: { family: 'MUKTA_LIGHT', weight: 'H6', color: primary.default, disabled: info[200] },
  },
  danger: {
    title: { family: 'MUKTA_BOLD', weight: 'H4', color: danger.default, disabled: danger[200] },
    subtitle: { family: 'MUKTA_LIGHT', weight: 'H6', color: danger.default, disabled: danger[200] },
  },
  notIncluded: {
    title: { family: 'MONTSERRAT_BOLD', weight: 'H5', color: info[300] },
    subtitle: { family: 'MUKTA_LIGHT', weight: 'H6', color: info[300] },
  },
  included: {
    title: { family: 'MONTSERRAT_BOLD', weight: 'H5', color: primary.default },
    subtitle: { family: 'MUKTA_LIGHT', weight: 'H6', color: info[500] },
  },
  bigSubtitle: {
    title: { family: 'MUKTA_REGULAR', weight: 'H5', color: info[400] },
    subtitle: { family: 'MUKTA_BOLD', weight: 'H5', color: info[600] },
  },
};

type ListItemState = {
  variant?: EnumListItemVariant;
  disabled?: boolean;
  pressed?: boolean;
  withBackgroundIcon?: boolean;
};

type IconColors = { iconColor: string; iconBackgroundColor?: string };

/**
 * Being pressed changes nothing here. Without `iconBackgroundColor` the icon has no square, as in
 * most disabled states.
 */
function getIconColors({ variant, disabled, withBackgroundIcon }: Required<ListItemState>): IconColors {
  switch (variant) {
    case EnumListItemVariant.action:
      return { iconColor: disabled ? info[200] : primary.default };
    case EnumListItemVariant.notIncluded:
      return { iconColor: disabled ? danger[200] : danger.default };
    case EnumListItemVariant.danger:
      return disabled
        ? { iconColor: danger[200] }
        : { iconColor: danger.default, iconBackgroundColor: danger[200] };
    case EnumListItemVariant.transparent:
      return { iconColor: primary.default };
    // Serves default, alert, included, notIncluded's counterpart aside, and bigSubtitle; only here
    // does `withBackgroundIcon` count, and only for the icon's own colour.
    default:
      return disabled
        ? { iconColor: info[400] }
        : { iconColor: withBackgroundIcon ? primary.default : info[800], iconBackgroundColor: primary[90] };
  }
}

/** The type and colours that all rows of lists take in a variant and state. */
export function useListItemTheme({
  variant = EnumListItemVariant.default,
  disabled = false,
  pressed = false,
  withBackgroundIcon = true,
}: ListItemState) {
  // Disabled goes before pressed: a default title that is both takes `info[400]`, not the dimmed
  // `info[800]`. An "included" title has no disabled colour and so stays `primary.default`.
  const getText = ({ family, weight, color, ...states }: TextLook) => ({
    family,
    weight,
    color: (disabled ? states.disabled : pressed ? states.pressed : undefined) ?? color,
  });
  return {
    title: getText(LOOKS[variant].title),
    subtitle: getText(LOOKS[variant].subtitle),
    icon: getIconColors({ variant, disabled, pressed, withBackgroundIcon }),
  };
}
