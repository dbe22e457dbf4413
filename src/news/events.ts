import { useEffect, useEffectEvent } from 'react';
import { AppEventEmitter } from '#/common/utils/AppEventEmitter';
import type { EventArguments } from './constants/EventType';

type Name = keyof EventArguments;

export function emit<Event extends Name>(event: Event, ...args: EventArguments[Event]): void {
  AppEventEmitter.emit(event, ...args);
}

/** Has a component hear an event for as long as it is there. */
export function useEvent<Event extends Name>(
  event: Event,
  handler: (...args: EventArguments[Event]) => void,
) {
  const hear = useEffectEvent(handler);
  useEffect(() => {
    // What goes with an event follows from its name.
    const listener = (...args: readonly unknown[]) => hear(...(args as EventArguments[Event]));
    const subscription = AppEventEmitter.addListener(event, listener);
    return subscription.remove;
  }, [event]);
}
