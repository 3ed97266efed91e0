/*
 * Draws the tabs, reports label widths by hand and checks where the line under the active label
 * ends up.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { Tabs } from './Tabs';

const SPACE = scaleUsingWidth(32);

function drawTabs(ids: string[], activeId: string) {
  return <Tabs data={ids.map((id) => ({ id, label: id }))} activeId={activeId} />;
}

/** The platform only tells the labels whose size has changed. */
function layOut(widths: Record<string, number>) {
  for (const [label, width] of Object.entries(widths)) {
    fireEvent(screen.getByText(label), 'layout', {
      nativeEvent: { layout: { x: 0, y: 0, width, height: 20 } },
    });
  }
}

test('the line stays under the active label, whatever comes, goes or grows around it', () => {
  render(drawTabs(['Tous', 'Actifs', 'Clos'], 'Actifs'));
  layOut({ Tous: 40, Actifs: 60 });
  // Clos has no width yet, and the line waits until all labels have one.
  expect(screen.queryByTestId('tabs-indicator')).toBeNull();
  layOut({ Clos: 50 });
  expect(screen.getByTestId('tabs-indicator')).toHaveStyle({ left: 40 + SPACE, width: 60 });

  // Clos isn't reported again and keeps its 50.
  layOut({ Tous: 45, Actifs: 66 });
  expect(screen.getByTestId('tabs-indicator')).toHaveStyle({ left: 45 + SPACE, width: 66 });

  // Actifs moves from number 1 to 0 but stays active, so the line jumps there without an
  // animation.
  screen.rerender(drawTabs(['Actifs', 'Clos'], 'Actifs'));
  expect(screen.getByTestId('tabs-indicator')).toHaveStyle({ left: 0, width: 66 });

  // A single tab still works because its place is given twice to the interpolation.
  screen.rerender(drawTabs(['Actifs'], 'Actifs'));
  expect(screen.getByTestId('tabs-indicator')).toHaveStyle({ left: 0, width: 66 });

  // An unknown id is found at -1, which draws no line.
  screen.rerender(drawTabs(['Actifs'], 'Inconnu'));
  expect(screen.queryByTestId('tabs-indicator')).toBeNull();
});
