import { SortItem } from './SortItem';

export type SortOrder = 'asc' | 'desc';

export interface AscDescSortProps {
  title: string;
  /** Nothing while another order is in force. */
  order?: SortOrder;
  onSort: (order: SortOrder) => void;
}

const ARROWS = { asc: '↑', desc: '↓' };

/** An order that each press turns round. */
export function AscDescSort({ title, order, onSort }: AscDescSortProps) {
  return (
    <SortItem
      title={order ? `${title} ${ARROWS[order]}` : title}
      selected={order !== undefined}
      onPress={() => onSort(order === 'asc' ? 'desc' : 'asc')}
    />
  );
}
