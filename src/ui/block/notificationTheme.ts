/*
 * Holds the colours of each notification theme, taken from the brand theme when the module loads.
 * Its keys double as the theme names that a card accepts.
 */
import { colorWithOpacity } from '@/core/brand/colorWithOpacity';
import { THEME } from '@/core/brand/theme';
import type { ButtonColor } from '@/design-system/components/buttons/buttonTheme';

const { info, primary, warning } = THEME;

export type NotificationLook = {
  backgroundColor: string;
  subtextColor: string;
  borderColor: string;
  iconBackgroundColor: string;
  closeButtonColor: string;
  /**
   * Set by the warning theme alone; with the others the buttons get undefined as their colour.
   */
  buttonsColor?: ButtonColor;
};

/**
 * The satisfies clause checks the entries but keeps their keys as literal types, so a misspelt
 * theme name doesn't compile. The default entry takes its icon background from warning, not from
 * info.
 */
export const NOTIFICATION_THEME = {
  default: {
    backgroundColor: info[90],
    subtextColor: info[400],
    borderColor: info[100],
    iconBackgroundColor: warning.default,
    closeButtonColor: info[400],
  },
  primary: {
    backgroundColor: colorWithOpacity(primary.default, 0.08),
    subtextColor: primary.default,
    borderColor: colorWithOpacity(primary[600], 0.08),
    iconBackgroundColor: primary.default,
    closeButtonColor: primary.default,
  },
  warning: {
    backgroundColor: colorWithOpacity(warning.default, 0.08),
    subtextColor: warning.default,
    borderColor: colorWithOpacity(warning[600], 0.08),
    iconBackgroundColor: warning.default,
    closeButtonColor: warning.default,
    buttonsColor: 'warning',
  },
} satisfies Record<string, NotificationLook>;
