import type { Ref } from 'react';
import { TextInput, type TextInputChangeEvent, type TextInputProps } from 'react-native';
import { formatWithMask } from 'react-native-mask-input';
import { readCaret } from '@/platform/caret';
import { useCaret } from './useCaret';

/** For each place of the text either a fixed character or the pattern of those that may stand there. */
export type TextMask = (string | RegExp)[];

type MaskedInputProps = Omit<TextInputProps, 'value' | 'onChange' | 'onChangeText'> & {
  ref?: Ref<TextInput>;
  mask: TextMask;
  /** Without the mask's fixed characters, like the text that `onChangeText` gets. */
  value: string;
  onChangeText: (text: string) => void;
};

/** A text input that adds the fixed characters of a mask, such as the spaces of an IBAN. */
export function MaskedInput({ mask, value, onChangeText, ...inputProps }: MaskedInputProps) {
  const { selection, placeCaret } = useCaret();
  const format = (text: string) => formatWithMask({ text, mask });
  const shown = format(value);

  /** Where the user deleted a single fixed character, if that is all that happened; else 0. */
  function findDeletedGap(text: string): number {
    const isGap = text.length === shown.masked.length - 1 && format(text).unmasked === shown.unmasked;
    return isGap ? [...text].findIndex((character, index) => character !== shown.masked[index]) : 0;
  }

  function handleChange(event: TextInputChangeEvent) {
    const { text: typed, inputType } = event.nativeEvent as { text: string; inputType?: string };
    // The mask would put a deleted fixed character back for ever: its neighbour goes in its place.
    const gap = findDeletedGap(typed);
    const neighbour = gap && (inputType === 'deleteContentForward' ? gap : gap - 1);
    const text = neighbour ? typed.slice(0, neighbour) + typed.slice(neighbour + 1) : typed;
    const raw = format(text).unmasked;
    onChangeText(raw);
    const before = format(text.slice(0, neighbour || readCaret(event))).unmasked;
    placeCaret(format(raw.slice(0, before.length)).masked.length);
  }

  return <TextInput {...inputProps} value={shown.masked} selection={selection} onChange={handleChange} />;
}
