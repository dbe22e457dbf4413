import {
  PAY_STATUS_VALUES,
  PAY_TYPE_ALL,
  PAY_TYPE_DEFAULT,
  PAY_TYPE_FREE,
  PAY_TYPE_PAY,
  SORT_TITLE_VALUES,
  SORT_TYPE_DEFAULT,
  SORT_TYPE_HOTEST,
  SORT_TYPE_NEWEST,
  SORT_TYPE_RECOMMEND,
  TIME_STATUS_ALL,
  TIME_STATUS_DEFAULT,
  TIME_STATUS_FINISH,
  TIME_STATUS_ING,
  TIME_STATUS_VALUES,
  TIME_STATUS_WAIT,
} from '../constants/ResourceQueryVo';
import { OptionPanel, type OptionPanelProps } from './OptionPanel';

/* What the resources of a channel can be narrowed and ordered by, in the classic look and in that of the X page. */

export interface PanelProps extends OptionPanelProps {
  /** The V page offers its best order first. */
  isNewUi?: boolean;
}

const TIME = {
  values: [TIME_STATUS_ALL, TIME_STATUS_WAIT, TIME_STATUS_ING, TIME_STATUS_FINISH],
  labels: TIME_STATUS_VALUES,
  chosen: TIME_STATUS_DEFAULT,
};
const SORT = {
  values: [SORT_TYPE_NEWEST, SORT_TYPE_HOTEST, SORT_TYPE_RECOMMEND],
  newValues: [SORT_TYPE_RECOMMEND, SORT_TYPE_NEWEST, SORT_TYPE_HOTEST],
  labels: SORT_TITLE_VALUES,
  chosen: SORT_TYPE_DEFAULT,
};
const PAY = {
  values: [PAY_TYPE_ALL, PAY_TYPE_PAY, PAY_TYPE_FREE],
  labels: PAY_STATUS_VALUES,
  chosen: PAY_TYPE_DEFAULT,
};

interface Choice {
  values: readonly number[];
  newValues?: readonly number[];
  labels: readonly string[];
  /** What counts as chosen while the query holds nothing. */
  chosen: number;
}

function panel({ values, newValues = values, labels, chosen }: Choice, look: 'classic' | 'x') {
  return function Panel({ isNewUi, selectTimeStatus = chosen, ...props }: PanelProps) {
    return (
      <OptionPanel
        {...props}
        look={look}
        values={isNewUi ? newValues : values}
        labels={labels}
        selectTimeStatus={selectTimeStatus}
      />
    );
  };
}

export const TimeStatusModalV1 = panel(TIME, 'classic');
export const SortStatusModal = panel(SORT, 'classic');
export const PayStatusModal = panel(PAY, 'classic');

export const XTimeStatusModalV1 = panel(TIME, 'x');
export const XSortStatusModal = panel(SORT, 'x');
export const XPayStatusModal = panel(PAY, 'x');
