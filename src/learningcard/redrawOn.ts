import { sameIn } from '#/common/utils/sameIn';
import type { ListedResource } from './classic/ClassicCard';
import { ResourceType } from './resourceTypes';

/**
 * Makes the test whether a card is drawn again with its next properties: when the resource has changed, or one of
 * the given properties. An app always is, because it may have been installed since.
 */
export function redrawOn<Props extends ListedResource>(...names: readonly (keyof Props)[]) {
  const looksTheSame = sameIn<Props>(
    'unit_id',
    'type',
    'sub_type',
    'title',
    'cover_url',
    'description',
    'user_count',
    'extra',
    'time',
    'status',
    'commodity',
    ...names,
  );
  return (before: Readonly<Props>, next: Readonly<Props>): boolean =>
    before.type === ResourceType.APPLICATION ||
    before.type === ResourceType.APPLICATION_NEW ||
    !looksTheSame(before, next);
}
