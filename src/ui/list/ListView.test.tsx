import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { ListView } from './ListView';

type ListProps = { data: object[]; renderItem: (info: object) => ReactElement };

// As in a browser, whose list asks for all its rows with each batch that it adds.
jest.mock('react-native/Libraries/Lists/FlatList', () => ({
  default: ({ data: [item], renderItem }: ListProps) => renderItem({ item, index: 0 }),
}));

test('a list that is drawn again draws no row anew', () => {
  const renderItem = jest.fn(() => null);
  const data = [{ id: 1 }];
  render(<ListView data={data} renderItem={renderItem} />);
  screen.rerender(<ListView data={data} renderItem={renderItem} />);
  expect(renderItem).toHaveBeenCalledTimes(1);
});
