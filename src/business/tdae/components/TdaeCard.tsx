/*
 * Frames a card in an AdaptiveModal that is closed with a cross: an optional picture, a centred
 * title and the caller's content, with the buttons in the modal's footer. It keeps no state and
 * handles no press itself, so the behaviour comes with the buttons and children it is given.
 */
import type { ComponentType, ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { Typography } from '@/design-system/components/typography/Typography';
import { Cross } from '@/ui/icons/Cross';
import type { IconProps } from '@/ui/icons/IconSvg';
import { AdaptiveModal } from '@/ui/modals/AdaptiveModal';

type TdaeCardProps = {
  header: string;
  /**
   * A component, not an element, because the card creates it and sets its size; left out, no empty
   * space is kept for it.
   */
  picture?: ComponentType<IconProps>;
  title: string;
  children?: ReactNode;
  /** They stay in reach while the content scrolls. */
  buttons: ReactElement;
};

/** The frame of what the declaration service asks or tells in a card. */
export function TdaeCard({ header, picture: Picture, title, children, buttons }: TdaeCardProps) {
  return (
    <AdaptiveModal
      backIcon={Cross}
      header={header}
      footer={<View style={{ gap: scaleUsingHeight(12), padding: scaleUsingWidth(16) }}>{buttons}</View>}
    >
      <View
        style={{
          gap: scaleUsingHeight(12),
          paddingHorizontal: scaleUsingWidth(16),
          paddingTop: scaleUsingHeight(8),
        }}
      >
        {Picture && (
          <View style={{ alignItems: 'center' }}>
            <Picture size={100} />
          </View>
        )}
        <Typography.Text text={title} role="heading" family="MUKTA_BOLD" weight="H4" centered />
        {children}
      </View>
    </AdaptiveModal>
  );
}
