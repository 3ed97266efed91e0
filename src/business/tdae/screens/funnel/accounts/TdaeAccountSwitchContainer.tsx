/*
 * Draws a rounded box with a label and a switch in one row, and optional content beneath.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { Typography } from '@/design-system/components/typography/Typography';
import { FormSwitch } from '@/ui/forms/FormSwitch';
import { WhiteRoundedContainer } from '@/ui/list/WhiteRoundedContainer';

type TdaeAccountSwitchContainerProps = {
  label: string;
  value: boolean;
  /**
   * The component keeps no state: the switch shows the value it is given, so the caller has to
   * store the new one for it to move.
   */
  onValueChange: (value: boolean) => void;
  /**
   * Placed under the row whatever the value is. Hiding it while the switch is off is up to the
   * caller, as TdaeAggregatedAccountsSwitch does.
   */
  children?: ReactNode;
};

/** A place that may have received turnover, with its switch. */
export function TdaeAccountSwitchContainer({
  label,
  value,
  onValueChange,
  children,
}: TdaeAccountSwitchContainerProps) {
  // flexShrink on the label lets a long text wrap instead of pushing the switch out of the row.
  return (
    <WhiteRoundedContainer
      shadowed
      radius={16}
      withDefaultPadding={false}
      style={{ padding: scaleUsingWidth(16) }}
    >
      <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 }}>
        <Typography.Text text={label} family="MUKTA_BOLD" weight="H4" style={{ flexShrink: 1 }} />
        <FormSwitch label={label} value={value} onValueChange={onValueChange} />
      </View>
      {children}
    </WhiteRoundedContainer>
  );
}
