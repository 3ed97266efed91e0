import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { Accordeon } from './Accordeon';

test('the open box is as high as what it holds, whatever was expected', () => {
  render(
    <Accordeon title="À propos" defaultOpened approximativeMaxHeight={500}>
      <Text>BIC</Text>
    </Accordeon>,
  );
  const box = screen.root.find(
    ({ type, props }) => typeof type === 'string' && StyleSheet.flatten(props.style)?.overflow === 'hidden',
  );
  for (const height of [900, 300]) {
    fireEvent(screen.getByText('BIC'), 'layout', { nativeEvent: { layout: { height } } });
    expect(box).toHaveStyle({ maxHeight: height });
  }
});
