import { useCallback, useRef } from 'react';

type Field = { focus: () => void } | null;

/** Lets the keyboard's "next" key lead through the fields of a form, each known by its place. */
export function useTabIndex() {
  const fields = useRef<Field[]>([]);
  const registerInput = useCallback((field: Field, index: number) => {
    fields.current[index] = field;
  }, []);
  const focusNextInput = useCallback((index: number) => fields.current[index + 1]?.focus(), []);
  return { registerInput, focusNextInput };
}
