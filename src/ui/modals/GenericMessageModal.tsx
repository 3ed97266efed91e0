/*
 * Lays out a message in a modal card: scrolling content above, buttons fixed below.
 * `useMissingHeight` measures the content against the scroll view, and the result goes up to
 * `Modal`, which starts a small card higher so that more fits; what still doesn't fit scrolls. The
 * cross and the buttons take separate ways: the cross goes back by itself and then runs
 * `additionalBackAction`, while a button only runs its own callback.
 */
import type { ComponentType, ReactElement, ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import type { LabelledButtonProps } from '@/design-system/components/buttons/Primary';
import { Text } from '@/design-system/components/typography/Text';
import { TextOrElement } from '@/design-system/components/typography/TextOrElement';
import { Cross } from '@/ui/icons/Cross';
import type { EnumModalSize } from './EnumModalSize';
import { Modal } from './Modal';
import { ModalBody } from './ModalBody';
import { useMissingHeight } from './useMissingHeight';

/**
 * What each button is handed. A component used here has to apply `style`: it removes the button's
 * own bottom margin and, in a row, shares out the width equally.
 */
type ButtonProps = Pick<
  LabelledButtonProps,
  'label' | 'icon' | 'loading' | 'disabled' | 'withoutSpacing' | 'color' | 'style'
> & {
  onPress?: () => void;
};

export type MessageModalButton = {
  /**
   * React tells the buttons apart by this, so it must be unique within one modal.
   */
  buttonKey: string;
  /** As a rule a member of `Buttons`. */
  buttonComponent: ComponentType<ButtonProps>;
  buttonLabel: string;
  /**
   * Called without the press event. Nothing here closes the modal, so a button that should close
   * it has to do that in this callback, as `MessageModal` does before it runs its own `onPress`.
   */
  buttonOnClick?: () => void;
  buttonIcon?: ButtonProps['icon'];
  buttonLoading?: boolean;
  buttonDisabled?: boolean;
  buttonWithoutSpacing?: boolean;
  buttonColor?: ButtonProps['color'];
};

type GenericMessageModalProps = {
  /** Picture at the top. */
  header?: ReactElement;
  title: string;
  subtitle?: string;
  messageStrong?: string | ReactElement;
  messageLight?: string;
  children?: ReactNode;
  buttons?: MessageModalButton[];
  /** Side by side, for two short ones. */
  areButtonsInRow?: boolean;
  /**
   * Left out, the card is large. A large card already has an offset of 0, so only small and mini
   * ones can grow by the missing height.
   */
  size?: EnumModalSize;
  /** Runs after the cross has closed the modal. */
  additionalBackAction?: () => void;
  testID?: string;
};

/**
 * The scrolled content centres its children, which would shrink them to their own width;
 * stretching gives both messages the full line to centre in.
 */
const MESSAGE = { alignSelf: 'stretch', marginTop: scaleUsingHeight(15) } as const;

/** The standard message of a modal route: a picture, a title, what happened, and what can be done. */
export function GenericMessageModal({
  header,
  title,
  subtitle,
  messageStrong,
  messageLight,
  children,
  buttons = [],
  areButtonsInRow = false,
  size,
  additionalBackAction,
  testID,
}: GenericMessageModalProps) {
  // With content 500 high in a view of 420, this gives 80 after layout, and the card is drawn
  // again, 80 higher if its offset allows. The view's first height stays the measure, so the
  // result is still 80 once the card has grown.
  const { missingHeight, listeners } = useMissingHeight();

  return (
    <Modal
      backIcon={Cross}
      size={size}
      missingHeight={missingHeight}
      additionalBackAction={additionalBackAction}
    >
      <ModalBody padding={0}>
        <View
          testID={testID}
          style={{ flex: 1, alignSelf: 'stretch', marginHorizontal: scaleUsingWidth(15) }}
        >
          {/* What is too high for any card scrolls, so that the buttons stay in reach. */}
          <ScrollView
            {...listeners}
            contentContainerStyle={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center' }}
          >
            <View style={{ alignSelf: 'stretch', alignItems: 'center', marginTop: scaleUsingHeight(50) }}>
              {header}
            </View>
            <Text
              text={title}
              role="heading"
              family="MUKTA_BOLD"
              weight="H3"
              centered
              style={{
                lineHeight: scaleUsingWidth(32),
                marginTop: scaleUsingHeight(30),
                marginBottom: scaleUsingHeight(16),
              }}
            />
            {subtitle ? <Text text={subtitle} family="MUKTA_BOLD" weight="H4" centered /> : null}
            <TextOrElement text={messageStrong} family="MUKTA_REGULAR" weight="H4" centered style={MESSAGE} />
            {messageLight ? (
              <Text
                text={messageLight}
                family="MUKTA_LIGHT"
                weight="H4"
                color={THEME.info[500]}
                centered
                style={MESSAGE}
              />
            ) : null}
            {children}
          </ScrollView>
          <View
            style={{
              flexDirection: areButtonsInRow ? 'row' : 'column',
              marginTop: 12,
              marginBottom: 24,
              gap: 16,
            }}
          >
            {buttons.map(({ buttonKey, buttonComponent: MessageButton, ...button }) => (
              <MessageButton
                key={buttonKey}
                label={button.buttonLabel}
                onPress={() => button.buttonOnClick?.()}
                icon={button.buttonIcon}
                loading={button.buttonLoading}
                disabled={button.buttonDisabled}
                withoutSpacing={button.buttonWithoutSpacing}
                color={button.buttonColor}
                // Some buttons bring a margin of their own, others none: the gaps would differ.
                style={[{ marginBottom: 0 }, areButtonsInRow && { flex: 1 }]}
              />
            ))}
          </View>
        </View>
      </ModalBody>
    </Modal>
  );
}
