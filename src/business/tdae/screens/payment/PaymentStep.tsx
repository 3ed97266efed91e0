import type { ComponentType, ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { Text } from '@/design-system/components/typography/Text';
import type { IconProps } from '@/ui/icons/IconSvg';
import { ModalScrollView } from '@/ui/modals/ModalScrollView';

type PaymentStepProps = {
  picture: ComponentType<IconProps>;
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
        <Text
          text={title}
          role="heading"
          family="MUKTA_BOLD"
          weight="H3"
          centered
          style={{ lineHeight: scaleUsingWidth(30) }}
        />
        {children}
      </ModalScrollView>
      <View style={{ gap: scaleUsingHeight(12), padding: scaleUsingWidth(16) }}>{buttons}</View>
    </View>
  );
}
