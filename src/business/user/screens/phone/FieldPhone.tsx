/*
 * Shows a phone number in pairs of digits while an invisible text input takes the typing. The
 * input holds the plain number, `groupDigits` only formats the visible copy, and a press on that
 * copy opens the keyboard. The field keeps no number of its own: picker and input both report a
 * whole new `Phone` to the parent, which has to pass it back as `value`.
 */
import { type ComponentProps, useRef } from 'react';
import { Pressable, TextInput, View } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { getKeypadButton } from '@/ui/forms/getKeypadButton';
import { Picker } from '@/ui/forms/Picker';
import { phoneCountryCodesPicker } from '@/ui/forms/phoneCountryCodesPicker';
import { type FieldStatus, useFieldContext } from '@/ui/forms/useFieldContext';
import { FrenchFlag } from '@/ui/icons/FrenchFlag';
import { enterNumber, groupDigits, type Phone } from './phone';

type FieldPhoneProps = FieldStatus &
  Pick<ComponentProps<typeof TextInput>, 'autoFocus' | 'editable' | 'onBlur' | 'onSubmitEditing'> & {
    value: Phone;
    /**
     * Gets number and country together, as typing can change both. With RE chosen, "+33 6 12 34 56
     * 78" becomes 612345678 with FR.
     */
    onChange: (value: Phone) => void;
    testID: string;
    pickerTestID: string;
  };

/** A phone number with its dialling code. It stands in a `FieldWrapper`. */
export function FieldPhone({
  value,
  onChange,
  error,
  touched,
  autoFocus = false,
  editable = true,
  onBlur,
  onSubmitEditing,
  testID,
  pickerTestID,
}: FieldPhoneProps) {
  const { t } = useTranslation();
  const input = useRef<TextInput>(null);
  // The focus is tracked here because the border belongs to the outer row, not to the hidden
  // input.
  const { setFocused, ...colors } = useFieldContext({ error, touched, disabled: !editable });

  function openKeyboard() {
    // The keyboard only comes with a new focus, and the user may have closed it.
    input.current?.blur();
    input.current?.focus();
  }

  // The input is transparent, 1 wide and without a caret, but stays mounted, since it has to hold
  // the focus. The `Pressable` fills the rest of the row to catch the touches and is no
  // accessibility element, which leaves the labelled input as the one that a screen reader finds.
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        height: scaleUsingWidth(50),
        paddingLeft: scaleUsingWidth(12),
        borderRadius: scaleUsingWidth(8),
        borderWidth: colors.borderWidth,
        borderColor: colors.borderColor,
        backgroundColor: colors.backgroundColor,
      }}
    >
      <FrenchFlag size={30} />
      <Picker
        testID={pickerTestID}
        name={t('common.countryCode')}
        items={phoneCountryCodesPicker}
        value={value.countryCode}
        onValueChange={(countryCode) => onChange({ ...value, countryCode })}
        disabled={!editable}
        viewContainerStyle={{
          alignSelf: 'stretch',
          justifyContent: 'center',
          width: scaleUsingWidth(106),
        }}
      />
      <TextInput
        ref={input}
        testID={testID}
        aria-label={t('common.phoneNumber')}
        value={value.phoneNumber}
        onChangeText={(text) => onChange(enterNumber(value, text))}
        autoFocus={autoFocus}
        editable={editable}
        keyboardType="phone-pad"
        autoComplete="tel-national"
        returnKeyType="done"
        {...getKeypadButton('done')}
        caretHidden
        onFocus={() => setFocused(true)}
        onBlur={(event) => {
          // Both are needed: the first resets the colours, the second tells the parent, which may
          // count the field as touched from then on.
          setFocused(false);
          onBlur?.(event);
        }}
        onSubmitEditing={onSubmitEditing}
        style={{ position: 'absolute', width: 1, opacity: 0 }}
      />
      <Pressable
        testID={`Touchable-${testID}`}
        accessible={false}
        disabled={!editable}
        onPress={openKeyboard}
        style={{ flex: 1, alignSelf: 'stretch', justifyContent: 'center' }}
      >
        <Typography.Text
          text={groupDigits(value.phoneNumber)}
          family="MUKTA_BOLD"
          weight="H4"
          color={colors.textColor}
        />
      </Pressable>
    </View>
  );
}
