import { createRef } from 'react';
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import type { TagNode } from '#/tag/records';
import type { Anchor } from './useDropDown';
import { XTagSelectModalV1, type TagPanelHandle } from './XTagSelectModalV1';

const node = (id: string, children: readonly TagNode[] = [], code?: string): TagNode => ({
  id,
  title: `${id}.`,
  children,
  code,
});
const SUBJECTS = [node('a1x'), node('a1y', [], 'Y')];
const GRADES = [node('a1', SUBJECTS), node('a2', [], 'A2')];
const TAGS = [node('a', GRADES), node('b', [node('b1')]), node('c')];
const [A, B] = TAGS;
const [A1, A2] = GRADES;

test.each([
  ['the first tags below', 0, 2, TAGS, [], 'a', 'a1x', ['a1.']],
  ['those chosen below the same tag before', 0, 2, TAGS, [A, A1, SUBJECTS[1]], 'a', 'Y', ['a1.']],
  ['none chosen below another tag', 0, 2, TAGS, [A, A2], 'b', 'b1', ['b1.']],
  ['no deeper than the last level', 0, 1, TAGS, [A, A1, SUBJECTS[1]], 'a', 'a1', ['a1.']],
  ['the first below a tag of the second level', 1, 2, GRADES, [B], 'a1', 'a1x', ['a1x.']],
  ['itself where nothing is below', 0, 2, TAGS, [], 'c', 'c', []],
  ['itself on the last level', 1, 1, GRADES, [], 'a2', 'A2', []],
])('a pick implies %s', (_what, level, maxLevel, tags, remembered, id, filteredBy, chosenNext) => {
  const panel = createRef<TagPanelHandle>();
  const onTimeStatusChanged = jest.fn();
  const getSeletTag = () => new Map(remembered.flatMap((tag, at) => (tag ? [[at, tag]] : [])));
  render(<XTagSelectModalV1 ref={panel} {...{ getSeletTag, onTimeStatusChanged }} />);
  const anchor: Anchor = { measureInWindow: (tell) => tell(0, 100, 375, 40) };
  act(() => panel.current?._showAndSetDistance(anchor, 40, undefined, null, tags[0], level, maxLevel, tags));

  fireEvent.press(screen.getByText(`${id}.`));
  const tag = tags.find((tag) => tag.id === id);
  const filter = { items: [{ ids: [filteredBy] }] };
  expect(onTimeStatusChanged.mock.calls).toEqual([[id, tag, filter, id, level, maxLevel]]);
  const chosen = screen.queryAllByRole('menuitem', { selected: true });
  expect(chosen.map((row) => within(row).getByText(/./).props.children)).toEqual(chosenNext);
});
