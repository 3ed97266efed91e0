import { type ComponentType, useContext, useState } from 'react';
import { Platform, Pressable, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useIsHeld } from '@/core/navigation/pageHold';
import { Fonts } from '@/design-system/components/typography/Fonts';
import { Text } from '@/design-system/components/typography/Text';
import { ChevronDown } from '@/ui/icons/ChevronDown';
import type { IconProps } from '@/ui/icons/IconSvg';
import { useTouchRest } from '@/ui/navigation/TouchRest';
import { FieldContext } from './FieldContext';
import { PickerChoices, type PickerItem, type PickerValue } from './PickerChoices';

export const PICKER_HEIGHT = scaleUsingWidth(50);

const BOX: ViewStyle = {
  height: PICKER_HEIGHT,
  justifyContent: 'center',
  borderWidth: 1,
  borderColor: THEME.info[400],
  borderRadius: 8,
  backgroundColor: THEME.white,
};
const TEXT: TextStyle = {
  color: THEME.info[500],
  fontFamily: Fonts.FAMILIES.MUKTA_BOLD,
  fontSize: Fonts.SIZES.H4,
  paddingLeft: scaleUsingWidth(20),
  // A long text ends before the chevron.
  paddingRight: scaleUsingWidth(36),
  paddingVertical: scaleUsingWidth(10),
};
const ICON: ViewStyle = { position: 'absolute', top: 0, bottom: 0, right: 10, justifyContent: 'center' };

type PickerProps<Value extends PickerValue> = {
  items: readonly PickerItem<Value>[];
  /** With none, or one that isn't in the list, the box is empty. */
  value?: Value | null;
  onValueChange: (value: Value) => void;
  disabled?: boolean;
  /** Of the button under which a phone's wheel stands. */
  doneText?: string;
  /** In place of the chevron; null for none. */
  Icon?: ComponentType<IconProps> | null;
  /** What is chosen here, for screen readers; as a rule the field's label. */
  name?: string;
  /** The styles take the place of the picker's own; each platform's text has one. */
  inputAndroidStyle?: StyleProp<TextStyle>;
  inputIOSStyle?: StyleProp<TextStyle>;
  viewContainerStyle?: StyleProp<ViewStyle>;
  iconContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A field to choose one of a few values. */
export function Picker<Value extends PickerValue>({
  items,
  value,
  onValueChange,
  disabled = false,
  doneText,
  name: ownName,
  Icon = ChevronDown,
  inputAndroidStyle = TEXT,
  inputIOSStyle = TEXT,
  viewContainerStyle = BOX,
  iconContainerStyle = ICON,
  testID,
}: PickerProps<Value>) {
  const isHeld = useIsHeld();
  const [open, setOpen] = useState(false);
  const rest = useTouchRest();
  const { name } = useContext(FieldContext);
  const label = items.find((item) => item.value === value)?.label ?? '';

  function close() {
    rest();
    setOpen(false);
  }

  function choose(chosen: Value) {
    close();
    if (chosen !== value) onValueChange(chosen);
  }

  return (
    <>
      <Pressable
        testID={testID}
        role="button"
        aria-label={[ownName ?? name, label].filter(Boolean).join(', ')}
        aria-expanded={open}
        disabled={disabled || isHeld}
        onPress={() => setOpen(true)}
        style={viewContainerStyle}
      >
        <Text
          text={label}
          numberOfLines={1}
          // The box stays as high as the fields around it, whose letters don't grow either.
          allowFontScaling={false}
          style={Platform.OS === 'ios' ? inputIOSStyle : inputAndroidStyle}
        />
        {Icon && (
          <View style={iconContainerStyle}>
            <Icon color={THEME.info[800]} style={{ transform: [{ rotate: open ? '-180deg' : '0deg' }] }} />
          </View>
        )}
      </Pressable>
      {open && (
        <PickerChoices items={items} value={value} doneText={doneText} onChoose={choose} onClose={close} />
      )}
    </>
  );
}
