/*
 * Checks that answers arriving out of order can't replace those for the latest query, and that a
 * failed look-up can be repeated. The test holds each promise open and settles it by its query
 * when it likes.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import { Text } from '@/design-system/components/typography/Text';
import { AutoSuggestInput } from './AutoSuggestInput';

test('shows what was found for the latest query, whatever arrives when, and looks again after a failure', async () => {
  const searches: Record<string, (items: string[] | Error) => void> = {};
  const fetchSuggestions = (query: string) =>
    new Promise<string[]>((resolve, reject) => {
      // A repeated query overwrites its entry, so the second `settle('xy')` answers the look-up
      // started by the retry button.
      searches[query] = (result) => (result instanceof Error ? reject(result) : resolve(result));
    });
  // The async `act` lets the component take in the result before the next expectation.
  const settle = (query: string, result: string[] | Error) => act(async () => searches[query](result));
  render(
    <AutoSuggestInput
      input={(props) => <TextInput testID="query" {...props} />}
      list={({ items, loading, inputValue }) => (
        <Text testID="list" text={`${inputValue}: ${loading ? '...' : items.join()}`} />
      )}
      fetchSuggestions={fetchSuggestions}
    />,
  );
  const type = (text: string) => fireEvent.changeText(screen.getByTestId('query'), text);
  const getList = () => screen.queryByTestId('list')?.props.children;

  type('cré');
  type('crédit');
  // Settled by 'credit', as the accents are gone by the time the query is looked up.
  await settle('credit', ['Crédit Océan']);
  expect(getList()).toBe('crédit: Crédit Océan');
  await settle('cre', ['Crémerie']);
  expect(getList()).toBe('crédit: Crédit Océan');

  type('x');
  type('xy');
  await settle('x', new Error('too late to count'));
  // The failure of 'x' is dropped, since 'xy' is the latest: still loading, and no error.
  expect(getList()).toBe('xy: ...');
  await settle('xy', new Error('offline'));
  expect(getList()).toBeUndefined();
  fireEvent.press(screen.getByRole('button', { name: 'Réessayer' }));
  await settle('xy', ['Xylo']);
  expect(getList()).toBe('xy: Xylo');
});
