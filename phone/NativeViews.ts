/*
 * The native side of what a bundle draws. It keeps the tree of views in place of a screen, tells each view its
 * size as a phone does, and hands on touches.
 */

interface NativeView {
  tag: number;
  name: string;
  props: Readonly<Record<string, unknown>>;
  /** What the toolkit wants back with an event on this view. */
  handle: unknown;
  children: readonly NativeView[];
}

type Listener = (handle: unknown, event: string, payload: Record<string, unknown>) => void;

const TEXTS = ['RCTText', 'RCTVirtualText'];
const FRAME = { x: 0, y: 0, width: 390, height: 700 };
// By which the toolkit knows that no event of a user is at work.
const DEFAULT_PRIORITY = 32;
// A shorter touch may end before a button has taken it.
const TOUCH_TIME = 150;

export class NativeViews {
  drawnAt = 0;
  private roots: readonly NativeView[] = [];
  private readonly measured = new Set<number>();
  private tell: Listener = () => undefined;

  constructor(private readonly complain: (text: string) => void) {}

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
    dispatchCommand: () => undefined,
    setIsJSResponder: () => undefined,
    unstable_getCurrentEventPriority: () => DEFAULT_PRIORITY,
  };

  /** Each text on the screen. */
  get texts(): string[] {
    return this.all()
      .filter(({ name }) => name === 'RCTText')
      .map(textOf);
  }

  async press(text: string) {
    const view = this.all().find((candidate) => candidate.name === 'RCTText' && textOf(candidate) === text);
    if (!view) throw new Error(`Nothing says “${text}” among: ${this.texts.join(', ')}`);
    const touch = { identifier: 0, target: view.tag, pageX: 20, pageY: 60, locationX: 5, locationY: 5 };
    const send = (event: string, touches: unknown[]) =>
      this.tell(view.handle, event, {
        ...touch,
        timestamp: Date.now(),
        touches,
        changedTouches: [{ ...touch, timestamp: Date.now() }],
      });
    send('topTouchStart', [{ ...touch, timestamp: Date.now() }]);
    await new Promise((resolve) => setTimeout(resolve, TOUCH_TIME));
    send('topTouchEnd', []);
  }

  private show(views: readonly NativeView[]) {
    this.roots = views;
    this.drawnAt = Date.now();
    for (const view of this.all()) {
      const bare = TEXTS.includes(view.name) ? [] : view.children.filter(({ name }) => name === 'RCTRawText');
      for (const text of bare) this.complain(`“${textOf(text)}” stands in a ${view.name}, not in a text`);
      if (!view.props.onLayout || this.measured.has(view.tag)) continue;
      this.measured.add(view.tag);
      setTimeout(() => this.tell(view.handle, 'topLayout', { target: view.tag, layout: FRAME }), 0);
    }
  }

  private all(views = this.roots): NativeView[] {
    return views.flatMap((view) => [view, ...this.all(view.children)]);
  }
}

function textOf(view: NativeView): string {
  return view.name === 'RCTRawText' ? String(view.props.text) : view.children.map(textOf).join('');
}
