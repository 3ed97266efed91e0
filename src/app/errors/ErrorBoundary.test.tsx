/*
 * Renders a component that throws inside the boundary and checks what follows: the fallback text,
 * the hidden splash screen and a single report. Logging and splash are mocked, so only the calls
 * to them are seen.
 */
import { render, screen } from '@testing-library/react-native';
import { logException } from '@/core/errors/logging';
import { hideSplash } from '@/platform/splash';
import { ErrorBoundary } from './ErrorBoundary';

jest.mock('@/core/errors/logging');
jest.mock('@/platform/splash');

function BrokenScreen(): never {
  // The extra data must end up flat in the report, beside React's componentStack, as account: 12.
  throw Object.assign(new Error('broken'), { data: { account: 12 } });
}

test('a screen that throws gives way to the fallback, and is reported once', () => {
  // React tells of it, too.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  render(
    <ErrorBoundary>
      <BrokenScreen />
    </ErrorBoundary>,
  );
  screen.getByText('Oups ! L’appli rencontre un petit problème technique');
  // The fallback offers nothing to press.
  expect(screen.queryByRole('button')).toBeNull();
  expect(hideSplash).toHaveBeenCalled();
  expect(logException).toHaveBeenCalledTimes(1);
  expect(logException).toHaveBeenCalledWith(
    expect.objectContaining({ message: 'broken' }),
    expect.objectContaining({ account: 12, componentStack: expect.stringContaining('BrokenScreen') }),
  );
});
