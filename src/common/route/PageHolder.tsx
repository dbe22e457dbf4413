import { useEffect, useState, type ComponentType } from 'react';
import { State } from '#/common/store/State';
import { texts } from '#/common/texts';
import { AppEventEmitter } from '#/common/utils/AppEventEmitter';
import { FailState } from '#/common/views/widget/state/FailState';
import { LoadingState } from '#/common/views/widget/state/LoadingState';
import { PageState } from '#/common/views/widget/state/PageState';
import { StateContainer } from '#/common/views/widget/state/StateContainer';
import { isRecord } from '#/host/json';
import { ExitBar } from '#/navigator/ExitBar';
import type { ScreenProps } from '#/navigator/types';
import type { InitialData, InitialLoad } from './InitialLoad';

// A loaded page is never an empty one, whatever came with it.
const SOME_DATA = 'page';

export interface PageHolderProps<PageProps> {
  Page: ComponentType<PageProps>;
  /** Absent where the page needs nothing to start with. */
  initial?: InitialLoad;
  /** The screen's own properties, with the state and the dispatch of its store. */
  screen: ScreenProps;
}

/** Shows a page once its initial data is there, and until then how the loading goes. */
export function PageHolder<PageProps extends object>({ Page, initial, screen }: PageHolderProps<PageProps>) {
  const { loadState, data, retry } = useInitialData(initial);
  const params = screen.navigation.state.params ?? {};

  const renderPage = () => {
    const props = {
      _init: { ...(isRecord(params.route) ? params.route : {}), ...data },
      eventEmitter: AppEventEmitter,
      ...screen,
      ...params,
    };
    // What a page finds among its properties is agreed between it and whoever opens it.
    return <Page {...(props as object as PageProps)} />;
  };

  return (
    <StateContainer
      state={PageState.fromLoadState(params._init ? State.SUCCESS : loadState, SOME_DATA)}
      content={renderPage}
      loading={<Loading />}
      fail={<Failure retry={retry} />}
    />
  );
}

function Loading() {
  return (
    <>
      <ExitBar />
      <LoadingState {...texts.loadingState} />
    </>
  );
}

function Failure({ retry }: { retry: () => void }) {
  return (
    <>
      <ExitBar />
      <FailState {...texts.failState} action={retry} />
    </>
  );
}

interface Load {
  loadState: number;
  data?: InitialData;
  /** Awaited while it is there. */
  result?: Promise<InitialData>;
}

function useInitialData(initial: InitialLoad | undefined) {
  const [load, setLoad] = useState<Load>(() =>
    initial ? { loadState: State.LOADING, result: initial.result } : { loadState: State.SUCCESS },
  );

  useEffect(() => {
    let open = true;
    const settle = (settled: Load) => {
      if (open) setLoad(settled);
    };
    load.result?.then(
      (data) => settle({ loadState: State.SUCCESS, data }),
      () => settle({ loadState: State.FAIL }),
    );
    return () => {
      open = false;
    };
  }, [load]);

  const retry = () => setLoad({ loadState: State.LOADING, result: initial?.retry() });
  return { loadState: load.loadState, data: load.data, retry };
}
