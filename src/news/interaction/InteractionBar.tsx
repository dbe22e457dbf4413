import { useCallback, useEffect, useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { createLatest } from '#/common/utils/createLatest';
import * as StaticColor from '#/common/views/base/StaticColor';
import { CommentField } from '../comment/CommentField';
import { useCommentText, type CommentInputHandle } from '../comment/useCommentText';
import { EventType } from '../constants/EventType';
import { emit, useEvent } from '../events';
import type { NewsNavigator } from '../navigator';
import { ShareItem } from '../share/ShareItem';
import { useNewsSelector } from '../store/configureStore';
import { useKeyboard } from '../useKeyboard';
import { CommentItem } from './CommentItem';
import { PraiseItem } from './PraiseItem';
import { validateRbac } from './validateRbac';

export interface InteractionBarProps {
  ref?: Ref<CommentInputHandle>;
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
  /**
   * Tells that a guest's text waits for a log-in, or no longer does. The page then sends it, and hears of the
   * log-in before the text counts as sent.
   */
  detailInputStateChange: (needToSendTextAfterLogin: boolean, text: string) => void;
}

/**
 * The bar below a news: the comment input, comments, sharing and likes. Each time it has found out whether it shows it
 * sends `INTERACTION_BAR_READY`. While the keyboard is there, the input has the bar to itself.
 */
export function InteractionBar({
  ref,
  handleSendComment,
  detailInputStateChange,
  parentObjectId,
  ...news
}: InteractionBarProps) {
  const { newsId, bizContextId, commentSwitch, shouldHideInteraction } = news;
  const { isShow, commentShow } = useVisibility(newsId);
  const { isKeyboardShow, room } = useKeyboard();
  const { text, hanleChangeText, press } = useCommentText({
    onSend: handleSendComment,
    onLogIn: () => undefined,
    onWait: detailInputStateChange,
  });
  const isWritten = text !== '';
  // What was written stays, also where the host can no longer tell whether it may be sent.
  const hasInput = commentSwitch === true && (commentShow || isWritten);
  // Until it is known whether there will be an input, its place stays free.
  const isAlone = !hasInput && (commentSwitch === false || !commentShow);
  useImperativeHandle(ref, () => ({
    hanleChangeText: (...change) => hasInput && hanleChangeText(...change),
  }));

  if (!isShow && !isWritten) return null;
  return (
    <View style={styles.bar}>
      <View style={[styles.row, isKeyboardShow && !hasInput ? styles.hidden : null]}>
        {hasInput ? (
          <CommentField
            text={text}
            onChangeText={hanleChangeText}
            onPress={press}
            canSend={isKeyboardShow || isWritten}
          />
        ) : null}
        {/* They stay, else they would have to ask the host anew before they show again. */}
        <View style={[styles.items, isAlone ? styles.alone : null, isKeyboardShow ? styles.hidden : null]}>
          <CommentItem {...news} parentObjectId={parentObjectId} />
          <ShareItem newsId={newsId} cateId={parentObjectId} />
          <PraiseItem
            newsId={newsId}
            bizContextId={bizContextId}
            shouldHideInteraction={shouldHideInteraction}
          />
        </View>
      </View>
      <View style={{ height: room }} />
    </View>
  );
}

const UNKNOWN = { isShow: false, commentShow: true };

/** What of the bar shows, by the user's rights and what the component is configured for. */
function useVisibility(newsId: string) {
  const { shareEnable = false, praiseEnable = false } = useNewsSelector(({ config }) => config);
  const [visibility, setVisibility] = useState(UNKNOWN);
  const [begin] = useState(createLatest);
  const find = useCallback(
    async (known = UNKNOWN) => {
      const isLatest = begin();
      const ask = async () => {
        const commentShow = await validateRbac('comments');
        const mayInteract = praiseEnable && (await validateRbac('interactions'));
        return { isShow: shareEnable || commentShow || mayInteract, commentShow };
      };
      const answer = await ask().catch(() => known);
      // After a log-in, what a guest may do can still be on its way.
      if (isLatest()) setVisibility(answer);
      emit(EventType.INTERACTION_BAR_READY, newsId);
    },
    [begin, newsId, shareEnable, praiseEnable],
  );
  useEffect(() => void find(), [find]);
  useEvent('LOGIN_STATE_CHANGE', (isLoggedIn, isOther) => {
    // A host whose session had run out may have said no.
    const isAllowed = visibility.isShow && visibility.commentShow;
    if (isLoggedIn && (isOther || !isAllowed)) void find(isOther ? UNKNOWN : visibility);
  });
  return visibility;
}

const styles = StyleSheet.create({
  bar: { borderTopWidth: 1, borderTopColor: StaticColor.COLOR8, backgroundColor: StaticColor.COLOR10 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 55 },
  items: { flexDirection: 'row', justifyContent: 'space-around', marginStart: 'auto' },
  alone: { flex: 1 },
  hidden: { display: 'none' },
});
