/*
 * Checks which look a field takes in each state, and which state wins when several hold: the focus
 * hides an error, and an error overrides a disabled field except in its background and text
 * colour. The focus is set through the provider, as a field would do it.
 */
import { act, renderHook } from '@testing-library/react-native';
import { THEME } from '@/core/brand/theme';
import { FieldContextProvider } from './FieldContext';
import { useFieldContext } from './useFieldContext';

/**
 * The hook takes the `default` of danger and primary; the cases below pin both to shade 500.
 */
const { info, danger, primary, transparent } = THEME;
const ERROR = { error: 'Obligatoire', touched: true };

test.each([
  ['at rest', {}, false, [transparent, info[400], 1, info[800], info[800], info[800]]],
  [
    'error not touched yet',
    { error: 'Obligatoire' },
    false,
    [transparent, info[400], 1, info[800], info[800], info[800]],
  ],
  ['error', ERROR, false, [transparent, danger[500], 2, info[800], danger[500], danger[500]]],
  ['disabled', { disabled: true }, false, [info[100], info[200], 1, info[300], info[300], info[400]]],
  [
    'disabled in error',
    { ...ERROR, disabled: true },
    false,
    [info[100], danger[500], 2, info[300], danger[500], danger[500]],
  ],
  ['error while focused', ERROR, true, [transparent, primary[500], 2, info[800], primary[500], primary[500]]],
])('colours of a field: %s', (_case, status, isFocused, expected) => {
  const { result } = renderHook(() => useFieldContext(status), { wrapper: FieldContextProvider });
  act(() => result.current.setFocused(isFocused));
  const { backgroundColor, borderColor, borderWidth, textColor, labelColor, iconColor } = result.current;
  // The expected lists have no names, so their order must stay that of this array.
  expect([backgroundColor, borderColor, borderWidth, textColor, labelColor, iconColor]).toEqual(expected);
});
