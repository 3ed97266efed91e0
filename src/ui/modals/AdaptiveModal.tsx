/*
 * Lays out a dialog card at the bottom of the screen: a back icon, a small bar, the header, the
 * scrolling content and the footer. One generated id ties the card to its heading: the card names
 * it in `aria-labelledby`, and `HeadingContext` hands it to all that is drawn below the bar.
 */
import type { ReactElement, ReactNode } from 'react';
import { useId } from 'react';
import { View } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { HeadingContext } from '@/design-system/components/typography/HeadingContext';
import { Text } from '@/design-system/components/typography/Text';
import { ModalBackIcon, type ModalBackIconProps } from './ModalBackIcon';
import { ModalHeader } from './ModalHeader';
import { ModalScrollView } from './ModalScrollView';

type AdaptiveModalProps = ModalBackIconProps & {
  /** A text is drawn as the card's title. */
  header?: string | ReactElement;
  /** Stays in reach while the content scrolls. */
  footer?: ReactElement;
  /**
   * Also names the back icon: "rates" gives "rates-back". Without it the icon gets none either.
   */
  testID?: string;
  children?: ReactNode;
};

/**
 * Root of a screen that lies as a card at the bottom of the screen beneath it, as high as its content. What is too high
 * for the screen scrolls. It rises with the keyboard.
 */
export function AdaptiveModal({ header, footer, testID, children, ...backIconProps }: AdaptiveModalProps) {
  // An inset of 0 is replaced by a scaled margin of 32 above or 16 below, so that the card keeps
  // clear of the edges; `||` is needed for that, as `??` would keep the 0. Any other inset is used
  // as it is.
  const insets = useSafeAreaInsets();
  // Differs for each card on the screen, so two open at once don't take each other's heading.
  const headingId = useId();
  // With "box-none" on both outer views, touches beside the card reach what lies beneath.
  // `maxHeight` stops the card at the margins; `flexGrow: 0` keeps the scrolling part from growing
  // beyond its content, and the footer stands outside it. An empty header becomes `null`, since
  // React Native can't draw a bare text in a `View`.
  return (
    <KeyboardAvoidingView behavior="height" style={{ flex: 1, pointerEvents: 'box-none' }}>
      <View
        style={{
          flex: 1,
          marginTop: insets.top || scaleUsingHeight(32),
          marginBottom: insets.bottom || scaleUsingHeight(16),
          justifyContent: 'flex-end',
          pointerEvents: 'box-none',
        }}
      >
        <View
          testID={testID}
          role="dialog"
          aria-modal
          aria-labelledby={headingId}
          style={{
            maxHeight: '100%',
            marginHorizontal: scaleUsingWidth(16),
            borderRadius: 24,
            overflow: 'hidden',
            backgroundColor: THEME.white,
          }}
        >
          <ModalBackIcon {...backIconProps} testID={testID && `${testID}-back`} top={scaleUsingHeight(19)} />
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
          <HeadingContext value={headingId}>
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
            <ModalScrollView alwaysBounceVertical={false} style={{ flexGrow: 0 }}>
              {children}
            </ModalScrollView>
            {footer}
          </HeadingContext>
        </View>
      </View>
    </KeyboardAvoidingView>
  );
}
