/*
 * Lays a label and an icon over a `Picker` to make it a form field. The remaining props pass
 * straight to the picker, which opens the choices and reports a new one. The icon is drawn last,
 * over the picker's box, and lets presses through to it.
 */
import type { ReactElement } from 'react';
import { type TextStyle, View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { Fonts } from '@/design-system/components/typography/Fonts';
import { FieldLabel } from './FieldLabel';
import { FieldWrapper } from './FieldWrapper';
import { PICKER_HEIGHT, Picker } from './Picker';
import type { PickerItem, PickerValue } from './PickerChoices';

/**
 * Takes the place of the picker's own text style on both platforms. The left padding equals the
 * width of the icon's box, so the text begins where the icon ends; change the two together.
 */
const TEXT: TextStyle = {
  color: THEME.info[800],
  fontFamily: Fonts.FAMILIES.MUKTA_BOLD,
  fontSize: Fonts.SIZES.H4,
  paddingTop: scaleUsingHeight(12),
  paddingLeft: scaleUsingWidth(45),
  paddingRight: scaleUsingWidth(36),
};

type PickerFieldProps<Value extends PickerValue> = {
  label: string;
  /** At the left of what is chosen. */
  icon: ReactElement;
  items: readonly PickerItem<Value>[];
  /**
   * Only null or undefined counts as nothing chosen for the label: 0 and an empty string are
   * passed on as they are.
   */
  value?: Value;
  onValueChange: (value: Value) => void;
};

/** One choice of a form, with its label and an icon. */
export function PickerField<Value extends PickerValue>({ label, icon, ...picker }: PickerFieldProps<Value>) {
  return (
    <FieldWrapper>
      {/* It stands above the text even when nothing is chosen yet. */}
      <FieldLabel value={picker.value ?? ' '} withIcon>
        {label}
      </FieldLabel>
      <Picker {...picker} inputAndroidStyle={TEXT} inputIOSStyle={TEXT} />
      <View
        style={{
          position: 'absolute',
          top: 4,
          left: 0,
          width: scaleUsingWidth(45),
          height: PICKER_HEIGHT,
          alignItems: 'center',
          justifyContent: 'center',
          pointerEvents: 'none',
        }}
      >
        {icon}
      </View>
    </FieldWrapper>
  );
}
