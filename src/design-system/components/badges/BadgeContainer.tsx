/*
 * Draws the ring, the picture and the status disc from one size and one row of a table. The status
 * picks the colours and the icon, and the thickness of the ring and the width of the disc follow
 * from the size. A status without an icon shows the ring alone.
 */
import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { Cross } from '@/ui/icons/Cross';
import { Danger } from '@/ui/icons/Danger';
import type { IconProps } from '@/ui/icons/IconSvg';
import { InProgress } from '@/ui/icons/InProgress';
import { Ok } from '@/ui/icons/Ok';
import { Unlink } from '@/ui/icons/Unlink';

const { primary, warning, danger, success, info } = THEME;

type StatusLook = { ring: string; disc?: string; icon?: ComponentType<IconProps> };

/**
 * `satisfies` checks each row but keeps the exact names, from which `BadgeStatus` is made: a new
 * row is a new status at once.
 */
const STATUSES = {
  none: { ring: info[100] },
  sync: { ring: primary[100], disc: primary.default, icon: InProgress },
  unlink: { ring: warning[200], disc: warning.default, icon: Unlink },
  danger: { ring: danger[200], disc: danger.default, icon: Danger },
  delete: { ring: danger[200], disc: danger.default, icon: Cross },
  success: { ring: success[200], disc: success.default, icon: Ok },
} satisfies Record<string, StatusLook>;

export type BadgeStatus = keyof typeof STATUSES;

type BadgeContainerProps = {
  children?: ReactNode;
  status?: BadgeStatus;
  /** A length of the screen, scaled already. */
  size?: number;
  style?: StyleProp<ViewStyle>;
};

/** A round picture in a coloured ring, with a small disc at its lower right that tells a status. */
export function BadgeContainer({
  children,
  status = 'none',
  size = scaleUsingWidth(40),
  style,
}: BadgeContainerProps) {
  // The wider type is needed because the row `none` has neither `disc` nor `icon`.
  const { ring, disc, icon: StatusIcon }: StatusLook = STATUSES[status];
  // A twentieth of the size in whole units, but at least 2: 40 gives 2, 59 still 2, and 60 gives
  // 3.
  const borderWidth = Math.max(2, Math.floor(size / 20));
  // A size of 40 gives a disc of 14; the size must stay above 5 for the disc to have any width.
  const discSize = size * 0.4 - 2;
  // The disc stands outside the inner view, which would clip it. Absolute positions count from
  // inside the border, so the negative offsets move the disc out over the ring.
  return (
    <View
      style={[{ width: size, height: size, borderRadius: size / 2, borderWidth, borderColor: ring }, style]}
    >
      <View
        style={{
          flex: 1,
          justifyContent: 'center',
          alignItems: 'center',
          borderRadius: size / 2,
          overflow: 'hidden',
        }}
      >
        {children}
      </View>
      {StatusIcon && (
        <View
          style={{
            position: 'absolute',
            right: -borderWidth,
            bottom: -borderWidth,
            width: discSize,
            height: discSize,
            borderRadius: discSize / 2,
            backgroundColor: disc,
          }}
        >
          {/* Not by `size`, which would scale the length a second time. */}
          <StatusIcon width={discSize} height={discSize} color={THEME.white} />
        </View>
      )}
    </View>
  );
}
