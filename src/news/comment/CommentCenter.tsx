import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createLatest } from '#/common/utils/createLatest';
import { PerUser } from '#/common/utils/PerUser';
import { useRetry } from '#/common/utils/useRetry';
import { useTimers } from '#/common/utils/useTimers';
import { getUser } from '#/common/utils/useUser';
import { Toast } from '#/common/views/widget/Toast';
import { fetchCommentSwitch } from '../detail/newsSurroundings';
import { NEW_LIST, type FetchMode } from '../list/ListState';
import { PagedList } from '../list/PagedList';
import { useFailureMessage } from '../list/useFailureMessage';
import { useEvent } from '../events';
import { validateRbac } from '../interaction/validateRbac';
import type { ScreenProps } from '../navigator';
import { PraiseContainer } from '../praise/PraiseContainer';
import {
  deleteComment,
  mountComment,
  requestComments,
  requestCommentsIfNeed,
  sendComment,
  unMountComment,
} from '../store/commentActions';
import { useNewsDispatch, useNewsSelector } from '../store/configureStore';
import { requestPraises } from '../store/praiseActions';
import { texts } from '../texts';
import { useCurrentUserId } from '../useCurrentUserId';
import { ItemSheet, type ItemSheetHandle } from '../views/ItemSheet';
import { SectionHeader } from '../views/SectionHeader';
import { checkCensor } from './checkCensor';
import { CommentCell } from './CommentCell';
import type { CommentInfo } from './CommentInfo';
import { CommentInput } from './CommentInput';
import { ReportActionSheet, type ReportActionSheetHandle } from './ReportActionSheet';
import { submitComment } from './submitComment';
import type { CommentInputHandle } from './useCommentText';

/** In ms. */
const MOST_WAITING = 1000;

/** All comments of a news, below those who like it, and a place to write one. */
export function CommentCenter(props: ScreenProps<'Comment'>) {
  const { newsId, bizContextId, parentObjectId, navigator } = props;
  const dispatch = useNewsDispatch();
  const held = useNewsSelector(({ comment }) => comment.byIds[newsId] ?? NEW_LIST);
  const userId = useCurrentUserId();
  const [commentSwitch, setCommentSwitch] = useState(props.commentSwitch);
  const [rbacValidate, setRbacValidate] = useState(true);
  const [begin] = useState(createLatest);
  const [hasFailed, setFailed] = useState(false);
  // Who likes the news stands above the comments. They wait a moment for that, so that nothing jumps.
  const [isShown, setShown] = useState(false);
  const list = isShown ? held : NEW_LIST;
  const input = useRef<CommentInputHandle>(null);
  const deleting = useRef<ItemSheetHandle<CommentInfo>>(null);
  const reporting = useRef<ReportActionSheetHandle>(null);

  const runLater = useTimers();
  const tellFailure = useFailureMessage();
  const show = () => setShown(true);
  const load = async (mode: keyof typeof FetchMode) => {
    if (mode !== 'LOADINGMORE') void dispatch(requestPraises(newsId, bizContextId)).then(show);
    // Whoever has opened the page may not have known it yet. Without an answer there is no input.
    if (commentSwitch === undefined)
      fetchCommentSwitch(newsId, bizContextId).then(setCommentSwitch, () => undefined);
    try {
      const [refresh, first] = [mode !== 'LOADINGMORE', mode === 'FIRSTLOADING'];
      await dispatch(requestComments(newsId, refresh, first, bizContextId));
      setFailed(false);
    } catch {
      if (mode === 'FIRSTLOADING') setFailed(true);
      tellFailure();
    }
  };
  // Without any comments the list tries again by itself. Above those that the article has shown nobody sees a failure.
  useRetry(hasFailed && held.items.length > 0 ? () => void load('REFRESHING') : undefined);
  const askRight = async () => {
    const isLatest = begin();
    const isHeld = await validateRbac('comments').catch(() => false);
    if (isLatest()) setRbacValidate(isHeld);
    return isHeld;
  };

  const start = useEffectEvent(() => {
    void load('FIRSTLOADING').then(() => runLater(show, MOST_WAITING));
    void askRight();
  });
  useEffect(() => {
    dispatch(mountComment(newsId));
    start();
    return () => void dispatch(unMountComment(newsId));
  }, [dispatch, newsId]);
  useEvent('NAVIGATOR_ROUTE_ON_FOCUS', (key) => {
    if (key !== navigator.navigationState.key) return;
    dispatch(requestCommentsIfNeed(newsId, bizContextId)).catch(() => undefined);
  });
  useEvent('LOGIN_STATE_CHANGE', (isLoggedIn, isOther) => {
    if (isOther) void load('FIRSTLOADING');
    if (isLoggedIn && (isOther || !rbacValidate)) void askRight();
  });

  const send = (written: string) =>
    dispatch(
      submitComment(written, {
        prepare: async (text) => {
          if (await askRight()) return checkCensor(text);
          Toast.show(texts.comment.rbacFail);
          return false;
        },
        send: (text) => dispatch(sendComment(newsId, text, bizContextId, parentObjectId)),
        clear: (sent) => input.current?.hanleChangeText('', sent),
      }),
    );
  const remove = ({ id }: CommentInfo) =>
    dispatch(deleteComment(id, newsId, bizContextId)).catch(() => Toast.show(texts.comment.deleteFail));

  const onSelect = useCallback(async ({ uid }: CommentInfo) => {
    const { name } = await getUser(uid);
    input.current?.hanleChangeText(`${texts.comment.reply}${name}:`);
  }, []);
  const onDelete = useCallback((comment: CommentInfo) => deleting.current?.show(comment), []);
  const onReport = useCallback((comment: CommentInfo) => reporting.current?.show(comment), []);

  const { headTitle, noContent, comfirmDeleteTitle, comfirmDelete } = texts.comment;
  return (
    <View style={styles.page}>
      <PagedList
        list={list}
        load={load}
        hasSeparators={false}
        emptyText={noContent}
        endText={texts.common.noMoreData}
        header={
          <>
            <PraiseContainer newsId={newsId} navigator={navigator} isFull={false} />
            {list.items.length > 0 ? (
              <SectionHeader title={headTitle} accessibilityLabel={texts.accessible.commentTitle} />
            ) : null}
          </>
        }
        renderRow={(comment) => (
          <CommentCell
            commentInfo={comment}
            isOwn={comment.uid === userId}
            onSelect={commentSwitch && rbacValidate ? onSelect : undefined}
            onDelete={onDelete}
            onReport={onReport}
          />
        )}
      />
      {commentSwitch ? <CommentInput ref={input} isAllowed={rbacValidate} onSend={send} /> : null}
      <PerUser>
        <ItemSheet ref={deleting} title={comfirmDeleteTitle} options={[comfirmDelete]} onSelect={remove} />
        <ReportActionSheet ref={reporting} bizContextId={bizContextId} />
      </PerUser>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
