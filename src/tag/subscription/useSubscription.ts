import { useRef, useState } from 'react';
import type { Id } from '#/common/utils/isSameId';
import type { DialogHandle } from '#/common/views/widget/dialog/Dialog';
import { Toast } from '#/common/views/widget/Toast';
import { isOnline } from '#/host/network';
import { cloudAnalyticsTriggerWithObjectIds } from '../analytics';
import { isTagSubscribed2Server, subscribeTag2Server, unsubscribeTag2Server } from '../api';
import type { Choice } from '../choice/choiceOf';
import { Lang } from '../texts';

/** With more subscriptions than that, a new one comes with the way to the list of all. */
const MANY = 20;

const SUBSCRIBING = {
  send: subscribeTag2Server,
  events: ['SUBSCRIBE_EVENT', 'CHANNEL_APP002001001001'],
  done: Lang.SubSuccess,
  failed: Lang.subFail,
  isSubscribed: true,
};
const CANCELLING = {
  send: unsubscribeTag2Server,
  events: ['CANCEL_SUBSCRIBE_EVENT', 'CHANNEL_APP002001001002'],
  done: Lang.cancelSubSuccess,
  failed: Lang.cancelSubfail,
  isSubscribed: false,
};

interface Fact {
  isSubscribed: boolean;
  /** The service could be asked. */
  isSure: boolean;
  /** When it was so: the number of the question, or of the change. */
  at: number;
}

const UNKNOWN: Fact = { isSubscribed: false, isSure: true, at: 0 };

export interface SubscriptionOptions {
  isOn: boolean;
  appKey?: string;
  channelId?: Id;
  channelType: string;
}

/**
 * The subscriptions to combinations of tags, as far as they are known here. An answer counts for the combination
 * that was asked about, whatever is chosen when it comes, and only while nothing newer is known of it.
 */
export function useSubscription({ isOn, appKey = '', channelId = '', channelType }: SubscriptionOptions) {
  const [facts, setFacts] = useState<ReadonlyMap<string, Fact>>(new Map());
  const clock = useRef(0);
  const newestCheck = useRef(0);
  const [underWay] = useState(() => new Set<string>());
  const limitDialog = useRef<DialogHandle>(null);
  const cancelDialog = useRef<DialogHandle>(null);
  const [toCancel, setToCancel] = useState<Choice>();

  const keyOf = ({ ids }: Choice) => JSON.stringify([channelId, channelType, ...ids.map(String).sort()]);
  const combinationOf = ({ ids }: Choice) => ({ appKey, channelId, channelType, tagIds: ids });
  const learn = (choice: Choice, fact: Fact) =>
    setFacts((known) => {
      const key = keyOf(choice);
      return (known.get(key)?.at ?? 0) > fact.at ? known : new Map(known).set(key, fact);
    });

  const ask = async (choice: Choice, onFail?: (at: number) => void) => {
    const at = (clock.current += 1);
    try {
      const isSubscribed = await isTagSubscribed2Server(combinationOf(choice));
      learn(choice, { isSubscribed, isSure: true, at });
    } catch {
      onFail?.(at);
    }
  };
  const check = (choice: Choice) => {
    if (!isOn) return;
    const turn = (newestCheck.current += 1);
    void ask(choice, (at) => {
      if (turn !== newestCheck.current) return;
      Toast.show(Lang.getSubStateFail);
      learn(choice, { isSubscribed: false, isSure: false, at });
    });
  };

  /** One thing at a time for each combination: presses in between do nothing. */
  const once = async (choice: Choice, run: () => Promise<void>) => {
    const key = keyOf(choice);
    if (underWay.has(key)) return;
    underWay.add(key);
    await run();
    underWay.delete(key);
  };
  const change = async (choice: Choice, { send, events, done, failed, isSubscribed }: typeof SUBSCRIBING) => {
    for (const event of events) {
      cloudAnalyticsTriggerWithObjectIds(event, choice.ids, channelId, choice.names);
    }
    try {
      const { subscribe_num = 0, tags } = await send(combinationOf(choice));
      if (isSubscribed && subscribe_num > MANY && limitDialog.current) limitDialog.current.show();
      else if (tags) Toast.show(`${done}\n${tags.map(({ title }) => title).join('-')}`);
      else throw new Error('The answer names no tags');
      learn(choice, { isSubscribed, isSure: true, at: (clock.current += 1) });
    } catch {
      Toast.show(failed);
      // The service may have done it all the same.
      void ask(choice);
    }
  };

  const stateOf = (choice: Choice) => facts.get(keyOf(choice)) ?? UNKNOWN;
  return {
    stateOf,
    check,
    /** Subscribes to the combination, or asks whether to cancel that. */
    press: (choice: Choice) =>
      once(choice, async () => {
        const { isSubscribed } = stateOf(choice);
        if (!(await isOnline())) return Toast.show(Lang.checkNet);
        if (!isSubscribed) return change(choice, SUBSCRIBING);
        setToCancel(choice);
        cancelDialog.current?.show();
      }),
    toCancel,
    cancel: (choice: Choice) => once(choice, () => change(choice, CANCELLING)),
    limitDialog,
    cancelDialog,
  };
}

export type Subscription = ReturnType<typeof useSubscription>;
