/*
 * Checks the size and default colour that icons from the registry pass to their svg root.
 */
import { render, screen } from '@testing-library/react-native';
import { scale } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { Icons } from './Icons';

// The two factors differ, about 1.104 and 1.343, so a height scaled by the screen's height would
// fail.
beforeAll(() => {
  scale.width = 414 / 375;
  scale.height = 896 / 667;
});

// Email is 24 by 25, so 25 × 1.104 gives 27.6. For Danger, undefined takes its default of 24, but
// 0 falls back to the viewBox: 16 × 1.104 = 17.664.
test.each([
  ['Ok', {}, 26.496, 26.496],
  ['Ok', { size: undefined }, 26.496, 26.496],
  ['Ok', { size: 0 }, 26.496, 26.496],
  ['Ok', { size: 12 }, 13.248, 13.248],
  ['Email', { size: 24 }, 26.496, 27.6],
  ['Services', {}, 28.704, 28.704],
  ['Danger', {}, 26.496, 26.496],
  ['Danger', { size: undefined }, 26.496, 26.496],
  ['Danger', { size: 0 }, 17.664, 17.664],
] as const)('On a screen 414 wide %s with %p is %d by %d', (name, props, width, height) => {
  const Icon = Icons[name];
  render(<Icon testID="icon" {...props} />);
  const root = screen.getByTestId('icon');
  expect(root.props.bbWidth).toBeCloseTo(width, 5);
  expect(root.props.bbHeight).toBeCloseTo(height, 5);
});

test('A colour handed on as undefined leaves the default colour', () => {
  render(<Icons.Ok testID="icon" color={undefined} />);
  expect(screen.getByTestId('icon').props.color).toBe(THEME.info[600]);
});
