import { StyleSheet } from 'react-native';
import type { ReactTestRendererJSON, ReactTestRendererNode } from 'react-test-renderer';
import {
  Align,
  Direction,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  loadYoga,
  MeasureMode,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout/load';

// The browser lays out more kindly than a phone: what is narrow there can have no width at all on a phone, a page may
// end above its last lines, and no keyboard covers it. This lays a drawn tree out with the engine that phones use, and
// finds the texts that nobody could read, and the fields that nobody could see while typing in them.

type Yoga = Awaited<ReturnType<typeof loadYoga>>;
type YogaNode = ReturnType<Yoga['Node']['create']>;
type Style = Record<string, unknown>;
type Placed = {
  node: YogaNode;
  text?: string;
  /** The name of a field to type in. */
  field?: string;
  scroll?: 'sideways' | 'down';
  /** What can be scrolled beyond the content. */
  inset: number;
  style: Style;
  children: Placed[];
};
/** Where a box stands, how far the boxes around it can be scrolled, and where the first of them ends. */
type Place = { left: number; top: number; canScrollAside: boolean; scrollDown: number; end: number };

/** The window that the tests pretend, to which all measures are scaled. */
const WINDOW = { width: 750, height: 1334 };
/** What the keyboard covers of it: 260 points of an iPhone SE. */
export const KEYBOARD_HEIGHT = 520;
/** Of a letter, by its size. */
const LETTER = 0.5;
const LINE = 1.5;

let yoga: Promise<Yoga> | undefined;

const KEYWORDS: Record<string, [setter: string, values: Record<string, number>]> = {
  alignContent: ['setAlignContent', Align as never],
  alignItems: ['setAlignItems', Align as never],
  alignSelf: ['setAlignSelf', Align as never],
  justifyContent: ['setJustifyContent', Justify as never],
  flexDirection: ['setFlexDirection', FlexDirection as never],
  flexWrap: ['setFlexWrap', Wrap as never],
  overflow: ['setOverflow', Overflow as never],
  display: ['setDisplay', Display as never],
  position: ['setPositionType', PositionType as never],
};
const NUMBERS = ['width', 'height', 'minWidth', 'maxWidth', 'minHeight', 'maxHeight', 'flex', 'flexGrow'];
const MORE_NUMBERS = ['flexShrink', 'flexBasis', 'aspectRatio'];
const EDGES = { '': Edge.All, Horizontal: Edge.Horizontal, Vertical: Edge.Vertical, Top: Edge.Top } as const;
const SIDES = { Bottom: Edge.Bottom, Left: Edge.Left, Right: Edge.Right, Start: Edge.Start, End: Edge.End };
const GUTTERS = { gap: Gutter.All, rowGap: Gutter.Row, columnGap: Gutter.Column };

const isSize = (value: unknown) => typeof value === 'number' || /^(auto|-?[\d.]+%)$/.test(String(value));

function applyStyle(node: YogaNode, style: Style): void {
  const target = node as unknown as Record<string, (...args: unknown[]) => void>;
  const set = (setter: string, ...args: unknown[]) => isSize(args.at(-1)) && target[setter]?.(...args);
  for (const [name, [setter, values]] of Object.entries(KEYWORDS)) {
    const key = String(style[name] ?? '').replace(/(^|-)(\w)/g, (_, __, letter) => letter.toUpperCase());
    if (key in values) target[setter](values[key]);
  }
  for (const name of [...NUMBERS, ...MORE_NUMBERS]) {
    set(`set${name[0].toUpperCase()}${name.slice(1)}`, style[name]);
  }
  for (const [name, edge] of Object.entries({ ...EDGES, ...SIDES })) {
    set('setMargin', edge, style[`margin${name}`]);
    set('setPadding', edge, style[`padding${name}`]);
    set('setBorder', edge, style[`border${name}Width`]);
    if (name) set('setPosition', edge, style[name.toLowerCase()]);
  }
  if (style.inset !== undefined) set('setPosition', Edge.All, style.inset);
  for (const [name, gutter] of Object.entries(GUTTERS)) set('setGap', gutter, style[name]);
}

const readText = (tree: ReactTestRendererNode): string =>
  typeof tree === 'string' ? tree : (tree.children ?? []).map(readText).join('');

function findFontSize({ props, children }: ReactTestRendererJSON): number {
  const { fontSize } = StyleSheet.flatten(props.style) ?? {};
  const inner = (children ?? []).flatMap((child) => (typeof child === 'string' ? [] : [findFontSize(child)]));
  return Math.max(fontSize ?? 0, ...inner) || 14;
}

function build(yogaEngine: Yoga, tree: ReactTestRendererJSON, letters: number, contentStyle?: Style): Placed {
  const config = yogaEngine.Config.create();
  config.setErrata(Errata.All);
  const node = yogaEngine.Node.create(config);
  const { type, props } = tree;
  const isScrollView = type === 'RCTScrollView';
  if (isScrollView) applyStyle(node, { flexGrow: 1, flexShrink: 1, overflow: 'scroll' });
  const isRow = isScrollView && Boolean(props.horizontal);
  if (isRow) node.setFlexDirection(FlexDirection.Row);
  const style = { ...StyleSheet.flatten(props.style), ...contentStyle };
  applyStyle(node, style);

  if (type === 'Text') {
    const text = readText(tree);
    const size = findFontSize(tree) * letters;
    const length = Math.max(...text.split('\n').map((line) => line.length)) * size * LETTER;
    node.setMeasureFunc((width, mode, height, heightMode) => {
      const room = mode === MeasureMode.Undefined ? length : Math.min(width, length);
      const wanted = size * LINE * Math.max(1, Math.ceil(length / Math.max(room, 1)));
      return {
        width: room,
        height: heightMode === MeasureMode.Undefined ? wanted : Math.min(height, wanted),
      };
    });
    return { node, text: text.trim(), inset: 0, style, children: [] };
  }
  if (type === 'TextInput') {
    const height = findFontSize(tree) * LINE;
    node.setMeasureFunc((width) => ({ width, height }));
    const name = String(props['aria-label'] ?? props.accessibilityLabel ?? props.testID);
    return { node, field: props.editable === false ? undefined : name, inset: 0, style, children: [] };
  }
  const children = (tree.children ?? []).flatMap((child) =>
    typeof child === 'string' || /^RNSVG(?!SvgView)/.test(child.type)
      ? []
      : [
          build(
            yogaEngine,
            child,
            letters,
            isScrollView ? StyleSheet.flatten(props.contentContainerStyle) : undefined,
          ),
        ],
  );
  if (isRow) for (const child of children) child.node.setFlexDirection(FlexDirection.Row);
  children.forEach((child, index) => {
    node.insertChild(child.node, index);
  });
  const isStill = !isScrollView || props.scrollEnabled === false;
  const scroll = isRow ? 'sideways' : isStill ? undefined : 'down';
  return { node, scroll, inset: props.contentInset?.bottom ?? 0, style, children };
}

const isClipping = ({ overflow }: Style) => /hidden|scroll/.test(String(overflow));

function findFaults({ node, text, field, scroll, inset, style, children }: Placed, around: Place): string[] {
  const { left, top, width, height } = node.getComputedLayout();
  const place = { ...around, left: around.left + left, top: around.top + top };
  if (node.getDisplay() === Display.None) return [];
  if (text !== undefined) {
    if (!text) return [];
    if (width < 1) return [`"${text}" gets no width`];
    if (height < 1) return [`"${text}" gets no height`];
    if (place.top - around.scrollDown >= around.end) {
      return [`"${text}" stands below the end of the page`];
    }
    const isLost = !around.canScrollAside && place.left + width > WINDOW.width + 1;
    return isLost ? [`"${text}" stands beyond the right edge`] : [];
  }
  if (field !== undefined) {
    // Fields reach further down than they show.
    const line = place.top + height - node.getComputedPadding(Edge.Bottom);
    const isCovered = line - around.scrollDown > WINDOW.height - KEYBOARD_HEIGHT;
    return isCovered ? [`"${field}" is covered by the keyboard`] : [];
  }
  if (scroll === 'sideways') place.canScrollAside = true;
  if (scroll === 'down') {
    const content = Math.max(0, ...children.map((child) => child.node.getComputedHeight()));
    place.scrollDown += Math.max(0, content + inset - height);
  }
  if (!scroll && isClipping(style)) {
    // An accordion's box, the only one that scrolls without being a scroll view, opens as far as its content needs.
    const canOpen = style.overflow === 'scroll';
    const end = place.top + height - place.scrollDown;
    place.end = canOpen ? Number.POSITIVE_INFINITY : Math.min(place.end, end);
  }
  return children.flatMap((child) => findFaults(child, place));
}

type Area = { left: number; top: number; right: number; bottom: number };
type Painted = { text: string; area: Area }[];

const meet = (one: Area, other: Area): Area => ({
  left: Math.max(one.left, other.left),
  top: Math.max(one.top, other.top),
  right: Math.min(one.right, other.right),
  bottom: Math.min(one.bottom, other.bottom),
});
/** Lines are a little higher than their letters. */
const isSeen = ({ left, top, right, bottom }: Area) => right - left > 8 && bottom - top > 8;

/** Paints one box after the other, and finds the texts that come to lie on others. A colour hides what lies beneath it. */
function findOverlaps(
  { node, text, style, scroll, children }: Placed,
  around: Area,
  clip: Area,
  painted: Painted,
): string[] {
  if (node.getDisplay() === Display.None || style.opacity === 0) return [];
  const layout = node.getComputedLayout();
  const moves: Style[] = Array.isArray(style.transform) ? style.transform : [];
  const sum = (way: string) => moves.reduce((total, move) => total + (Number(move[way]) || 0), 0);
  const left = around.left + layout.left + sum('translateX');
  const top = around.top + layout.top + sum('translateY');
  const box = { left, top, right: left + layout.width, bottom: top + layout.height };
  if (text) {
    const lines = { ...box, top: top + node.getComputedPadding(Edge.Top) };
    const area = meet(lines, clip);
    const hidden = painted.filter((other) => isSeen(meet(other.area, area)));
    painted.push({ text, area });
    return hidden.map((other) => `"${text}" lies on "${other.text}"`);
  }
  const area = meet(box, clip);
  if (!/^(undefined|transparent)$|, *0\)$/.test(String(style.backgroundColor))) {
    painted.splice(0, painted.length, ...painted.filter((other) => !isSeen(meet(other.area, area))));
  }
  return [...children]
    .sort((one, other) => Number(one.style.zIndex ?? 0) - Number(other.style.zIndex ?? 0))
    .flatMap((child) => findOverlaps(child, box, scroll || isClipping(style) ? area : clip, painted));
}

/**
 * The texts of a drawn tree that a phone would show without any size, outside the page or over another text, and its
 * covered fields. `letters` tells how much larger than usual the user wants them.
 */
export async function findLayoutFaults(
  tree: ReactTestRendererJSON | ReactTestRendererJSON[],
  letters = 1,
): Promise<string[]> {
  yoga ??= loadYoga();
  const engine = await yoga;
  const root = engine.Node.create();
  const placed = [tree].flat().map((each) => build(engine, each, letters));
  placed.forEach(({ node }, index) => {
    root.insertChild(node, index);
  });
  root.calculateLayout(WINDOW.width, WINDOW.height, Direction.LTR);
  const start = { left: 0, top: 0, canScrollAside: false, scrollDown: 0, end: WINDOW.height };
  const page = { left: 0, top: 0, right: WINDOW.width, bottom: WINDOW.height };
  const painted: Painted = [];
  const faults = placed.flatMap((each) => [
    ...findFaults(each, start),
    ...findOverlaps(each, page, page, painted),
  ]);
  root.freeRecursive();
  return faults;
}
