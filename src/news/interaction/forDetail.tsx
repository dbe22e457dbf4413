import { useEffect, useImperativeHandle, type Ref } from 'react';
import { EventType } from '../constants/EventType';
import { emit } from '../events';
import type { NewsNavigator } from '../navigator';
import type { NewsThunk } from '../store/configureStore';
import { batchRequestCount } from '../store/countActions';

/*
 * All that the detail page of a news shows and asks of comments, likes, favourites and shares. What has no content yet
 * takes no room.
 */

/** A comment, as far as an article shows it. */
export interface CommentInfo {
  readonly id: string;
  readonly uid: string;
  readonly content: string;
  /** When it was written, told from now. */
  readonly displayOpTime: string;
}

export interface InteractionBarHandle {
  /** Puts a text into the comment input, where there is one. */
  hanleChangeText: (text: string) => void;
}

export interface InteractionBarProps {
  ref?: Ref<InteractionBarHandle>;
  newsId: string;
  navigator: NewsNavigator;
  bizContextId?: string;
  /** Whether the news can be commented; unknown until a service has told. */
  commentSwitch?: boolean;
  /** The first category of the news, or an empty text. Comments are sent with it. */
  parentObjectId: string;
  /** Leaves out the counts. */
  shouldHideInteraction?: boolean;
  handleSendComment: (text: string, skipCheck?: boolean) => Promise<void>;
  /** Tells that a guest's text waits for a log-in, or no longer does. */
  detailInputStateChange: (needToSendTextAfterLogin: boolean, text: string) => void;
}

/**
 * The bar below a news: the comment input, comments, sharing and likes. Each time it has found out whether it shows it
 * sends `INTERACTION_BAR_READY`.
 */
export function InteractionBar({ ref, newsId }: InteractionBarProps) {
  useImperativeHandle(ref, () => ({ hanleChangeText: () => undefined }), []);
  useEffect(() => emit(EventType.INTERACTION_BAR_READY, newsId), [newsId]);
  return null;
}

/** The favourite button in the header. */
export function CollectItem(_props: { newsId: string }) {
  return null;
}

/** Lies over the page while a favourite is added or removed. */
export function CollectLoading(_props: { newsId: string }) {
  return null;
}

export interface ReportActionSheetHandle {
  show: (comment: CommentInfo) => void;
}

/** Asks why a comment is reported, and reports it. */
export function ReportActionSheet({
  ref,
}: {
  ref?: Ref<ReportActionSheetHandle>;
  bizContextId: string | undefined;
}) {
  useImperativeHandle(ref, () => ({ show: () => undefined }), []);
  return null;
}

const NO_COMMENTS: readonly CommentInfo[] = [];

/** The comments of a news that the store holds. The same list as before until one of them changes. */
export function useComments(_newsId: string): readonly CommentInfo[] {
  return NO_COMMENTS;
}

/** Loads a page of comments: the next one, or the first anew. */
export function requestComments(
  _newsId: string,
  _refresh = true,
  _first = false,
  _bizContextId?: string,
): NewsThunk<Promise<unknown>> {
  return () => Promise.resolve();
}

export function sendComment(
  _newsId: string,
  _text: string,
  _bizContextId: string | undefined,
  _parentObjectId: string,
): NewsThunk<Promise<unknown>> {
  return () => Promise.reject(new Error('Nothing takes comments yet'));
}

/** Brings the counts of a news up to date, and whether the user likes it. */
export function requestCount(newsId: string, bizContextId?: string): NewsThunk<Promise<unknown>> {
  return batchRequestCount([newsId], bizContextId);
}

/** Finds out whether the news is a favourite of the user. */
export function getCollectionInfo(_newsId: string): NewsThunk<Promise<unknown>> {
  return () => Promise.resolve();
}
