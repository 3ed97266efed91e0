/*
 * Puts the common icon button in a box of 40 by 40 with the icon in its middle; both sides scale
 * with the width, which keeps it square.
 */
import type { ReactElement } from 'react';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { Buttons } from '@/design-system/components/buttons/Buttons';

export type NavBarIconProps = {
  icon: ReactElement;
  /** Read out by screen readers. */
  label: string;
  onPress: () => void;
};

export function NavBarIcon(props: NavBarIconProps) {
  return (
    <Buttons.Icon
      {...props}
      style={{
        width: scaleUsingWidth(40),
        height: scaleUsingWidth(40),
        alignItems: 'center',
        justifyContent: 'center',
      }}
    />
  );
}
