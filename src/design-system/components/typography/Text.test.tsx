/*
 * Checks where `Text` puts no-break spaces in a French sentence, and which face `Bold` picks
 * inside another text.
 */
import { render, screen } from '@testing-library/react-native';
import { Bold } from './Bold';
import { Text } from './Text';

// "en 2026" keeps its plain space: a number is tied to what follows it, not to the word before.
test('a line breaks neither before a sign nor within a number, nor behind it', () => {
  render(<Text text="Un prix « doux » : 1 234 567 € en 2026 ? Oui, dans 24 heures !" />);
  expect(screen.root).toHaveProp(
    'children',
    'Un prix «\u00a0doux\u00a0»\u00a0: 1\u00a0234\u00a0567\u00a0€ en 2026\u00a0? Oui, dans 24\u00a0heures\u00a0!',
  );
});

test('bold letters keep the typeface: phones know each weight as a face of its own', () => {
  // `Bold` takes `MUKTA` from the family around it and adds `BOLD`, the key of `Mukta-Bold`.
  render(<Text family="MUKTA_REGULAR" text={<Bold>demain</Bold>} />);
  expect(screen.getByText('demain')).toHaveStyle({ fontFamily: 'Mukta-Bold' });
  expect(screen.getByText('demain')).not.toHaveStyle({ fontWeight: 'bold' });
});
