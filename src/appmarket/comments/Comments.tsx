import { useCallback, useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { Dispatch } from 'redux';
import { State } from '#/common/store/State';
import { useNextPage } from '#/common/utils/useNextPage';
import * as StaticColor from '#/common/views/base/StaticColor';
import { backPicture } from '#/common/views/widget/backPicture';
import { SimpleButton } from '#/common/views/widget/button/SimpleButton';
import { Toolbar } from '#/common/views/widget/Toolbar';
import { listen } from '#/host/eventCenter';
import type { ScreenProps } from '#/navigator/types';
import { UIConfig } from '#/skin/UIConfig';
import { getDefaultMarketId } from '../api';
import { EVENT_COMMENT_ADD } from '../events';
import { ScreenName } from '../ScreenName';
import {
  getAppDetail,
  getComments,
  getUserActionInfo,
  type CommentState,
  type DetailState,
  type UserActionState,
} from '../store/slices';
import { LangComponent } from '../texts';
import { CommentItemView } from '../views/CommentItemView';
import { ListFooterView } from '../views/ListFooterView';
import { TotalScoreView } from '../views/TotalScoreView';

/** What the store holds of one app. */
interface Held {
  detail: DetailState;
  comment: CommentState;
  userActionInfo: UserActionState;
}

interface TotalScore {
  total_score_count?: number;
  total_score?: number;
}

export interface CommentsProps extends ScreenProps, Held {
  tenantId: string;
  id: string;
  /** The score from the page before, which shows until the service has told the newest. */
  totalComment?: TotalScore;
  /** The app that the store is about: at first it may be the one of the screen before. */
  appId: string;
  dispatch: Dispatch;
}

const NOTHING: Held = { detail: {}, comment: {}, userActionInfo: {} };

/** All comments on an app, and the way to write one. */
export function Comments({
  navigation,
  tenantId,
  id,
  totalComment = {},
  appId,
  dispatch,
  ...held
}: CommentsProps) {
  const { detail, comment, userActionInfo } = appId === id ? held : NOTHING;
  const { items = [], isLast, loadState, question } = comment;
  const { rank: { total_score_count, total_score } = totalComment } = detail;
  const [hasCommented, setHasCommented] = useState(false);

  const askUserAction = useCallback(
    () => dispatch(getUserActionInfo(tenantId, id)),
    [dispatch, tenantId, id],
  );
  const refresh = useCallback(() => {
    dispatch(getAppDetail(id, getDefaultMarketId()));
    dispatch(getComments(tenantId, id));
  }, [dispatch, tenantId, id]);
  useEffect(() => {
    refresh();
    askUserAction();
  }, [refresh, askUserAction]);
  useEffect(
    () =>
      listen(EVENT_COMMENT_ADD, () => {
        setHasCommented(true);
        refresh();
      }),
    [refresh],
  );

  // A page that did not come is asked for again.
  const nextPage = (question?.page ?? 0) + (loadState === State.SUCCESS ? 1 : 0);
  const loadMore = () => void dispatch(getComments(tenantId, id, nextPage));
  const paging = useNextPage({
    last: items.at(-1),
    load: isLast === false && loadState !== State.LOADING ? loadMore : undefined,
  });

  return (
    <View style={styles.page}>
      <Toolbar navigation={navigation} title={LangComponent.ern_am_comment_header} navIcon={backPicture()} />
      <FlatList
        {...paging}
        style={styles.list}
        data={items}
        keyExtractor={(_comment, index) => String(index)}
        renderItem={({ item }) => <CommentItemView commentData={item} />}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={
          <View style={styles.header}>
            <TotalScoreView scoreData={{ comment_num: total_score_count, score: total_score }} />
          </View>
        }
        ListFooterComponent={
          <ListFooterView
            loadState={footerState(comment)}
            nodataTips={items.length > 0 ? undefined : LangComponent.ern_am_no_comment}
            retryOnClick={loadMore}
          />
        }
      />
      <SimpleButton
        sizeType={SimpleButton.SIZE_FILL_WIDTH}
        styleType={SimpleButton.STYLE_BLUE_WHITE}
        style={styles.button}
        {...buttonFor(hasCommented ? { comment: true } : userActionInfo)}
        onPress={
          userActionInfo.loadState === State.FAIL
            ? askUserAction
            : () => navigation.push(ScreenName.ADD_COMMENT, { tenantId, appId: id })
        }
      />
    </View>
  );
}

const Separator = () => <View style={styles.separator} />;

function footerState({ loadState, isLast }: CommentState): number {
  if (loadState === State.FAIL) return ListFooterView.STATE_LOAD_FAIL;
  const isEnd = loadState === State.SUCCESS && isLast;
  return isEnd ? ListFooterView.STATE_NO_MORE_DATE : ListFooterView.STATE_LOADING;
}

/** Who has commented cannot do so again. */
function buttonFor({ loadState, comment }: UserActionState): { text: string; disabled?: boolean } {
  if (loadState === State.LOADING) return { text: LangComponent.ern_am_load_more, disabled: true };
  if (loadState === State.FAIL) return { text: LangComponent.ern_am_network_error_retry };
  if (comment) return { text: LangComponent.ern_am_has_comment, disabled: true };
  return { text: LangComponent.ern_am_to_write_comment };
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: UIConfig.HOMEBAR_HEIGHT, backgroundColor: StaticColor.COLOR7 },
  list: { flex: 1 },
  header: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: StaticColor.COLOR8 },
  separator: { height: StyleSheet.hairlineWidth, marginStart: 10, backgroundColor: StaticColor.COLOR8 },
  button: { borderRadius: 0 },
});
