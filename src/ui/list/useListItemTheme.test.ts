/*
 * Checks the colours of list rows as a table: a variant, a name for the state, the options and the
 * four colours expected. The hook is called as a plain function, which works as long as it uses no
 * hook of React itself.
 */
import { THEME } from '@/core/brand/theme';
import type { EnumListItemVariant } from '@/ui/list/EnumListItemVariant';
import { useListItemTheme } from './useListItemTheme';

const { info, primary, danger } = THEME;
/**
 * Stands for a colour at 0.6 opacity; only the end of the text is compared, not which colour was
 * dimmed.
 */
const DIMMED = /,0\.6\)$/;

/**
 * The second entry serves the test's name alone. In the last, `undefined` means that the icon gets
 * no square.
 */
type Case = [EnumListItemVariant, string, Parameters<typeof useListItemTheme>[0], unknown[]];

/** The colours of the title, the description, the icon and its square. */
test.each<Case>([
  ['default', 'at rest', {}, [info[800], info[400], primary.default, primary[90]]],
  ['default', 'pressed', { pressed: true }, [DIMMED, DIMMED, primary.default, primary[90]]],
  ['default', 'disabled', { disabled: true, pressed: true }, [info[400], info[400], info[400], undefined]],
  [
    'alert',
    'without a square',
    { withBackgroundIcon: false },
    [info[800], info[400], info[800], primary[90]],
  ],
  ['transparent', 'disabled', { disabled: true }, [info[400], info[400], primary.default, undefined]],
  ['action', 'pressed', { pressed: true }, [primary.default, primary.default, primary.default, undefined]],
  ['action', 'disabled', { disabled: true }, [info[200], info[200], info[200], undefined]],
  ['danger', 'at rest', {}, [danger.default, danger.default, danger.default, danger[200]]],
  ['danger', 'disabled', { disabled: true }, [danger[200], danger[200], danger[200], undefined]],
  ['included', 'disabled', { disabled: true }, [primary.default, info[500], info[400], undefined]],
  ['notIncluded', 'disabled', { disabled: true }, [info[300], info[300], danger[200], undefined]],
  ['bigSubtitle', 'pressed', { pressed: true }, [info[400], info[600], primary.default, primary[90]]],
])('%s, %s', (variant, _state, options, expected) => {
  const { title, subtitle, icon } = useListItemTheme({ variant, ...options });
  const colors = [title.color, subtitle.color, icon.iconColor, icon.iconBackgroundColor];
  // `DIMMED` is found by identity and becomes a pattern; the other colours must match exactly.
  expect(colors).toEqual(expected.map((color) => (color === DIMMED ? expect.stringMatching(DIMMED) : color)));
});
