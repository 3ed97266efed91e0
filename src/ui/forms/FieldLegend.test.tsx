/*
 * Renders the legend alone inside a hand-made `FieldContext`, so that each row of the table sets
 * the focus directly, without an input. It then checks two results of the same render: the texts
 * on screen and what the screen reader was told.
 */
import { render } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { AccessibilityInfo } from 'react-native';
import { FieldContext } from './FieldContext';
import { FieldLegend } from './FieldLegend';

const ERROR = { error: 'Obligatoire', touched: true };
const FULL = 'Nombre maximum de caractères atteint';

type Case = [string, ComponentProps<typeof FieldLegend>, boolean, string[] | null];

// The last column tells two empty results apart: null when the legend renders nothing, [] when its
// box stays without a text.
test.each<Case>([
  ['nothing to say', { value: 'a', error: 'Obligatoire' }, false, null],
  ['nothing to say, room kept', { staticBottom: true }, false, []],
  ['error', ERROR, false, ['Obligatoire']],
  ['error while typing', ERROR, true, null],
  ['error while typing, room kept', { ...ERROR, staticBottom: true }, true, []],
  ['error goes before the help', { ...ERROR, helper: 'Aide' }, true, ['Obligatoire']],
  ['counter without a value', { maxLength: 3 }, false, ['0 / 3']],
  ['full', { maxLength: 3, value: 'abc', helper: 'Aide' }, false, [FULL, 'Aide', '3 / 3']],
])('legend: %s', (_case, props, focused, expected) => {
  const speak = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mockClear();
  const legend = render(
    <FieldContext value={{ focused, setFocused: () => {}, setName: () => {} }}>
      <FieldLegend {...props} />
    </FieldContext>,
  );
  // The pattern needs at least one character, and the texts come in the order they stand on
  // screen, so 'full' also checks that order.
  const texts = legend.queryAllByText(/./).map(({ props: { children } }) => children);
  expect(legend.toJSON() ? texts : null).toEqual(expected);
  // On a phone nothing else speaks of an error, and nobody wants to hear the rest.
  expect(speak.mock.calls.map(([text]) => text)).toEqual(texts.filter((text) => text === ERROR.error));
});
