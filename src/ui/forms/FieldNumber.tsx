import { useEffect, useEffectEvent, useState } from 'react';
import { prepareNumeralValue } from '@/core/format/amountFormat';
import { FieldTextInput, type FieldTextInputProps } from './FieldTextInput';
import { readTypedNumber } from './readTypedNumber';
import { useCaret } from './useCaret';

export type FieldNumberProps = Omit<FieldTextInputProps, 'value' | 'onChangeText'> & {
  /**
   * Round it to two decimals before: the field ignores a number with more, and 0.07 × 100 is 7.000000000000001. An
   * empty field has no value, which is not 0.
   */
  value?: number;
  onValueChange: (value: number | undefined) => void;
  /** The unit, such as "€". */
  suffix?: string;
  /** Groups the digits from the start; otherwise only once the number changes. */
  isGroupedFromStart?: boolean;
};

/** A field for a positive number with at most two decimals. */
export function FieldNumber({
  value,
  onValueChange,
  suffix = '',
  isGroupedFromStart = false,
  ...inputProps
}: FieldNumberProps) {
  const [text, setText] = useState(() => {
    const plain = `${prepareNumeralValue(value ?? '')}${suffix}`;
    return (isGroupedFromStart && readTypedNumber(plain, suffix)?.text) || plain;
  });
  const { selection, placeCaret } = useCaret();

  function change(typed: string) {
    const next = readTypedNumber(typed, suffix);
    if (next) {
      setText(next.text);
      onValueChange(next.value);
    }
    return next?.text;
  }

  const follow = useEffectEvent(() => {
    // What the owner gives back while the user types "12," must not take away the comma.
    if (readTypedNumber(text, suffix)?.value !== value) change(prepareNumeralValue(value ?? ''));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new value counts, not what the field does with it
  useEffect(() => follow(), [value]);

  return (
    <FieldTextInput
      keyboardType="numeric"
      selectTextOnFocus={Boolean(suffix)}
      selection={selection}
      {...inputProps}
      value={text}
      onChangeText={(typed) => {
        const shown = change(typed) ?? text;
        // Before the unit, also after a refused character: a browser puts the caret at the end.
        if (suffix) placeCaret(shown.length - suffix.length);
      }}
    />
  );
}
