import type { ReactNode } from 'react';
import { View } from 'react-native';
import { THEME } from '@/core/brand/theme';
import { Buttons } from '@/design-system/components/buttons/Buttons';

const { white, info } = THEME;

type WheelPanelProps = {
  /** Of the button that ends the choice. */
  label: string;
  onConfirm: () => void;
  /** The wheel. */
  children: ReactNode;
};

/** The white panel that stands in the place of the keyboard. */
export function WheelPanel({ label, onConfirm, children }: WheelPanelProps) {
  return (
    <View style={{ height: 300, backgroundColor: white }}>
      <View
        style={{
          height: 44,
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'flex-end',
          paddingRight: 10,
          borderTopWidth: 1,
          borderTopColor: info[100],
          backgroundColor: info[90],
        }}
      >
        <Buttons.Ternary label={label} onPress={onConfirm} withoutSpacing />
      </View>
      <View style={{ flex: 1, justifyContent: 'center' }}>{children}</View>
    </View>
  );
}
