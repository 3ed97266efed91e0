import type { ReactElement } from 'react';
import { View } from 'react-native';
import { Typography } from '@/design-system/components/typography/Typography';
import { FormSwitch } from '@/ui/forms/FormSwitch';
import { CTA_CARD } from './TransactionCta';

type TransactionSwitchProps = {
  icon?: ReactElement;
  label: string;
  value: boolean;
  onChange: (value: boolean) => void;
};

/** The card on which it depends what else can be noted. */
export function TransactionSwitch({ icon, label, value, onChange }: TransactionSwitchProps) {
  return (
    <View style={CTA_CARD}>
      {icon}
      <Typography.Text text={label} family="MUKTA_BOLD" weight="H4" style={{ flex: 1 }} />
      <FormSwitch
        label={label}
        value={value}
        // The switch also reports what came from the store.
        onValueChange={(wanted) => wanted !== value && onChange(wanted)}
      />
    </View>
  );
}
