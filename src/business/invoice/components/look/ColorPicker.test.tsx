/*
 * Checks the colour picker as a table: each row gives an initial colour, the steps taken after
 * rendering, and what is expected at the end. The steps are functions, because they need a
 * rendered screen to search. The expected calls include the one made on mount, so a valid initial
 * colour comes first in them.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ColorPicker } from './ColorPicker';

const ERROR = 'Votre code hexadécimal est invalide';
/**
 * Returns a step and presses nothing until it is run.
 */
const tap = (color: string) => () => fireEvent.press(screen.getByRole('radio', { name: `Couleur ${color}` }));
const flip = () => fireEvent.press(screen.getByRole('switch'));
/**
 * Focuses the field but never leaves it, so an expected error has to show while the user is still
 * typing.
 */
const type = (text: string) => () => {
  const field = screen.getByPlaceholderText('#Code hexadécimal');
  fireEvent(field, 'focus');
  fireEvent.changeText(field, text);
};

/** What the owner hears, the ticked colour, and the custom field with its error; the field is null while it is hidden. */
test.each<[string, string, (() => void)[], string[], string | null, string | null, boolean]>([
  ['none yet', '', [], [], null, '', false],
  ['one of the few', '#FF9649', [], ['#FF9649'], '#FF9649', null, false],
  ['the same in small letters', '#ff9649', [], ['#ff9649'], null, '#ff9649', false],
  ['typed', '', [type('#1'), type('#12'), type('#123')], ['#123'], null, '#123', false],
  ['without its sign', '', [type('ABCDEF')], [], null, 'ABCDEF', true],
  ['with four digits', '', [type('#ABCD')], [], null, '#ABCD', true],
  ['erased', '#ABCDEF', [type('')], ['#ABCDEF'], null, '', false],
  ['a square over an error', '', [type('#GG'), tap('#AA0000')], ['#AA0000'], '#AA0000', '#AA0000', false],
  ['custom, switched off', '#123456', [flip], ['#123456', '#000000'], '#000000', null, false],
  ['custom, off and on', '#123456', [flip, flip], ['#123456', '#000000'], '#000000', '#000000', false],
  ['one of the few, on and off', '#FF9649', [flip, flip], ['#FF9649'], '#FF9649', null, false],
])('a colour: %s', (_case, initialColor, steps, told, ticked, field, hasError) => {
  const onChange = jest.fn();
  render(
    <ColorPicker
      primaryColors={['#000000', '#FF9649']}
      paletteColors={[['#AA0000', '#00AA00']]}
      initialColor={initialColor}
      onChange={onChange}
    />,
  );
  // Each step searches the screen anew, so a second `flip` meets the switch as the first one left
  // it.
  for (const step of steps) step();
  // Each call has one argument, so flattening gives the colours in the order they were told.
  expect(onChange.mock.calls.flat()).toEqual(told);
  const checked = screen.queryAllByRole('radio', { checked: true });
  expect(checked.map(({ props }) => props.accessibilityLabel)).toEqual(ticked ? [`Couleur ${ticked}`] : []);
  // A missing field gives undefined, turned into null here; an empty field keeps its empty text
  // and stays distinct.
  expect(screen.queryByPlaceholderText('#Code hexadécimal')?.props.value ?? null).toBe(field);
  expect(screen.queryByText(ERROR) !== null).toBe(hasError);
});
