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

// The browser lays out more kindly than a phone: what is narrow there can have no width at all on a phone. This lays a
// drawn tree out with the engine that phones use, and finds the texts that nobody could read.

type Yoga = Awaited<ReturnType<typeof loadYoga>>;
type YogaNode = ReturnType<Yoga['Node']['create']>;
type Style = Record<string, unknown>;
type Placed = { node: YogaNode; text?: string; canScroll: boolean; children: Placed[] };

/** The window that the tests pretend, to which all measures are scaled. */
const WINDOW = { width: 750, height: 1334 };
/** Of a letter, by its size. */
const LETTER = 0.5;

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

function build(yogaEngine: Yoga, tree: ReactTestRendererJSON, contentStyle?: Style): Placed {
  const config = yogaEngine.Config.create();
  config.setErrata(Errata.All);
  const node = yogaEngine.Node.create(config);
  const { type, props } = tree;
  const canScroll = type === 'RCTScrollView';
  if (canScroll) applyStyle(node, { flexGrow: 1, flexShrink: 1, overflow: 'scroll' });
  const isRow = canScroll && Boolean(props.horizontal);
  if (isRow) node.setFlexDirection(FlexDirection.Row);
  applyStyle(node, { ...StyleSheet.flatten(props.style), ...contentStyle });

  if (type === 'Text') {
    const text = readText(tree);
    const size = findFontSize(tree);
    const length = Math.max(...text.split('\n').map((line) => line.length)) * size * LETTER;
    node.setMeasureFunc((width, mode) => {
      const room = mode === MeasureMode.Undefined ? length : Math.min(width, length);
      return { width: room, height: size * 1.5 * Math.max(1, Math.ceil(length / Math.max(room, 1))) };
    });
    return { node, text: text.trim(), canScroll, children: [] };
  }
  const children = (tree.children ?? []).flatMap((child) =>
    typeof child === 'string' || /^RNSVG/.test(child.type)
      ? []
      : [build(yogaEngine, child, canScroll ? StyleSheet.flatten(props.contentContainerStyle) : undefined)],
  );
  if (isRow) for (const child of children) child.node.setFlexDirection(FlexDirection.Row);
  children.forEach((child, index) => {
    node.insertChild(child.node, index);
  });
  return { node, canScroll: isRow, children };
}

function findLost({ node, text, canScroll, children }: Placed, left = 0, isScrolling = false): string[] {
  const { left: own, width } = node.getComputedLayout();
  const x = left + own;
  if (node.getDisplay() === Display.None) return [];
  if (text !== undefined) {
    if (!text) return [];
    if (width < 1) return [`"${text}" gets no width`];
    return !isScrolling && x + width > WINDOW.width + 1 ? [`"${text}" stands beyond the right edge`] : [];
  }
  return children.flatMap((child) => findLost(child, x, isScrolling || canScroll));
}

/** The texts of a drawn tree that a phone would show without any width, or beyond its right edge. */
export async function findLostTexts(
  tree: ReactTestRendererJSON | ReactTestRendererJSON[],
): Promise<string[]> {
  yoga ??= loadYoga();
  const engine = await yoga;
  const root = engine.Node.create();
  const placed = [tree].flat().map((each) => build(engine, each));
  placed.forEach(({ node }, index) => {
    root.insertChild(node, index);
  });
  root.calculateLayout(WINDOW.width, WINDOW.height, Direction.LTR);
  const lost = placed.flatMap((each) => findLost(each));
  root.freeRecursive();
  return lost;
}
