/*
 * The native side of what a bundle draws. It keeps the tree of views in place of a screen, lays it out, tells
 * each view its place as a phone does, and hands on touches.
 */
import { layOut, MODAL, SCROLLS, type Box } from './layOut';
import type { Screen } from './screens';

export interface NativeView {
  tag: number;
  name: string;
  props: Readonly<Record<string, unknown>>;
  /** What the toolkit wants back with an event on this view. */
  handle: unknown;
  children: readonly NativeView[];
}

type Listener = (handle: unknown, event: string, payload: Record<string, unknown>) => void;
type Tell = (...numbers: number[]) => void;
type Place = readonly [x: number, y: number];

const TEXTS = ['RCTText', 'RCTVirtualText'];
// By which the toolkit knows that no event of a user is at work.
const DEFAULT_PRIORITY = 32;
// A shorter touch may end before a button has taken it.
const TOUCH_TIME = 150;

export class NativeViews {
  /** How many times the screen has changed. */
  drawn = 0;
  /** Where a screen reader was sent last, to read on. */
  readsFrom?: string;
  private roots: readonly NativeView[] = [];
  private laidOut?: { boxes: readonly Box[]; byTag: ReadonlyMap<number, Box> } | undefined;
  private readonly told = new Map<number, string>();
  private readonly scrolled = new Map<number, Place>();
  private closed: ReadonlySet<number> = new Set();
  /** What the page has changed past its own tree. */
  private readonly changes = new Map<number, NativeView['props']>();
  private tell: Listener = () => undefined;

  constructor(
    readonly screen: Screen,
    private readonly complain: (text: string) => void,
  ) {}

  /** What the toolkit calls to draw. */
  readonly manager = {
    createNode: (
      tag: number,
      name: string,
      _root: number,
      props: NativeView['props'] | null,
      handle: unknown,
    ): NativeView => ({ tag, name, props: props ?? {}, handle, children: [] }),
    // The new children follow, one by one.
    cloneNodeWithNewChildren: (view: NativeView) => ({ ...view, children: [] }),
    cloneNodeWithNewProps: (view: NativeView, props: NativeView['props']) => ({
      ...view,
      props: { ...view.props, ...props },
    }),
    cloneNodeWithNewChildrenAndProps: (view: NativeView, props: NativeView['props']) => ({
      ...view,
      children: [],
      props: { ...view.props, ...props },
    }),
    createChildSet: (): NativeView[] => [],
    appendChildToSet: (set: NativeView[], child: NativeView) => void set.push(child),
    appendChild: (parent: { children: NativeView[] }, child: NativeView) => {
      parent.children.push(child);
      return parent;
    },
    completeRoot: (_root: number, views: readonly NativeView[]) => this.show(views),
    registerEventHandler: (listener: Listener) => {
      this.tell = listener;
    },
    dispatchCommand: (view: NativeView, command: string, [x, y]: readonly number[]) => {
      if (command === 'scrollTo') this.scroll(view, [x ?? 0, y ?? 0]);
      if (command === 'scrollToEnd') this.scroll(view, [Infinity, Infinity]);
    },
    setIsJSResponder: () => undefined,
    sendAccessibilityEvent: (view: NativeView) => {
      this.readsFrom = textOf(view);
    },
    unstable_getCurrentEventPriority: () => DEFAULT_PRIORITY,
  };

  /** What the toolkit asks about views on the screen. */
  readonly places = {
    linkRootNode: () => null,
    isConnected: ({ tag }: NativeView) => this.layout.byTag.has(tag),
    measure: ({ tag }: NativeView, tell: Tell) => {
      const box = this.layout.byTag.get(tag);
      if (box) tell(box.x, box.y, box.width, box.height, ...this.placeOf(box));
    },
    measureInWindow: ({ tag }: NativeView, tell: Tell) => {
      const box = this.layout.byTag.get(tag);
      if (box) tell(...this.placeOf(box), box.width, box.height);
    },
    measureLayout: ({ tag }: NativeView, other: NativeView, fail: () => void, tell: Tell) => {
      const [box, from] = [this.layout.byTag.get(tag), this.layout.byTag.get(other.tag)];
      if (!box || !from) return fail();
      const [[x, y], [fromX, fromY]] = [this.placeOf(box), this.placeOf(from)];
      tell(x - fromX, y - fromY, box.width, box.height);
    },
    setNativeProps: ({ tag }: NativeView, props: NativeView['props']) => {
      this.changes.set(tag, { ...this.changes.get(tag), ...props });
      this.show(this.roots);
    },
  };

  /** Each text on the screen. */
  get texts(): string[] {
    return this.all()
      .filter(({ name }) => name === 'RCTText')
      .map(textOf);
  }

  /** The screen with the places of all views. */
  get boxes(): readonly Box[] {
    return this.layout.boxes;
  }

  /** Presses what says this, to the eye or to a screen reader, and tells where: at `at`, or else where it stands. */
  async press(text: string, at?: Place, time = TOUCH_TIME): Promise<Place> {
    const view = this.all().findLast(
      (candidate) =>
        candidate.props.accessibilityLabel === text ||
        (candidate.name === 'RCTText' && textOf(candidate) === text),
    );
    if (!view) throw new Error(`Nothing says “${text}” among: ${this.texts.join(', ')}`);
    const box = this.layout.byTag.get(view.tag);
    const [pageX, pageY] = at ?? (box ? this.placeOf(box) : [0, 0]);
    const touch = { identifier: 0, target: view.tag, pageX, pageY, locationX: 0, locationY: 0 };
    const send = (event: string, touches: unknown[]) =>
      this.tell(view.handle, event, {
        ...touch,
        timestamp: Date.now(),
        touches,
        changedTouches: [{ ...touch, timestamp: Date.now() }],
      });
    send('topTouchStart', [{ ...touch, timestamp: Date.now() }]);
    await new Promise((resolve) => setTimeout(resolve, time));
    send('topTouchEnd', []);
    return [pageX, pageY];
  }

  /** Clicks each button that says this, as a keyboard can on Android: the focus also reaches what is covered. */
  clickAll(text: string) {
    const buttons = this.all().filter((view) => view.props.onClick && textOf(view) === text);
    for (const { tag, handle } of buttons) this.tell(handle, 'topClick', { target: tag });
  }

  /** How far a view's content can move to the left and up. */
  scrollRange = ({ view, children, width, height }: Box): Place => {
    const content = children.at(-1);
    if (!SCROLLS.includes(view.name) || !content) return [0, 0];
    return [Math.max(0, content.width - width), Math.max(0, content.height - height)];
  };

  /** How far it has moved. */
  scrollOf = (box: Box): Place => {
    const { view } = box;
    const [mostX, mostY] = this.scrollRange(box);
    const within = ([x, y]: Place): Place => [
      Math.max(0, Math.min(x, mostX)),
      Math.max(0, Math.min(y, mostY)),
    ];
    const scrolled = this.scrolled.get(view.tag);
    if (scrolled) return within(scrolled);
    const { x = 0, y = 0 } = (view.props.contentOffset ?? {}) as { x?: number; y?: number };
    const { os, rtl } = this.screen;
    // iOS counts from where the content begins, and may leave a gap behind its end.
    if (os === 'ios') return [rtl ? mostX - x : x, y];
    // From right to left, a row of Android just shows its right end.
    return within([rtl ? mostX : x, y]);
  };

  private scroll({ tag, handle }: NativeView, place: Place) {
    this.scrolled.set(tag, place);
    this.drawn++;
    setTimeout(() => {
      const box = this.layout.byTag.get(tag);
      const content = box?.children.at(-1);
      if (!box || !content) return;
      const [x, y] = this.scrollOf(box);
      const payload = {
        target: tag,
        contentOffset: { x, y },
        contentSize: { width: content.width, height: content.height },
        layoutMeasurement: { width: box.width, height: box.height },
      };
      this.tell(handle, 'topScroll', payload);
      this.tell(handle, 'topMomentumScrollEnd', payload);
    }, 0);
  }

  private show(views: readonly NativeView[]) {
    this.roots = views;
    this.drawn++;
    this.laidOut = undefined;
    for (const view of this.all()) {
      const bare = TEXTS.includes(view.name) ? [] : view.children.filter(({ name }) => name === 'RCTRawText');
      for (const text of bare) this.complain(`“${textOf(text)}” stands in a ${view.name}, not in a text`);
    }
    // An iPhone tells when a window has left: until then the page keeps it.
    const closed = this.all().filter(({ name, props }) => name === MODAL && props.visible === false);
    for (const { tag, handle } of closed) {
      if (!this.closed.has(tag)) setTimeout(() => this.tell(handle, 'topDismiss', { target: tag }), 0);
    }
    this.closed = new Set(closed.map(({ tag }) => tag));
    // All news go out at once, so that the page draws them together.
    setTimeout(() => {
      for (const box of this.layout.byTag.values()) this.tellPlace(box);
    }, 0);
  }

  private tellPlace({ view, x, y, width, height }: Box) {
    const layout = { x, y, width, height };
    const news = JSON.stringify(layout);
    if (!view.props.onLayout || this.told.get(view.tag) === news) return;
    this.told.set(view.tag, news);
    this.tell(view.handle, 'topLayout', { target: view.tag, layout });
  }

  /** Made when somebody wants to know, because a page draws more often than that. */
  private get layout() {
    if (this.laidOut) return this.laidOut;
    const changed = (view: NativeView): NativeView => ({
      ...view,
      props: { ...view.props, ...this.changes.get(view.tag) },
      children: view.children.map(changed),
    });
    const boxes = layOut(this.roots.map(changed), this.screen);
    const entries = (box: Box): [number, Box][] => [[box.view.tag, box], ...box.children.flatMap(entries)];
    this.laidOut = { boxes, byTag: new Map(boxes.flatMap(entries)) };
    return this.laidOut;
  }

  private placeOf(box: Box): Place {
    if (!box.parent || box.view.name === MODAL) return [box.x, box.y];
    const [x, y] = this.placeOf(box.parent);
    const [scrollX, scrollY] = this.scrollOf(box.parent);
    const [movedX, movedY] = box.moved;
    return [x + box.x + movedX - scrollX, y + box.y + movedY - scrollY];
  }

  private all(views = this.roots, found: NativeView[] = []): readonly NativeView[] {
    for (const view of views) {
      found.push(view);
      this.all(view.children, found);
    }
    return found;
  }
}

export function textOf(view: NativeView): string {
  return view.name === 'RCTRawText' ? String(view.props.text) : view.children.map(textOf).join('');
}
