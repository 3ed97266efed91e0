import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, Pressable, TextInput, type TextInputProps, View } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Text } from '@/design-system/components/typography/Text';
import { getKeypadButton } from './getKeypadButton';

/** How long, in milliseconds, a screen leaves the last digit to be seen before it sends the code. */
export const userVisibilityDelay = 400;

export type CodeInputHandle = {
  /** Empties the boxes without a call of `onChange`. */
  clear: () => void;
  /** Brings up the keyboard, also when the user had closed it. */
  setFocus: () => void;
};

type CodeInputProps = Pick<TextInputProps, 'onBlur' | 'returnKeyType' | 'onSubmitEditing' | 'testID'> & {
  ref?: Ref<CodeInputHandle>;
  length?: number;
  onChange: (code: string) => void;
  /** Of the digits and their boxes. Owners pass that of errors after a refused code. */
  color?: string;
  /** Whether the code was refused: the next digit then begins a new one. */
  hasError?: boolean;
  /** Shows a spinner in place of the boxes. The digits stay as they are, and the keyboard too. */
  isLoading?: boolean;
  /** Keeps the digits secret, also from the keyboard and from screen readers. */
  secureTextEntry?: boolean;
  /** Whether the user makes the code up: the phone must not fill in the last one that came by SMS. */
  isNewCode?: boolean;
  editable?: boolean;
  autoFocus?: boolean;
};

/** A short code of digits. The boxes only show it: it's typed in a field that can't be seen. */
export function CodeInput({
  ref,
  length = 6,
  onChange,
  color = THEME.primary.default,
  hasError = false,
  isLoading = false,
  secureTextEntry = false,
  isNewCode = false,
  editable = true,
  autoFocus = true,
  testID,
  ...inputProps
}: CodeInputProps) {
  const { t } = useTranslation();
  const [code, setCode] = useState('');
  const input = useRef<TextInput>(null);

  function setFocus() {
    input.current?.blur();
    input.current?.focus();
  }
  useImperativeHandle(ref, () => ({ clear: () => setCode(''), setFocus }));

  function change(typed: string) {
    if (isLoading) return;
    const next = typed.length > length && hasError ? typed.slice(-1) : typed;
    if (next.length > length || !/^\d*$/.test(next)) return;
    setCode(next);
    onChange(next);
  }

  return (
    <Pressable
      testID={testID}
      // Screen readers of phones pass over the field, which can't be seen.
      aria-label={t('common.code')}
      aria-valuetext={secureTextEntry ? undefined : code}
      onPress={setFocus}
      tabIndex={-1}
    >
      <TextInput
        {...getKeypadButton(inputProps.returnKeyType)}
        {...inputProps}
        ref={input}
        testID={testID && `${testID}-input`}
        aria-label={t('common.code')}
        value={code}
        onChangeText={change}
        // One more than the boxes hold, so that a digit typed after a refused code arrives.
        maxLength={length + 1}
        keyboardType="number-pad"
        autoComplete={secureTextEntry || isNewCode ? 'off' : 'one-time-code'}
        autoCorrect={false}
        secureTextEntry={secureTextEntry}
        editable={editable}
        autoFocus={autoFocus}
        caretHidden
        style={{ position: 'absolute', width: 0, opacity: 0 }}
      />
      {isLoading ? (
        <ActivityIndicator size="large" color={THEME.primary.default} />
      ) : (
        <View style={{ flexDirection: 'row', gap: 10 }}>
          {Array.from({ length }, (_, index) => (
            <View
              key={index}
              style={{
                flex: 1,
                height: scaleUsingWidth(58),
                borderRadius: 8,
                borderWidth: 1,
                borderColor: code[index] ? color : THEME.info[100],
                alignItems: 'center',
                justifyContent: 'center',
              }}
            >
              {code[index] && (
                <Text
                  text={secureTextEntry ? '*' : code[index]}
                  family="MONTSERRAT_BOLD"
                  weight="H2"
                  color={color}
                  // The star stands high on its line.
                  style={secureTextEntry && { top: scaleUsingWidth(5) }}
                />
              )}
            </View>
          ))}
        </View>
      )}
    </Pressable>
  );
}
