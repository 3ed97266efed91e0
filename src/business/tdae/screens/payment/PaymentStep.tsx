/*
 * Lays out a step with a centred picture, a heading and free content that scroll together, above a
 * fixed row of buttons. It holds no state; the screen that uses it brings the content and the
 * actions.
 */
import type { ComponentType, ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import type { IconProps } from '@/ui/icons/IconSvg';
import { ModalScrollView } from '@/ui/modals/ModalScrollView';
import { PageHeading } from '@/ui/pages/PageHeading';

type PaymentStepProps = {
  /**
   * A component, not an element, since the size is set here. It is renamed with a capital below
   * because JSX takes a lowercase tag for a built-in element.
   */
  picture: ComponentType<IconProps>;
  /**
   * Falls back to 110 when left out.
   */
  pictureSize?: number;
  title: string;
  children?: ReactNode;
  /** They stay in reach while the rest scrolls. */
  buttons: ReactElement;
};

/** What the steps to a debit look like. */
export function PaymentStep({
  picture: Picture,
  pictureSize = 110,
  title,
  children,
  buttons,
}: PaymentStepProps) {
  return (
    <View style={{ flex: 1 }}>
      <ModalScrollView
        style={{ flex: 1 }}
        containerStyle={{ gap: scaleUsingHeight(16), padding: scaleUsingWidth(16) }}
      >
        <View style={{ alignItems: 'center' }}>
          <Picture size={pictureSize} />
        </View>
        <PageHeading text={title} />
        {children}
      </ModalScrollView>
      <View style={{ gap: scaleUsingHeight(12), padding: scaleUsingWidth(16) }}>{buttons}</View>
    </View>
  );
}
