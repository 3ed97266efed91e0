/*
 * Tests the folding section from outside: its height once measured, and whether closed content can
 * be measured at all.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { findLayoutFaults } from '@/testing/phoneLayout';
import { Accordeon } from './Accordeon';

test('the open box is as high as what it holds, whatever was expected', () => {
  render(
    <Accordeon title="À propos" defaultOpened approximativeMaxHeight={500}>
      <Text>BIC</Text>
    </Accordeon>,
  );
  // A string type picks the host element, which carries the resolved style, rather than the
  // animated component around it.
  const box = screen.root.find(
    ({ type, props }) => typeof type === 'string' && 'maxHeight' in (StyleSheet.flatten(props.style) ?? {}),
  );
  // One height lies above the estimate of 500 and one below, so the measurement must win both
  // ways.
  for (const height of [900, 300]) {
    fireEvent(screen.getByText('BIC'), 'layout', { nativeEvent: { layout: { height } } });
    expect(box).toHaveStyle({ maxHeight: height });
  }
});

test('a closed section can measure on a phone, too, how far it has to open', async () => {
  render(
    <Accordeon title="À propos">
      <Text>BIC</Text>
    </Accordeon>,
  );
  expect(await findLayoutFaults(screen.toJSON()!)).toEqual([]);
});
