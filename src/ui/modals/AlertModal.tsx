/*
 * Builds a warning out of `Modal`: the icon and the title, each on a stroke of the same colour,
 * scroll together with the children, while the buttons stand below the scrolling part and stay in
 * view.
 */
import type { ComponentType, ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { THEME } from '@/core/brand/theme';
import { BrushTitle } from '@/design-system/components/typography/BrushTitle';
import { ArrowLeft } from '@/ui/icons/ArrowLeft';
import { Cross } from '@/ui/icons/Cross';
import type { IconProps } from '@/ui/icons/IconSvg';
import { BrushedCustom } from './BrushedCustom';
import { Modal } from './Modal';
import { ModalScrollView } from './ModalScrollView';

type AlertModalProps = {
  title: string;
  /**
   * An element, drawn as it comes, whereas `backIcon` is a component that `Modal` receives
   * undrawn.
   */
  titleIcon?: ReactElement;
  /** Of the strokes behind the icon and the title. */
  titleColor?: string;
  backIcon?: ComponentType<IconProps>;
  /**
   * Without buttons their box still stands, and keeps its margin of 50 at the bottom.
   */
  buttons?: ReactElement;
  children?: ReactNode;
};

/** A modal card that warns: an icon and a title on painted strokes, and buttons at the bottom. */
export function AlertModal({
  title,
  titleIcon = <Cross />,
  titleColor = THEME.warning.default,
  backIcon = ArrowLeft,
  buttons,
  children,
}: AlertModalProps) {
  // `focused` is what makes `BrushedCustom` draw its stroke; without it the icon would stand bare.
  return (
    <Modal backIcon={backIcon}>
      <ModalScrollView containerStyle={{ alignItems: 'center', paddingTop: 50, paddingHorizontal: 20 }}>
        <BrushedCustom
          focused
          icon={titleIcon}
          brushColor={titleColor}
          brushWidth={50}
          brushHeight={28}
          brushTop={-10}
          brushLeft={25}
          brushOpacity={0.65}
        />
        <BrushTitle
          text={title}
          textAlignCentered
          family="MONTSERRAT_BOLD"
          weight="H4"
          brushColor={titleColor}
          brushOpacity={0.65}
          style={{ marginTop: 30 }}
        />
        {children}
      </ModalScrollView>
      <View style={{ marginHorizontal: 20, marginBottom: 50 }}>{buttons}</View>
    </Modal>
  );
}
