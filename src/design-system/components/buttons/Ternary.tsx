/*
 * Draws the tertiary look of `Button` with its single icon on either side of the label.
 */
import { Button } from './Button';
import type { LabelledButtonProps } from './Primary';

type TernaryProps = LabelledButtonProps & { withIconRight?: boolean };

export function Ternary({
  label,
  icon,
  loading,
  withIconRight = false,
  iconSize = 18,
  withoutSpacing = false,
  style,
  ...buttonProps
}: TernaryProps) {
  // The icon goes to one side only, the other getting `undefined`. The margins of 20 stand above
  // and below, not at the sides.
  return (
    <Button
      {...buttonProps}
      variant="tertiary"
      iconLeft={withIconRight ? undefined : icon}
      iconRight={withIconRight ? icon : undefined}
      iconSize={iconSize}
      isLoading={loading}
      style={[!withoutSpacing && { marginVertical: 20 }, style]}
    >
      {label}
    </Button>
  );
}
