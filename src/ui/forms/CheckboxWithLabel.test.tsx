/*
 * Checks a label that holds a link: the link must be reachable for screen readers and work without
 * ticking the box, while box and plain text both tick it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { MixedText } from '@/design-system/components/typography/MixedText';
import { CheckboxWithLabel } from './CheckboxWithLabel';

/** A screen reader on an iPhone takes what has an accessible parent for a part of it. */
const isReached = ({ parent }: ReactTestInstance): boolean =>
  !parent || (!(typeof parent.type === 'string' && parent.props.accessible) && isReached(parent));

test('the links in a label can be reached, and a press on its text ticks the box', () => {
  const [onChange, openTerms] = [jest.fn(), jest.fn()];
  // One part with `onPress` is enough for the component to make the box a checkbox of its own,
  // named by the joined texts.
  const textArray = [
    { key: 'text', text: "J'accepte " },
    { key: 'link', text: 'les conditions', onPress: openTerms },
  ];
  render(<CheckboxWithLabel onChange={onChange} label={() => <MixedText textArray={textArray} />} />);

  const link = screen.getByRole('link', { name: 'les conditions' });
  expect(isReached(link)).toBe(true);
  fireEvent.press(link);
  expect([openTerms, onChange].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);

  fireEvent.press(screen.getByRole('checkbox', { name: "J'accepte les conditions", checked: false }));
  fireEvent.press(screen.getByText("J'accepte"));
  // Twice `true`, not `true` and `false`: `value` is never passed, so it stays `false` and each
  // press reports its opposite.
  expect(onChange.mock.calls).toEqual([[true], [true]]);
});
