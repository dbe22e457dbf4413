import { withPage } from '#/common/utils/withPage';
import type { LoadedPages, Page } from '../records';

/** A resource, or its card. */
interface Listed {
  unit_id?: string;
  unitId?: string;
  type?: string;
}

const keyOf = ({ unit_id, unitId = unit_id, type }: Listed) => unitId && `${type} ${unitId}`;

/** Puts the next page behind a list, or begins one. Only its first page must say how many items there are in all. */
export function takePage<Item extends Listed>(
  before: LoadedPages<Item> | undefined,
  { items, total = before?.total, pageNo = before ? before.pageNo + 1 : 0 }: Page<Item>,
): LoadedPages<Item> {
  return { ...withPage(before, { items, total, keyOf }), total, pageNo };
}
