import { render, screen } from '@testing-library/react-native';
import { Text } from './Text';

test('no line breaks between a word and its sign', () => {
  render(<Text text="Un prix « doux » : 5 € ? Oui !" />);
  expect(screen.root).toHaveProp('children', 'Un prix «\u00a0doux\u00a0»\u00a0: 5\u00a0€\u00a0? Oui\u00a0!');
});
