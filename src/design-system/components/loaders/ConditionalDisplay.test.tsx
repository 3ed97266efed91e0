/*
 * Changes `display` faster than a fade takes, on a simulated clock, then checks that the component
 * settles on the last value at full opacity.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { Text } from '@/design-system/components/typography/Text';
import { ConditionalDisplay } from './ConditionalDisplay';

const wait = (duration: number) => act(() => jest.advanceTimersByTime(duration));
const display = (isReady: boolean) => (
  <ConditionalDisplay display={isReady}>
    <Text text="content" />
  </ConditionalDisplay>
);

test.each([[[true, false]], [[false, true]], [[true, false, true]], [[false, true, false]]])(
  'Of several changes within a fade the last one wins: %p',
  (changes) => {
    // Comes before the render, whose effect already starts a fade on that clock.
    jest.useFakeTimers();
    // Elsewhere the phone runs the fade, and the simulated phone ends it at once.
    jest.replaceProperty(Platform, 'OS', 'web' as 'ios');
    render(display(changes[0]));
    for (const isReady of changes.slice(1)) {
      screen.rerender(display(isReady));
      wait(100);
    }
    // Two waits, because React renders the end of a fade-out when `act` returns, and only then
    // does the fade-in start.
    wait(1000);
    wait(1000);
    expect(screen.queryByText('content') !== null).toBe(changes.at(-1));
    expect(screen.root).toHaveStyle({ opacity: 1 });
  },
);
