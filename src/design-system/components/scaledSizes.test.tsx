import { render, screen } from '@testing-library/react-native';
import { scale, scaleUsingWidth } from '@/core/brand/scaling';

// In the browser every factor is 1, so that a length scaled twice or by the wrong side looks right there.
beforeAll(() => {
  scale.width = 414 / 375;
  scale.height = 896 / 667;
});

test('Letters follow the width of the screen', () => {
  const { Fonts } = require('./typography/Fonts');
  expect(Fonts.SIZES.H4).toBeCloseTo(17.664, 5);
});

test('The icon of a badge fills its disc, which is scaled already', () => {
  const { BadgeContainer } = require('./badges/BadgeContainer');
  render(<BadgeContainer status="success" size={scaleUsingWidth(40)} />);
  const [disc] = screen.UNSAFE_getAllByProps({ fill: 'none' });
  expect(disc.props.width).toBeCloseTo(15.664, 5);
});
