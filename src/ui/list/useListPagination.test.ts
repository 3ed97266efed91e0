import { renderHook } from '@testing-library/react-native';
import { useListPagination } from './useListPagination';

test('the end of a list asks for one page, and never while one loads', () => {
  jest.useFakeTimers();
  const onPaginate = jest.fn();
  const { result, rerender } = renderHook(useListPagination, {
    initialProps: { onPaginate, isLoading: false, itemCount: 0 },
  });
  const update = (isLoading: boolean, itemCount: number) => rerender({ onPaginate, isLoading, itemCount });
  /** Lists tell their end several times. */
  const reachEnd = () => {
    onPaginate.mockClear();
    result.current();
    result.current();
    return onPaginate.mock.calls.length;
  };

  expect(reachEnd()).toBe(0);
  update(false, 20);
  expect(reachEnd()).toBe(1);
  update(true, 20);
  jest.advanceTimersByTime(5000);
  expect(reachEnd()).toBe(0);

  // A short page leaves the end in view.
  update(false, 22);
  expect(reachEnd()).toBe(1);

  // This one fails: the footer's leaving is no reason to ask again, the user's coming back is.
  update(true, 22);
  update(false, 22);
  expect(reachEnd()).toBe(0);
  jest.advanceTimersByTime(2000);
  expect(reachEnd()).toBe(1);
});
