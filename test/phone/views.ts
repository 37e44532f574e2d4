import type {Realm} from './realm';

type Props = Record<string, unknown>;

/** A native view. React never changes one: it makes another with the same tag. */
export type View = {tag: number; kind: string; props: Props; children: View[]; handle: unknown};

type Hear = (handle: unknown, event: string, payload: unknown) => void;

export const SCREEN = {width: 392, height: 816};

/** The native half of the renderer. It draws nothing: it keeps the tree of views, and tells React of sizes and touches. */
export const createViews = (realm: Realm, later: (act: () => void) => void) => {
  let root: View[] = [];
  let hear: Hear = () => undefined;
  const measured = new Set<number>();

  const tell = (view: View, event: string, payload: Props = {}) =>
    hear(view.handle, event, realm.give({...payload, target: view.tag}));

  /** Each view hears of its size once. */
  const tellSizes = () => {
    for (const view of allOf(root)) {
      if (!view.props.onLayout || measured.has(view.tag)) continue;
      measured.add(view.tag);
      const [width, height] = sizeOf(view);
      later(() => tell(view, 'topLayout', {layout: {x: 0, y: 0, width, height}}));
    }
  };

  const sizes = {
    measure: (view: View, done: (...sizes: number[]) => void) => done(0, 0, ...sizeOf(view), 0, 0),
    measureInWindow: (view: View, done: (...sizes: number[]) => void) => done(0, 0, ...sizeOf(view)),
  };

  /** `nativeFabricUIManager`, as much of it as the app's pages ask for. */
  const manager = {
    ...sizes,
    createNode: (tag: number, kind: string, _surface: number, props: Props, handle: unknown): View => ({
      tag,
      kind,
      props: {...props}, // there may be none
      handle,
      children: [],
    }),
    cloneNodeWithNewChildren: (view: View) => ({...view, children: []}),
    cloneNodeWithNewProps: (view: View, props: Props) => ({...view, props: {...view.props, ...props}}),
    cloneNodeWithNewChildrenAndProps: (view: View, props: Props) => ({
      ...view,
      props: {...view.props, ...props},
      children: [],
    }),
    createChildSet: () => [],
    appendChild: (parent: View, child: View) => void parent.children.push(child),
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    completeRoot: (_surface: number, set: View[]) => {
      root = set;
      tellSizes();
    },
    registerEventHandler: (given: Hear) => {
      hear = given;
    },
    setIsJSResponder: () => undefined,
    dispatchCommand: () => undefined,
  };

  return {manager, sizes, tell, onTop: () => [...allOf(root, topOf)]};
};

export function* allOf(views: View[], childrenOf = (view: View) => view.children): Generator<View> {
  for (const view of views) {
    yield view;
    yield* allOf(childrenOf(view), childrenOf);
  }
}

/** Of a stack of screens a person sees the last. */
const topOf = ({kind, children}: View) => (kind === 'RNSScreenStack' ? children.slice(-1) : children);

/** Nothing is laid out here: what names no size is as large as the screen. */
const sizeOf = ({props: {width, height}}: View): [number, number] => [
  typeof width === 'number' ? width : SCREEN.width,
  typeof height === 'number' ? height : SCREEN.height,
];
