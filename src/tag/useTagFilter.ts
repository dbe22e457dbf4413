import { useImperativeHandle, useState } from 'react';
import { createFollowUp } from '#/common/utils/createFollowUp';
import type { Id } from '#/common/utils/isSameId';
import { sendAnalytics } from '#/host/analytics';
import { cloudAnalyticsTriggerWithObjectIds } from './analytics';
import { choiceOf, codeOf, idOf } from './choice/choiceOf';
import { chosenAfter, type Rules } from './choice/rules';
import type { TagNode } from './records';
import { useSubscription } from './subscription/useSubscription';
import type { TagModalProps } from './TagModalProps';

export interface FilterKind {
  rules: Rules;
  /** Filters that can come with subscriptions also report presses, and name tags by their codes. */
  canSubscribe: boolean;
}

export interface TagFilterProps extends TagModalProps {
  /** Shows the button for subscriptions. */
  subscribeSup?: boolean;
}

/** What the filters that list their groups one below the other, or side by side, do alike. */
export function useTagFilter(
  { ref, tag, selectTagIds, onSelectTagChanged, tagType, ...page }: TagFilterProps,
  { rules, canSubscribe }: FilterKind,
) {
  const [visible, setVisible] = useState(false);
  const [followUp] = useState(createFollowUp);
  const [chosen, setChosen] = useState<readonly Id[]>(selectTagIds ?? []);
  const groups = tag.children ?? [];
  const channelId = page.channelItem?.id;
  const subscription = useSubscription({
    isOn: canSubscribe && Boolean(page.subscribeSup) && groups.length > 0,
    appKey: page.appKey,
    channelId,
    channelType: typeOf(tag),
  });
  const read = (ids: readonly Id[]) => choiceOf(tag, ids, canSubscribe ? codeOf : idOf);

  /** What is to follow waits until the filter has gone. */
  const hide = (then?: () => void) => {
    setVisible(false);
    followUp.set(then);
  };
  const clearSelectTags = () => {
    setChosen([]);
    onSelectTagChanged?.(null);
    sendAnalytics('CHANNEL_APP002001001003', canSubscribe ? { name: 'reset' } : {});
  };
  useImperativeHandle(ref, () => ({
    show(ids) {
      if (visible) return;
      setChosen(ids ?? []);
      setVisible(true);
      subscription.check(read(ids ?? []));
    },
    hide: () => hide(),
    clearSelectTags,
  }));

  /** `title` is what the pressed chip says. */
  const press = (pressed: TagNode, title?: string, isCounted = canSubscribe) => {
    if (isCounted) {
      cloudAnalyticsTriggerWithObjectIds('CHANNEL_CHANGETAG_CLICK', pressed.id, channelId, pressed.title);
    }
    const ids = chosenAfter(rules, tag, chosen, pressed, Number(tagType) === 2);
    const choice = read(ids);
    setChosen(ids);
    subscription.check(choice);
    onSelectTagChanged?.(choice.ids, title ?? null, choice.catalog);
  };

  return {
    /** For the window that holds the filter. */
    place: { visible, onRequestClose: () => hide(), onDismiss: followUp.run },
    groups,
    chosen,
    choice: read(chosen),
    subscription,
    press,
    hide,
    clearSelectTags,
  };
}

/** The kind of channel that the tags belong to: the first that a group names, or else a tag below one. */
function typeOf({ children: groups = [] }: TagNode): string {
  const tags = [...groups, ...groups.flatMap(({ children = [] }) => children)];
  return tags.find(({ custom_type }) => custom_type)?.custom_type ?? '';
}
