import type { ComponentType, ReactElement, ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { canGoBack, goBackWithRef } from '@/core/navigation/navigationHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { Text } from '@/design-system/components/typography/Text';
import { Cross } from '@/ui/icons/Cross';
import type { IconProps } from '@/ui/icons/IconSvg';
import { ModalHeader } from './ModalHeader';

type AdaptiveModalProps = {
  /** Icon of the button that closes the modal or goes back a step; no button without it. */
  backIcon?: ComponentType<IconProps>;
  colorBackIcon?: string;
  /** A text is drawn as the card's title. */
  header?: string | ReactElement;
  footer?: ReactElement;
  /** Runs after the way back. */
  additionalBackAction?: () => void;
  testID?: string;
  children?: ReactNode;
};

/** Root of a screen that lies as a card at the bottom of the screen beneath it, as high as its content. */
export function AdaptiveModal({
  backIcon: BackIcon,
  colorBackIcon = THEME.info[800],
  header,
  footer,
  additionalBackAction,
  testID,
  children,
}: AdaptiveModalProps) {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();

  function goBack() {
    goBackWithRef();
    additionalBackAction?.();
  }

  return (
    <View
      pointerEvents="box-none"
      style={{
        position: 'absolute',
        top: insets.top || scaleUsingHeight(32),
        bottom: insets.bottom || scaleUsingHeight(16),
        width: '100%',
        justifyContent: 'flex-end',
      }}
    >
      <View
        testID={testID}
        role="dialog"
        aria-modal
        style={{
          maxHeight: '100%',
          marginHorizontal: scaleUsingWidth(16),
          borderRadius: 24,
          overflow: 'hidden',
          backgroundColor: THEME.white,
        }}
      >
        {BackIcon && canGoBack() && (
          <TouchableOpacity
            role="button"
            aria-label={t(BackIcon === Cross ? 'common.close' : 'common.goBack')}
            onPress={goBack}
            style={{
              position: 'absolute',
              top: scaleUsingHeight(19),
              left: scaleUsingWidth(4),
              zIndex: 1,
              width: scaleUsingWidth(50),
              height: scaleUsingHeight(50),
              alignItems: 'center',
              justifyContent: 'center',
            }}
          >
            <BackIcon size={32} color={colorBackIcon} />
          </TouchableOpacity>
        )}
        <View
          style={{
            alignSelf: 'center',
            width: scaleUsingWidth(48),
            height: scaleUsingHeight(4),
            marginTop: scaleUsingHeight(16),
            borderRadius: scaleUsingHeight(2),
            backgroundColor: THEME.info[100],
          }}
        />
        {typeof header === 'string' && header ? (
          <ModalHeader>
            <Text
              text={header}
              role="heading"
              family="MONTSERRAT_BOLD"
              weight="H4"
              color={THEME.info[600]}
              centered
              style={{ lineHeight: scaleUsingWidth(26) }}
            />
          </ModalHeader>
        ) : (
          header || null
        )}
        {children}
        {footer}
      </View>
    </View>
  );
}
