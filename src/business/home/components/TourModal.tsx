/*
 * Lays out a modal from what the caller passes: a heading beside a cross, a picture with title and
 * free content, and two buttons in the footer. It keeps no state, and what the two buttons do is
 * left to the caller.
 */
import type { ComponentType, ReactNode } from 'react';
import { View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Cross } from '@/ui/icons/Cross';
import type { IconProps } from '@/ui/icons/IconSvg';
import { AdaptiveModal } from '@/ui/modals/AdaptiveModal';

/**
 * Spread as it is onto a button, so the fields must bear the names of that button's props.
 */
type TourButton = { label: string; onPress: () => void };

type TourModalProps = {
  heading: string;
  /**
   * The component, not an element: it is drawn here without props and so in its default look.
   */
  picture: ComponentType<IconProps>;
  title: string;
  children: ReactNode;
  primary: TourButton;
  secondary: TourButton;
};

/** Presents something to begin with, and two ways to do so. */
export function TourModal({
  heading,
  picture: Picture,
  title,
  children,
  primary,
  secondary,
}: TourModalProps) {
  return (
    <AdaptiveModal
      backIcon={Cross}
      header={heading}
      footer={
        <View style={{ padding: scaleUsingWidth(16), gap: scaleUsingHeight(12) }}>
          <Buttons.Primary {...primary} withoutSpacing noMargin />
          <Buttons.Secondary {...secondary} withoutSpacing />
        </View>
      }
    >
      <View
        style={{
          alignItems: 'center',
          gap: scaleUsingHeight(16),
          paddingHorizontal: scaleUsingWidth(16),
          paddingTop: scaleUsingHeight(8),
        }}
      >
        <Picture />
        <Typography.Text text={title} role="heading" family="MONTSERRAT_BOLD" weight="H4" centered />
        {children}
      </View>
    </AdaptiveModal>
  );
}
