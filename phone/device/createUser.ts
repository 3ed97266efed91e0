// What a user does with the phone: looks, waits, touches and types.
import { setTimeout as wait } from 'node:timers/promises';
import { isField } from './keyboard';
import type { Drawn } from './renderer';
import type { Phone } from './startPhone';

/** How long to wait for something to appear on a busy machine. */
const TIME_LIMIT = 20_000;

const clean = (text: unknown) => (typeof text === 'string' ? text.replace(/\s+/g, ' ').trim() : '');
const isText = ({ name }: Drawn) => name === 'RCTText';
const isHidden = ({ props }: Drawn): boolean =>
  props.accessibilityElementsHidden || props.importantForAccessibility === 'no-hide-descendants';
const hasOn = (element: Drawn | undefined, test: (element: Drawn) => boolean): boolean =>
  element !== undefined && (test(element) || hasOn(element.parent, test));

export type User = ReturnType<typeof createUser>;

export function createUser({ renderer, finger, keyboard, isIdle, isQuiet }: Phone) {
  function find(wanted: string | RegExp): Drawn | undefined {
    const bears = (text: unknown) =>
      typeof wanted === 'string' ? clean(text) === wanted : wanted.test(clean(text));
    return renderer
      .elements()
      .findLast(
        (element) =>
          (bears(element.props.accessibilityLabel) || (isText(element) && bears(element.text))) &&
          !hasOn(element, isHidden),
      );
  }

  const readTexts = () =>
    renderer
      .elements()
      .filter((element) => isText(element) && !hasOn(element, isHidden))
      .map(({ text }) => clean(text));

  async function waitFor<Found>(look: () => Found | undefined, complaint: string): Promise<Found> {
    for (const end = Date.now() + TIME_LIMIT; Date.now() < end; await wait(40)) {
      const found = look();
      if (found) return found;
    }
    throw new Error(`${complaint}, but the screen reads: ${readTexts().join(' | ')}`);
  }

  /** The frontmost element with this text or label. */
  const see = (wanted: string | RegExp) => waitFor(() => find(wanted), `"${wanted}" never showed`);

  /** Until nothing moves any more, or what never rests has had its time. */
  async function settle(time = 1500): Promise<void> {
    await wait(30);
    for (const end = Date.now() + time; !isQuiet() && Date.now() < end; ) await wait(20);
  }

  async function press(wanted: string | RegExp): Promise<void> {
    await see(wanted);
    // A finger is slower than the screen.
    await settle();
    const isDisabled = ({ props }: Drawn) => props.accessibilityState?.disabled === true;
    const element = await waitFor(() => {
      const found = find(wanted);
      return found && !hasOn(found, isDisabled) ? found : undefined;
    }, `"${wanted}" can't be pressed`);
    await finger.touch(element);
  }

  /** A finger is slower than the application, which may replace a text and move its caret. */
  async function hearAnswer(): Promise<void> {
    do await wait(5);
    while (!isIdle());
  }

  async function select(field: Drawn, start: number, end?: number): Promise<void> {
    keyboard.select(field, start, end);
    await hearAnswer();
  }

  /** Types into the field with the focus, as on the keyboard: one character after the other, at the caret. */
  async function type(text: string): Promise<void> {
    for (const key of text) {
      const field = await waitFor(() => keyboard.focused(), 'No field has the focus');
      keyboard.pressKey(field, key);
      await hearAnswer();
    }
  }

  async function touchField(label: string): Promise<Drawn> {
    const field = await waitFor(() => {
      const found = find(label);
      return found && isField(found) ? found : undefined;
    }, `There is no field "${label}"`);
    keyboard.focus(field);
    await hearAnswer();
    return field;
  }

  return {
    waitFor,
    find,
    see,
    settle,
    press,
    type,
    async seeNoMore(wanted: string | RegExp): Promise<void> {
      await waitFor(() => !find(wanted), `"${wanted}" stays`);
    },
    /** Puts this text into a field in place of its own. */
    async fill(label: string, text: string): Promise<void> {
      const field = await touchField(label);
      await select(field, 0, keyboard.fieldOf(field).text.length);
      await type(text);
    },
    /** Adds this text to a field, behind that many of its characters. */
    async insert(label: string, place: number, text: string): Promise<void> {
      await select(await touchField(label), place);
      await type(text);
    },
  };
}
