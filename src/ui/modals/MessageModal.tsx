import { useNavigation } from '@react-navigation/native';
import type { ComponentType, ReactElement, ReactNode } from 'react';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import type { IconProps } from '@/ui/icons/IconSvg';
import type { EnumModalSize } from './EnumModalSize';
import { GenericMessageModal, type MessageModalButton } from './GenericMessageModal';

export type MessageButton = {
  label: string;
  /** Of `Buttons`; the first button is a primary one, the others are ternary. */
  kind?: 'Primary' | 'Secondary' | 'Ternary';
  /** Runs once the modal is closed. */
  onPress?: () => void;
  /** For a button that starts something, and waits for it in the modal. */
  staysOpen?: boolean;
  loading?: boolean;
  disabled?: boolean;
  icon?: MessageModalButton['buttonIcon'];
  color?: MessageModalButton['buttonColor'];
};

export type Message = {
  picture?: ComponentType<IconProps> | ReactElement;
  title: string;
  subtitle?: string;
  text?: string | ReactElement;
  /** In smaller, paler letters below. */
  note?: string;
  size?: EnumModalSize;
};

type MessageModalProps = Message & {
  buttons?: MessageButton[];
  /** Side by side, for two short ones. */
  areButtonsInRow?: boolean;
  children?: ReactNode;
  /** Runs after the cross has closed the modal. */
  onClose?: () => void;
  testID?: string;
};

/**
 * A modal that says one thing. Several of a kind stand in a table of `Message`, by the name of their route. Each
 * button closes the modal.
 */
export function MessageModal({
  picture: Picture,
  text,
  note,
  buttons = [],
  onClose,
  ...modalProps
}: MessageModalProps) {
  const navigation = useNavigation();

  function press({ staysOpen, onPress }: MessageButton) {
    if (!staysOpen) navigation.goBack();
    onPress?.();
  }

  return (
    <GenericMessageModal
      {...modalProps}
      header={typeof Picture === 'function' ? <Picture /> : Picture}
      messageStrong={text}
      messageLight={note}
      additionalBackAction={onClose}
      buttons={buttons.map((button, index) => ({
        buttonKey: button.label,
        buttonComponent: Buttons[button.kind ?? (index === 0 ? 'Primary' : 'Ternary')],
        buttonLabel: button.label,
        buttonOnClick: () => press(button),
        buttonLoading: button.loading,
        buttonDisabled: button.disabled,
        buttonIcon: button.icon,
        buttonColor: button.color,
        buttonWithoutSpacing: true,
      }))}
    />
  );
}
