import hoistStatics from 'hoist-non-react-statics';
import { memo, useCallback, useSyncExternalStore, type ComponentType } from 'react';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { BaseScreen } from '#/common/views/pages/BaseScreen';
import type { ScreenClass, ScreenProps } from '#/navigator/types';
import { InitialLoad, type InitialSource } from './InitialLoad';
import { PageHolder } from './PageHolder';

class Builder<PageProps extends object> {
  private initial?: InitialLoad;
  private storeObj?: Store;

  constructor(
    private readonly Page: ComponentType<PageProps>,
    private readonly screenName: string,
  ) {}

  /**
   * Makes the screen wait for what the page starts with; `false` shows the page at once. A promise that fails
   * stays failed: give the operation that makes it, and the screen's button can try again.
   */
  init(initPromise: InitialSource | boolean): this {
    if (initPromise === true) console.warn('initPromise is empty');
    else this.initial = initPromise ? new InitialLoad(initPromise) : undefined;
    return this;
  }

  /** The page gets every entry of the store's state as a property, and `dispatch`. */
  store(storeObj: Store): this {
    this.storeObj = storeObj;
    return this;
  }

  create(): ScreenClass {
    const { Page, screenName, initial, storeObj } = this;
    const Holder = (screen: ScreenProps) => <PageHolder Page={Page} initial={initial} screen={screen} />;
    // Draws again when its store changes, and not with each screen above it.
    const StoreHolder = memo(({ store, ...screen }: ScreenProps & { store: Store<object> }) => {
      const listen = useCallback((tell: () => void) => store.subscribe(tell), [store]);
      const state = useSyncExternalStore(listen, () => store.getState());
      return <Holder {...screen} {...state} {...{ dispatch: store.dispatch }} />;
    });

    class Screen extends BaseScreen {
      static screenName = screenName;

      override render() {
        if (!storeObj) return <Holder {...this.props} />;
        return (
          <Provider store={storeObj}>
            <StoreHolder {...this.props} store={storeObj} />
          </Provider>
        );
      }
    }
    return hoistStatics(Screen, Page);
  }
}

interface ScreenBuilder {
  <PageProps extends object>(Page: ComponentType<PageProps>, screenName: string): Builder<PageProps>;
  new <PageProps extends object>(Page: ComponentType<PageProps>, screenName: string): Builder<PageProps>;
}

/** Turns a page into a screen class: `ScreenBuilder(Page, name).init(load).store(store).create()`. */
export const ScreenBuilder = function <PageProps extends object>(
  Page: ComponentType<PageProps>,
  screenName: string,
) {
  return new Builder(Page, screenName);
  // The language has no type for a function that can also be called with `new`.
} as unknown as ScreenBuilder;

/** The screen of a page that starts with nothing and has no store. */
export function createScreen<PageProps extends object>(Page: ComponentType<PageProps>, screenName: string) {
  return ScreenBuilder(Page, screenName).create();
}
