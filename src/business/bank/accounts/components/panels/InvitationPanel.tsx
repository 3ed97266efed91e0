import type { ReactNode } from 'react';
import { View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { Typography } from '@/design-system/components/typography/Typography';

/** Stands where an account could be: what it would bring, and the way there. */
export function InvitationPanel({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={{ alignSelf: 'stretch', gap: scaleUsingHeight(16), paddingHorizontal: scaleUsingWidth(16) }}>
      <Typography.Text
        text={title}
        role="heading"
        family="MONTSERRAT_BOLD"
        weight="H4"
        style={{ lineHeight: scaleUsingWidth(22) }}
      />
      {children}
    </View>
  );
}
