/*
 * Draws the secondary look of `Button` with side margins of 16; the caller's style comes last and
 * can replace them.
 */
import { Button } from './Button';
import type { LabelledButtonProps } from './Primary';

export function Secondary({
  label,
  icon,
  loading,
  withoutSpacing = false,
  style,
  ...buttonProps
}: LabelledButtonProps) {
  return (
    <Button
      {...buttonProps}
      variant="secondary"
      iconLeft={icon}
      isLoading={loading}
      style={[!withoutSpacing && { marginHorizontal: 16 }, style]}
    >
      {label}
    </Button>
  );
}
