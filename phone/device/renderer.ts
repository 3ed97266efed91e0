// The native side of React's drawings: keeps the tree of the last commit, and sends events.
import { behind, putBehind } from './behind';
import { type Loose, quiet, type Realm } from './realm';

/**
 * What all versions of one element share. `latest` is the handle made last, which may not be
 * committed yet.
 */
type Family = { tag: number; name: string; instance: Loose; latest?: object };
/**
 * One version of an element. New properties make a new version, but children are appended to the
 * list in place.
 */
type State = { family: Family; props: Record<string, Loose>; children: object[] };

/** An element as it is drawn. */
export type Drawn = {
  tag: number;
  name: string;
  /** React's own record of it. */
  instance: Loose;
  props: Record<string, Loose>;
  parent?: Drawn;
  children: Drawn[];
  /** All that it says. */
  readonly text: string;
};

export type Renderer = ReturnType<typeof createRenderer>;

type Options = {
  main: Realm & { run: (callback: () => unknown) => unknown };
  window: { width: number; height: number };
  /** Hears of each event before the application does. */
  onEvent: (name: string, tag: number, event: object) => void;
  /** Carries out what the application tells an element to do. */
  onCommand: (element: Drawn, name: string, args: Loose[]) => void;
  report: (kind: string, text: string) => void;
};

export function createRenderer({ main, window, onEvent, onCommand, report }: Options) {
  const roots = new Map<number, object[]>();
  // React itself holds what is drawn; what it has dropped must go.
  const families = new Map<number, WeakRef<Family>>();
  // Undefined for an unknown tag, and once the family has been collected.
  const familyOf = (tag: number) => families.get(tag)?.deref();
  // Elements created with an onLayout that have not been told their size yet.
  const unplaced = new Set<number>();
  let dispatch: (instance: Loose, name: string, event: object) => void;
  let priority = 0;
  let lastCommit = 0;
  /** What was last read of the tree, until it changes. */
  let drawn: Drawn[] | undefined;

  // The handle is what React holds. It leads to the family and so keeps it alive, as the map above
  // does not.
  function make(family: Family, props: State['props'], children: object[]): object {
    const handle = new main.global.Object();
    putBehind(handle, { family, props, children });
    family.latest = handle;
    return handle;
  }
  // New properties are laid over the old ones. Without given children the list is copied, because
  // appendChild would otherwise change the version that is still on the screen.
  function clone(handle: object, props: State['props'] = {}, children?: object[]): object {
    const node: State = behind(handle);
    return make(node.family, { ...node.props, ...props }, children ?? node.children.slice());
  }
  // Takes a node's own handle, or a public instance, whose node is reached through React's fiber.
  const stateOf = (handle: Loose): State =>
    behind(handle) ?? behind(handle.__internalInstanceHandle.stateNode.node);

  /** No real layout, which the unit tests check: each box has the size that it asks for, or a plausible one. */
  function measure(handle: Loose) {
    const { props, family } = stateOf(handle);
    const sizeOf = (value: unknown, usual: number) => (typeof value === 'number' ? value : usual);
    // A box without a numeric height fills the window if it scrolls, is a screen or has flex, and
    // is 50 high otherwise. A plain view with a width of 100 and no flex measures 100 by 50.
    const height = /Scroll|Screen/.test(family.name) || props.flex ? window.height : 50;
    return { x: 0, y: 0, width: sizeOf(props.width, window.width), height: sizeOf(props.height, height) };
  }

  // The worklets hear of "topScroll" as "onScroll", and before React does. The priority holds only
  // while the event is dispatched, when React asks for it. As run catches what a handler throws,
  // it is reset after a failure too.
  function send(tag: number, name: string, payload = {}, level = 0): void {
    const event = { target: tag, ...payload };
    onEvent(name.replace('top', 'on'), tag, event);
    priority = level;
    main.run(() => dispatch(familyOf(tag)!.instance, name, main.copy(event)));
    priority = 0;
  }

  const measuring = {
    measure(handle: Loose, tell: (...sizes: number[]) => void) {
      const { width, height } = measure(handle);
      tell(0, 0, width, height, 0, 0);
    },
    measureInWindow(handle: Loose, tell: (...sizes: number[]) => void) {
      const { width, height } = measure(handle);
      tell(0, 0, width, height);
    },
  };

  const manager = quiet({
    ...measuring,
    unstable_DefaultEventPriority: 0,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 2,
    unstable_IdleEventPriority: 3,
    unstable_getCurrentEventPriority: () => priority,
    registerEventHandler(handler: typeof dispatch) {
      dispatch = handler;
    },
    createNode(tag: number, name: string, _rootTag: number, props: State['props'], instance: Loose) {
      const family = { tag, name, instance };
      families.set(tag, new WeakRef(family));
      // The size is told once, after the commit that follows.
      if (props?.onLayout) unplaced.add(tag);
      return make(family, { ...props }, []);
    },
    cloneNode: (handle: object) => clone(handle),
    cloneNodeWithNewChildren: (handle: object) => clone(handle, {}, []),
    cloneNodeWithNewProps: (handle: object, props: State['props']) => clone(handle, props),
    cloneNodeWithNewChildrenAndProps: (handle: object, props: State['props']) => clone(handle, props, []),
    createChildSet: () => new main.global.Array(),
    appendChild(parent: object, child: object) {
      const { family, children }: State = behind(parent);
      // This changes the parent's own list, which works because each clone has a list of its own.
      children.push(child);
      const { family: own, props }: State = behind(child);
      // Raw text may only stand in an element whose name ends in "Text": RCTText passes, RCTView
      // is reported.
      if (own.name === 'RCTRawText' && !/Text$/.test(family.name)) {
        report('text', `"${props.text}" is not shown: it stands in no text.`);
      }
      return parent;
    },
    appendChildToSet: (set: object[], child: object) => set.push(child),
    // The set replaces the root's whole tree, so what was read of the old one is thrown away.
    completeRoot(rootTag: number, set: object[]) {
      roots.set(rootTag, Array.from(set));
      lastCommit = performance.now();
      drawn = undefined;
      setImmediate(() => {
        const tags = [...unplaced];
        // Emptied before sending, because a layout handler may draw anew and add elements for the
        // next round.
        unplaced.clear();
        for (const tag of tags) send(tag, 'topLayout', { layout: measure(familyOf(tag)!.latest) });
      });
    },
    dispatchCommand(handle: Loose, name: string, args: Loose[]) {
      const { latest } = stateOf(handle).family;
      // Carried out once the calling code has finished. The element is read on its own, so it has
      // no parent.
      setImmediate(() => onCommand(read(latest!), name, args));
    },
    findShadowNodeByTag_DEPRECATED: (tag: number) => familyOf(tag)?.latest ?? null,
  });
  /** The same for React Native's imitation of a browser's elements. */
  const dom = {
    ...measuring,
    linkRootNode: (tag: number, instance: Loose) => make({ tag, name: 'root', instance }, {}, []),
  };

  function read(handle: object, parent?: Drawn): Drawn {
    const { family, props, children }: State = behind(handle);
    const { tag, name, instance } = family;
    const element: Drawn = {
      tag,
      name,
      instance,
      props,
      parent,
      children: [],
      // Worked out when asked for, since the children are filled in below. An element's own text
      // comes first; otherwise "Total " and "5" beneath it read "Total 5".
      get text() {
        return props.text ?? this.children.map(({ text }) => text).join('');
      },
    };
    // An element that is not displayed stays in the tree itself, but nothing beneath it is read.
    if (props.display !== 'none') element.children = children.map((child) => read(child, element));
    return element;
  }

  function readAll(): Drawn[] {
    const found: Drawn[] = [];
    // A parent comes before its children and siblings keep their order, so a search from the end
    // meets the frontmost and innermost first.
    const add = (element: Drawn) => {
      found.push(element);
      element.children.forEach(add);
    };
    for (const handle of [...roots.values()].flat()) add(read(handle));
    return found;
  }

  return {
    manager,
    dom,
    measure,
    measureTag: (tag: number) => measure(familyOf(tag)!.latest),
    send,
    /** All elements that are drawn, the frontmost last. */
    elements(): Drawn[] {
      // Callers share this array until the next commit, so they must not change it.
      drawn ??= readAll();
      return drawn;
    },
    /** How many milliseconds ago something was drawn. */
    restsFor: () => performance.now() - lastCommit,
  };
}
