import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { colorWithOpacity } from '@/core/brand/colorWithOpacity';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { canGoBack, goBackWithRef } from '@/core/navigation/navigationHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { TouchableDim } from '@/design-system/components/buttons/TouchableDim';
import { EnumCommonTestIds } from '@/design-system/components/EnumCommonTestIds';
import { Cross } from '@/ui/icons/Cross';
import type { IconProps } from '@/ui/icons/IconSvg';
import type { EnumModalSize } from './EnumModalSize';
import { useModalSpacing } from './useModalSpacing';

type ModalProps = {
  /** Icon of the button that closes the modal or goes back a step; no button without it. */
  backIcon?: ComponentType<IconProps>;
  colorBackIcon?: string;
  size?: EnumModalSize;
  /** Runs after the way back. */
  additionalBackAction?: () => void;
  /** Of the card. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
};

/** Root of a screen that lies as a white card over the dimmed screen beneath it. */
export function Modal({
  backIcon: BackIcon,
  colorBackIcon = THEME.info[800],
  size,
  additionalBackAction,
  style,
  testID,
  children,
}: ModalProps) {
  const { t } = useTranslation();
  const { top, bottom } = useModalSpacing({ size });

  function goBack() {
    goBackWithRef();
    additionalBackAction?.();
  }

  return (
    <View
      testID={testID}
      role="dialog"
      aria-modal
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
        {BackIcon && canGoBack() && (
          <TouchableDim
            testID={EnumCommonTestIds.modalBackIcon}
            aria-label={t(BackIcon === Cross ? 'common.close' : 'common.goBack')}
            onPress={goBack}
            style={{
              position: 'absolute',
              top: 0,
              left: scaleUsingWidth(4),
              zIndex: 1,
              width: scaleUsingWidth(50),
              height: scaleUsingHeight(50),
              alignItems: 'center',
              justifyContent: 'center',
            }}
          >
            <BackIcon size={32} color={colorBackIcon} />
          </TouchableDim>
        )}
        {children}
      </View>
    </View>
  );
}
