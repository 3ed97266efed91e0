import type { ReactElement } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useIsHeld } from '@/core/navigation/pageHold';
import { Checkbox } from './Checkbox';

/** How far the row can be touched beside its content. */
const REACH = scaleUsingWidth(10);

type CheckboxWithLabelProps = {
  /** Draws the label, which may hold links. Without a colour it takes its own. */
  label?: (props: { color?: string }) => ReactElement;
  value?: boolean;
  onChange?: (value: boolean) => void;
  editable?: boolean;
  error?: unknown;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function CheckboxWithLabel({
  label,
  value = false,
  onChange,
  editable = true,
  error,
  style,
  testID,
}: CheckboxWithLabelProps) {
  const isHeld = useIsHeld();
  return (
    <Pressable
      testID={testID}
      role="checkbox"
      aria-checked={value}
      disabled={!editable || isHeld}
      onPress={() => onChange?.(!value)}
      style={[
        {
          flexDirection: 'row',
          marginHorizontal: -REACH,
          paddingHorizontal: REACH,
          paddingBottom: scaleUsingHeight(10),
        },
        style,
      ]}
    >
      <View style={{ marginTop: scaleUsingHeight(3), marginRight: scaleUsingWidth(14) }}>
        <Checkbox checked={value} error={Boolean(error)} />
      </View>
      <View style={{ flexShrink: 1 }}>{label?.({ color: error ? THEME.danger.default : undefined })}</View>
    </Pressable>
  );
}
