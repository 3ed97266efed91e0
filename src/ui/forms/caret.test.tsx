/*
 * Plays a phone's text input to check where the caret ends up in fields that reformat their text.
 * `type` and `touch` change `mockPhone` and tell the component; the component answers through
 * `setTextAndSelection`, which changes `mockPhone` in turn. Each step builds on the state the last
 * one left.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { FieldNumber } from './FieldNumber';
import { MaskedInput } from './MaskedInput';

// The real input. The phone's side of it is played here: the text that it shows, and its caret.
const mockPhone = { text: '', caret: 0 };
// React Native's Jest setup replaces `TextInput` with a mock, which would never send the command
// caught below.
jest.unmock('react-native/Libraries/Components/TextInput/TextInput');
jest.mock('react-native/Libraries/Components/TextInput/RCTSingelineTextInputNativeComponent', () => ({
  __esModule: true,
  default: 'TextInput',
  Commands: {
    setTextAndSelection(_input: unknown, _count: number, text: string, place: number) {
      // Told no place, a phone keeps the caret as far from the end as it was.
      const kept = text.length - (mockPhone.text.length - mockPhone.caret);
      // A negative place means none was told. Going from "1 2345€" with the caret at 6 to "12
      // 345€" keeps it one from the end, at 6.
      Object.assign(mockPhone, { text, caret: place < 0 ? kept : place });
    },
  },
}));

/**
 * Raised with each key, as the native side numbers its edits.
 */
let eventCount = 0;
const tell = (event: 'change' | 'selectionChange') =>
  fireEvent(screen.getByTestId('field'), event, {
    nativeEvent: {
      text: mockPhone.text,
      eventCount,
      selection: { start: mockPhone.caret, end: mockPhone.caret },
    },
  });

function touch(caret: number) {
  mockPhone.caret = caret;
  tell('selectionChange');
}

/** "<" deletes. */
function type(keys: string) {
  for (const key of keys) {
    // Read anew for each key, since the component may have rewritten the text after the last one.
    const { text, caret } = mockPhone;
    const before = key === '<' ? text.slice(0, caret - 1) : text.slice(0, caret) + key;
    Object.assign(mockPhone, { text: before + text.slice(caret), caret: before.length });
    eventCount += 1;
    // The change goes first; the selection told next is the caret after the component's answer.
    tell('change');
    tell('selectionChange');
  }
}

/**
 * Every fifth place is a space, which makes groups of four.
 */
const MASK = Array.from({ length: 42 }, (_, index) => (index % 5 === 4 ? ' ' : /\w/));

function Iban() {
  const [iban, setIban] = useState('FR7606000011234');
  return <MaskedInput testID="field" mask={MASK} value={iban} onChangeText={setIban} />;
}

function Amount() {
  const [amount, setAmount] = useState<number | undefined>(1234);
  return (
    <FieldNumber testID="field" suffix="€" isGroupedFromStart value={amount} onValueChange={setAmount} />
  );
}

// The bar marks the caret. In the second case two deletions from behind the space must remove both
// 6 and 7.
test.each([
  ['an IBAN, at the end of a group', Iban, 'FR76|', '30', 'FR76 30|06 0000 1123 4'],
  ['an IBAN, back over a space', Iban, 'FR76 |', '<<14', 'FR14| 0600 0011 234'],
  ['a number, before its unit', Amount, '1 234|', '5', '12 345|€'],
  ['a number, after a refused letter', Amount, '1 234|', 'a', '1 234|€'],
])(
  'a phone leaves the caret where one types, then where one touches: %s',
  (_case, Field, place, keys, expected) => {
    // Gives the input's ref an object instead of null.
    render(<Field />, { createNodeMock: () => ({}) });
    mockPhone.text = screen.getByTestId('field').props.value;
    touch(place.indexOf('|'));
    type(keys);
    const { text, caret } = mockPhone;
    expect(`${text.slice(0, caret)}|${text.slice(caret)}`).toBe(expected);
    // A later touch must stay where it is, not jump back to the typing place.
    touch(1);
    expect(mockPhone.caret).toBe(1);
  },
);
