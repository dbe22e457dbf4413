import { CommonStateComponentNew, type CommonStateProps } from './CommonStateComponentNew';
import { EmptyComponent } from './stateViews';

export {
  COMMON_STATE_CONTENT,
  COMMON_STATE_EMPTY,
  COMMON_STATE_LOAD_FAIL,
  COMMON_STATE_LOADING,
} from './CommonStateComponentNew';

const renderNothing = () => <EmptyComponent />;

/** For pages that draw their content themselves: a load that succeeded and still ends here brought nothing. */
export function CommonStateComponent(props: CommonStateProps) {
  return <CommonStateComponentNew {...props} renderContent={renderNothing} />;
}
