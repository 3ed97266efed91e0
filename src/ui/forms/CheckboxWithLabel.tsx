import { isValidElement, type ReactElement } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useIsHeld } from '@/core/navigation/pageHold';
import { MixedText, type MixedTextProps } from '@/design-system/components/typography/MixedText';
import { Checkbox } from './Checkbox';

/** How far the row can be touched beside its content. */
const REACH = scaleUsingWidth(10);
const BOX = {
  marginLeft: -REACH,
  paddingLeft: REACH,
  paddingTop: scaleUsingHeight(3),
  paddingRight: scaleUsingWidth(14),
};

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

/** The text of a label with links in it. */
function readLinkedText(label?: ReactElement): string | undefined {
  if (!isValidElement<MixedTextProps>(label) || label.type !== MixedText) return undefined;
  const { textArray } = label.props;
  return textArray.some(({ onPress }) => onPress) ? textArray.map(({ text }) => text).join('') : undefined;
}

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
  const content = label?.({ color: error ? THEME.danger.default : undefined });
  const linkedText = readLinkedText(content);
  const press = { disabled: !editable || isHeld, onPress: () => onChange?.(!value) };
  const checkbox = { role: 'checkbox', 'aria-checked': value } as const;
  const box = <Checkbox checked={value} error={Boolean(error)} />;

  return (
    <Pressable
      testID={testID}
      {...press}
      // Screen readers find no link within a button: then the box alone is one, for them.
      {...(linkedText ? { accessible: false, tabIndex: -1 } : checkbox)}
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
      {linkedText ? (
        <Pressable {...press} {...checkbox} aria-label={linkedText} style={BOX}>
          {box}
        </Pressable>
      ) : (
        <View style={BOX}>{box}</View>
      )}
      <View style={{ flexShrink: 1 }}>{content}</View>
    </Pressable>
  );
}
