/*
 * Draws the frame of a modal screen: a dimmed, padded root with a clipped white card filling what
 * the padding leaves. Size and missing height decide only the padding, through `useModalSpacing`;
 * the back icon comes before the children and lies above them in the corner.
 */
import type { ReactNode } from 'react';
import { useId } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { colorWithOpacity } from '@/core/brand/colorWithOpacity';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { EnumCommonTestIds } from '@/design-system/components/EnumCommonTestIds';
import { HeadingContext } from '@/design-system/components/typography/HeadingContext';
import type { EnumModalSize } from './EnumModalSize';
import { ModalBackIcon, type ModalBackIconProps } from './ModalBackIcon';
import { useModalSpacing } from './useModalSpacing';

type ModalProps = ModalBackIconProps & {
  size?: EnumModalSize;
  missingHeight?: number;
  /** Of the card. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
};

/** Root of a screen that lies as a white card over the dimmed screen beneath it. */
export function Modal({ size, missingHeight, style, testID, children, ...backIconProps }: ModalProps) {
  // Where scaling leaves numbers unchanged, a small card under a top inset of 24 gets 24 - 11 +
  // 133 = 146 above it; a missing height of 80 makes that 66.
  const { top, bottom } = useModalSpacing({ size, missingHeight });
  // One id for both ends: the dialog names it as its label, and the context hands it down. The
  // label works only if an element inside the card carries it.
  const headingId = useId();

  return (
    <View
      testID={testID}
      role="dialog"
      aria-modal
      aria-labelledby={headingId}
      style={{
        flex: 1,
        paddingTop: top,
        paddingBottom: bottom,
        paddingHorizontal: scaleUsingWidth(8),
        backgroundColor: colorWithOpacity(THEME.info[500], 0.8),
      }}
    >
      <View
        style={[
          {
            flex: 1,
            marginTop: scaleUsingHeight(7),
            borderRadius: 24,
            overflow: 'hidden',
            backgroundColor: THEME.white,
          },
          style,
        ]}
      >
        <ModalBackIcon {...backIconProps} testID={EnumCommonTestIds.modalBackIcon} />
        <HeadingContext value={headingId}>{children}</HeadingContext>
      </View>
    </View>
  );
}
