import type { ReactNode } from 'react';
import { View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';

type StatusPanelProps = {
  /** The bank's badge, or a picture. */
  top?: ReactNode;
  title: string;
  /** What happened and what to do, as `PanelText`. */
  children?: ReactNode;
  button?: { label: string; onPress: () => void; loading?: boolean };
};

/** Tells what is going on with an account, where its transactions would stand. */
export function StatusPanel({ top, title, children, button }: StatusPanelProps) {
  return (
    <View
      style={{
        alignSelf: 'stretch',
        alignItems: 'center',
        gap: scaleUsingHeight(12),
        paddingHorizontal: scaleUsingWidth(16),
      }}
    >
      {top}
      <Typography.Text
        text={title}
        role="heading"
        family="MUKTA_BOLD"
        weight="H4"
        centered
        style={{ lineHeight: scaleUsingWidth(22) }}
      />
      {children}
      {button && (
        <Buttons.Primary
          {...button}
          withoutSpacing
          noMargin
          style={{ alignSelf: 'stretch', marginTop: scaleUsingHeight(4) }}
        />
      )}
    </View>
  );
}
