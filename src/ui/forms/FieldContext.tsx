import { createContext, type ReactNode, useMemo, useState } from 'react';

type FieldState = {
  /** Whether the field's input has the focus. */
  focused: boolean;
  setFocused: (focused: boolean) => void;
  /** The label, by which screen readers call the input. */
  name?: string;
  setName: (name: string) => void;
};

export const FieldContext = createContext<FieldState>({
  focused: false,
  setFocused: () => {},
  setName: () => {},
});

/** Lets the label, the input and the legend of one field know of each other. */
export function FieldContextProvider({ children }: { children: ReactNode }) {
  const [focused, setFocused] = useState(false);
  const [name, setName] = useState<string>();
  const state = useMemo(() => ({ focused, setFocused, name, setName }), [focused, name]);
  return <FieldContext value={state}>{children}</FieldContext>;
}
