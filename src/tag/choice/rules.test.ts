import type { Id } from '#/common/utils/isSameId';
import type { TagNode } from '../records';
import { getSelectTagFromIdsAll } from '../TagUtils';
import { choiceOf, idOf } from './choiceOf';
import * as rules from './rules';

const { TWO_PANES, TWO_PANES_TO_SUBSCRIBE, DRAWER, DRAWER_TO_SUBSCRIBE } = rules;

const several = { filter_mode: 2 };
const node = (id: string, children: readonly TagNode[] = [], rest = {}): TagNode => ({
  id,
  children,
  ...rest,
});
/** A group that takes one choice and one that takes several, each with a leaf and branches of both kinds. */
const branches = (id: string) => [
  node(`${id}1`),
  node(`${id}2`, [node(`${id}21`), node(`${id}22`)]),
  node(`${id}3`, [node(`${id}31`), node(`${id}32`)], several),
];
const ROOT = node('root', [node('a', branches('a')), node('b', branches('b'), several)]);

function chosenAfter(presses: string, by: rules.Rules, isOneGroup = false): string {
  const chosen = presses
    .split(' ')
    .flatMap((id) => getSelectTagFromIdsAll(ROOT, [id]))
    .reduce<readonly Id[]>((ids, tag) => rules.chosenAfter(by, ROOT, ids, tag, isOneGroup), []);
  return choiceOf(ROOT, chosen, idOf).ids.join(' ');
}

test.each([
  // In a group that takes one choice.
  ['a1 a1', '', '', '', ''],
  ['a1 a', 'a', 'a', 'a', 'a'],
  ['a31 a22', 'a22', 'a22', 'a22', 'a22'],
  ['a31 a32', 'a31 a32', 'a31 a32', 'a31 a32', 'a31 a32'],
  ['a21 a31', 'a21 a31', 'a31', 'a31', 'a31'],
  ['a3 a31', 'a31', 'a31', 'a31', 'a31'],
  // In a group that takes several.
  ['b1 b', 'b1 b', 'b', 'b1 b', 'b'],
  ['b b1', 'b b1', 'b1', 'b b1', 'b1'],
  ['b31 b3', 'b31 b3', 'b3', 'b31 b3', 'b3'],
  ['b b3 b31', 'b b3 b31', 'b31', 'b b3 b31', 'b31'],
  ['b31 b21 b22', 'b22', 'b22', 'b31 b22', 'b31 b22'],
  ['b2 b21', 'b21', 'b21', 'b2 b21', 'b21'],
  // What is chosen is told group by group.
  ['b1 a1 b31', 'a1 b1 b31', 'a1 b1 b31', 'a1 b1 b31', 'a1 b1 b31'],
])('%s leaves: two panes %j, to subscribe %j, a drawer %j, to subscribe %j', (presses, ...expected) => {
  const families = [TWO_PANES, TWO_PANES_TO_SUBSCRIBE, DRAWER, DRAWER_TO_SUBSCRIBE];
  expect(families.map((by) => chosenAfter(presses, by))).toEqual(expected);
});

test.each([
  ['a1 b1', 'b1', 'b1'],
  ['a1 b1 b1', '', ''],
  ['a1 b', 'a1 b', 'b'],
])(
  'where one group at a time has a choice, %s leaves: two panes %j, a drawer %j',
  (presses, panes, drawer) => {
    expect(chosenAfter(presses, TWO_PANES_TO_SUBSCRIBE, true)).toBe(panes);
    expect(chosenAfter(presses, DRAWER_TO_SUBSCRIBE, true)).toBe(drawer);
  },
);
