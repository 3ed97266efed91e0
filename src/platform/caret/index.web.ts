/*
 * Reads the caret from the input element itself, or 0 where it has no selection.
 */
import type { TextInputChangeEvent } from 'react-native';

export const readCaret = ({ target }: TextInputChangeEvent): number =>
  (target as unknown as HTMLInputElement).selectionEnd ?? 0;
