/*
 * Checks the two texts of an amount: the units with their sign, then the cents with the currency.
 */
import { render, screen } from '@testing-library/react-native';
import { Amount } from './Amount';

// Zero bears a plus, and -5 loses its minus without `hasSign`.
test.each([
  [{ value: 1234.56 }, '+1 234', ',56€'],
  [{ value: 0 }, '+0', ',00€'],
  [{ value: -5, hasSign: false }, '5', ',00€'],
  [{ value: 1234.56, isUnderInvest: true }, '******', '€'],
  [{ value: 1234.56, isUnderInvest: true, currency: 'USD', hasSign: false }, '******', 'USD'],
])('%p shows %p and %p', (props, units, cents) => {
  render(<Amount {...props} />);
  expect(screen.getByText(units)).toBeOnTheScreen();
  expect(screen.getByText(cents)).toBeOnTheScreen();
});
