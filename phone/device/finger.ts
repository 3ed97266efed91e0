// Touches, swipes and scrolls.
import type { Loose } from './realm';
import type { Drawn, Renderer } from './renderer';
import type { createWorklets } from './worklets';

type Options = {
  renderer: Renderer;
  worklets: ReturnType<typeof createWorklets>;
  emit: (name: string, payload: Loose) => void;
};

/** How far a swipe is, with the state of the recogniser before and after. */
const SWIPE: [part: number, state: number, oldState?: number][] = [
  [0, 2, 0],
  [0, 4, 2],
  [0.5, 4],
  [1, 4],
  [1, 5, 4],
];

export function createFinger({ renderer, worklets, emit }: Options) {
  // By the handler's id: the element that it listens on, and the action that decides who hears of
  // its events.
  const gestures = new Map<number, { tag: number; action: number }>();

  return {
    /** The native side of the gestures' library. */
    gestures: {
      attachGestureHandler: (id: number, tag: number, action: number) =>
        void gestures.set(id, { tag, action }),
      dropGestureHandler: (id: number) => void gestures.delete(id),
    },

    async touch({ tag }: Drawn): Promise<void> {
      // The start and the end share this one touch, so both name the same target and identifier.
      const touch = { target: tag, identifier: 0, pageX: 1, pageY: 1, locationX: 1, locationY: 1 };
      const send = (name: string, isDown: boolean) => {
        const changed = { ...touch, timestamp: performance.now() };
        renderer.send(
          tag,
          name,
          { ...changed, touches: isDown ? [changed] : [], changedTouches: [changed] },
          1,
        );
      };
      send('topTouchStart', true);
      await new Promise((resolve) => setTimeout(resolve, 50));
      send('topTouchEnd', false);
    },

    /** Drags a finger over an element that recognises it. */
    drag(element: Drawn, x: number, y: number): void {
      // One element may have several handlers. Each gets the whole swipe, all its steps in order,
      // before the next one starts. With an x of 200, translationX runs through 0, 0, 100, 200 and
      // 200.
      for (const [handlerTag, { tag, action }] of gestures) {
        if (tag !== element.tag) continue;
        for (const [part, state, oldState] of SWIPE) {
          const [translationX, translationY] = [x * part, y * part];
          const move = {
            translationX,
            translationY,
            x: translationX,
            y: translationY,
            velocityX: x,
            velocityY: y,
          };
          const event = { handlerTag, state, oldState, numberOfPointers: 1, ...move };
          // A step with an old state is a change of state, and one without is mere movement. The
          // comparison is with undefined because 0 is an old state too.
          const name = oldState === undefined ? 'onGestureHandlerEvent' : 'onGestureHandlerStateChange';
          if (action === 1) worklets.handleEvent(name, tag, event);
          else if (action > 2) emit(name, event);
        }
      }
    },

    scroll({ tag }: Drawn, x: number, y: number): void {
      // The content counts as twice the size of its box: a list of 390 by 844 reports 780 by 1688.
      // The offset is passed on as given, without a check against that size.
      const { width, height } = renderer.measureTag(tag);
      const event = {
        contentOffset: { x, y },
        contentSize: { width: width * 2, height: height * 2 },
        layoutMeasurement: { width, height },
        velocity: { x: 0, y: 0 },
        zoomScale: 1,
      };
      for (const name of ['topScroll', 'topMomentumScrollEnd']) renderer.send(tag, name, event);
    },
  };
}
