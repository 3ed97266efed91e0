import { Button, type ButtonProps } from './Button';

/** What the three buttons with the kit's margins share; all else goes to `Button`. */
export type LabelledButtonProps = Omit<
  ButtonProps,
  'children' | 'variant' | 'isLoading' | 'iconLeft' | 'iconRight'
> & {
  label: string;
  icon?: ButtonProps['iconLeft'];
  loading?: boolean;
  /** Leaves out the margins at the sides; for `Ternary` those above and below. */
  withoutSpacing?: boolean;
};

type PrimaryProps = LabelledButtonProps & { noMargin?: boolean; smallPadding?: boolean };

export function Primary({
  label,
  icon,
  loading,
  withoutSpacing = false,
  noMargin = false,
  smallPadding = false,
  style,
  ...buttonProps
}: PrimaryProps) {
  return (
    <Button
      {...buttonProps}
      iconLeft={icon}
      isLoading={loading}
      style={[
        !withoutSpacing && { marginHorizontal: 16 },
        !noMargin && { marginBottom: 16 },
        smallPadding && { paddingHorizontal: 12 },
        style,
      ]}
    >
      {label}
    </Button>
  );
}
