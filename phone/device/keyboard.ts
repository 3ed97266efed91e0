// The field that has the focus, and the keyboard beneath it. The text and its caret are the phone's own: the application
// hears of each change, and may replace the text afterwards.
import type { Loose } from './realm';
import type { Drawn, Renderer } from './renderer';

type Field = { text: string; start: number; end: number; eventCount: number };

type Options = {
  isAndroid: boolean;
  renderer: Renderer;
  emit: (name: string, payload: Loose) => void;
  report: (kind: string, text: string) => void;
  window: { width: number; height: number };
};

const HEIGHT = 300;

export const isField = ({ name }: Drawn) => /TextInput/.test(name);

export function createKeyboard({ isAndroid, renderer, emit, report, window }: Options) {
  const fields = new Map<number, Field>();
  let focused: number | undefined;

  function fieldOf({ tag, props }: Drawn): Field {
    const text: string = props.text ?? '';
    const known = fields.get(tag) ?? { text, start: text.length, end: text.length, eventCount: 0 };
    fields.set(tag, known);
    return known;
  }
  const metrics = ({ text, start, end, eventCount }: Field) => ({
    text,
    eventCount,
    selection: { start, end },
  });

  /** Slides the keyboard in for a field, or out again. */
  function slide(target: number, height: number): void {
    const view = renderer.elements().find(({ name }) => name === 'KeyboardControllerView');
    const event = { target, height, progress: height / HEIGHT, duration: 250 };
    const frame = { screenX: 0, screenY: window.height - height, width: window.width, height };
    const name = height ? 'Show' : 'Hide';
    if (view && height) {
      const layout = { x: 0, y: 700, width: 390, height: 50, absoluteX: 0, absoluteY: 700 };
      renderer.send(view.tag, 'topFocusedInputLayoutChanged', {
        target,
        parentScrollViewTarget: -1,
        layout,
      });
    }
    emit(`KeyboardController::keyboardWill${name}`, event);
    if (view) {
      for (const step of ['MoveStart', 'Move', 'MoveEnd'])
        renderer.send(view.tag, `topKeyboard${step}`, event);
    }
    emit(`KeyboardController::keyboardDid${name}`, event);
    emit(`keyboardDid${name}`, { duration: 250, endCoordinates: frame, startCoordinates: frame });
  }

  function focus(element: Drawn): void {
    if (element.tag === focused || element.props.editable === false) return;
    if (!isAndroid && !element.props.inputAccessoryViewButtonLabel) {
      report(
        'keyboard',
        `Above a keypad, the button of ${element.props.accessibilityLabel} is English or empty`,
      );
    }
    if (focused) renderer.send(focused, 'topBlur', {}, 1);
    focused = element.tag;
    renderer.send(element.tag, 'topFocus', metrics(fieldOf(element)), 1);
    slide(element.tag, HEIGHT);
  }

  function blur(element: Drawn): void {
    if (element.tag !== focused) return;
    focused = undefined;
    renderer.send(element.tag, 'topEndEditing', metrics(fieldOf(element)), 1);
    renderer.send(element.tag, 'topBlur', {}, 1);
    slide(element.tag, 0);
  }

  /** The platforms keep the caret of a replaced text by different rules, and none knows what the text means. */
  function replaceText(field: Field, text: string): void {
    const { length } = field.text;
    const caret = isAndroid
      ? // In proportion.
        field.start < length && length > 0
        ? Math.trunc((field.start * text.length) / length)
        : text.length
      : // As far from the end.
        text.length - (length - field.start);
    field.text = text;
    field.start = Math.min(Math.max(0, caret), text.length);
    field.end = field.start;
  }

  /** What the application asks of a field. It is refused when the user has typed in the meantime. */
  function setTextAndSelection(element: Drawn, [count, text, start, end]: Loose[]): void {
    const field = fieldOf(element);
    if (count < field.eventCount) return;
    if (typeof text === 'string' && text !== field.text) replaceText(field, text);
    if (start >= 0) {
      field.start = Math.min(start, field.text.length);
      field.end = Math.min(Math.max(start, end), field.text.length);
    }
    // An iPhone only tells of what its user selects.
    if (isAndroid && element.tag === focused)
      renderer.send(element.tag, 'topSelectionChange', metrics(field));
  }

  return {
    /** The field that takes what is typed. */
    focused: () => renderer.elements().find(({ tag }) => tag === focused),
    focus,
    blur,
    setTextAndSelection,
    fieldOf,
    /** Puts the caret behind that many characters, or selects all. */
    select(element: Drawn, start: number, end = start): void {
      const field = fieldOf(element);
      Object.assign(field, { start, end });
      renderer.send(element.tag, 'topSelectionChange', metrics(field), 1);
    },
    /** One character, or "Backspace". */
    pressKey(element: Drawn, key: string): void {
      const field = fieldOf(element);
      const { text, end, eventCount } = field;
      const isDeleting = key === 'Backspace';
      const start = isDeleting && field.start === end ? Math.max(0, end - 1) : field.start;
      renderer.send(element.tag, 'topKeyPress', { key, eventCount }, 1);
      const next = text.slice(0, start) + (isDeleting ? '' : key) + text.slice(end);
      if (next === text || next.length > (element.props.maxLength ?? Number.POSITIVE_INFINITY)) return;
      const caret = start + (isDeleting ? 0 : key.length);
      Object.assign(field, { text: next, start: caret, end: caret, eventCount: eventCount + 1 });
      renderer.send(element.tag, 'topChange', metrics(field), 1);
      renderer.send(element.tag, 'topSelectionChange', metrics(field), 1);
    },
  };
}
