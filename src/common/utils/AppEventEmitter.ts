import { EventEmitter } from './EventEmitter';

/** The one emitter that all screens of a bundle share. */
export const AppEventEmitter = new EventEmitter();
