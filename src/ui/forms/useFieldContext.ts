import { useContext } from 'react';
import { THEME } from '@/core/brand/theme';
import { FieldContext } from './FieldContext';

const { info, danger, primary, transparent } = THEME;

const NORMAL = {
  backgroundColor: transparent,
  borderColor: info[400],
  borderWidth: 1,
  textColor: info[800],
  labelColor: info[800],
  iconColor: info[800],
};

const DISABLED = {
  backgroundColor: info[100],
  borderColor: info[200],
  textColor: info[300],
  labelColor: info[300],
  iconColor: info[400],
};

const outlined = (color: string) => ({
  borderColor: color,
  borderWidth: 2,
  labelColor: color,
  iconColor: color,
});

export type FieldStatus = {
  /** The text of the error, which shows once the field is `touched`. */
  error?: string;
  touched?: boolean;
};

/** The colours that all elements of the enclosing field take. */
export function useFieldContext({ error, touched, disabled = false }: FieldStatus & { disabled?: boolean }) {
  const { focused, setFocused } = useContext(FieldContext);
  return {
    ...NORMAL,
    ...(disabled && DISABLED),
    ...(error && touched && outlined(danger.default)),
    ...(focused && outlined(primary.default)),
    focused,
    setFocused,
  };
}
