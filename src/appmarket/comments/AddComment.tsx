import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useBackKey } from '#/common/utils/useBackKey';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { backPicture } from '#/common/views/widget/backPicture';
import { AlertDialog } from '#/common/views/widget/dialog/AlertDialog';
import type { DialogHandle } from '#/common/views/widget/dialog/Dialog';
import { StatisticalInputBox } from '#/common/views/widget/inputbox/StatisticalInputBox';
import { Toast } from '#/common/views/widget/Toast';
import { Toolbar } from '#/common/views/widget/Toolbar';
import type { ScreenProps } from '#/navigator/types';
import { addComment } from '../api';
import { EVENT_COMMENT_ADD, send } from '../events';
import { LangComponent } from '../texts';
import { StarScore } from '../views/StarScore';

const BEST_SCORE = 5;
const LONGEST_COMMENT = 100;

export interface AddCommentProps extends ScreenProps {
  tenantId: string;
  appId: string;
}

/** Lets the user rate an app and say why. */
export function AddComment({ navigation, tenantId, appId }: AddCommentProps) {
  const { height } = useWindowDimensions();
  const [score, setScore] = useState(BEST_SCORE);
  const [content, setContent] = useState('');
  const isSent = useRef(false);
  const question = useRef<DialogHandle>(null);

  const askToLeave = () => question.current?.show();
  useBackKey(content ? askToLeave : undefined);

  const sendComment = async () => {
    if (isSent.current) return;
    if (!content.replaceAll(' ', '')) return Toast.show(LangComponent.ern_am_please_input_comment);
    isSent.current = true;
    try {
      await addComment(tenantId, appId, score, content);
    } catch {
      isSent.current = false;
      return Toast.show(LangComponent.ern_am_comment_failure);
    }
    send(EVENT_COMMENT_ADD);
    Toast.show(LangComponent.ern_am_comment_successful);
    navigation.goBack();
  };

  return (
    <View style={styles.page}>
      <Toolbar
        navigation={navigation}
        title={LangComponent.ern_am_comment_write}
        navIcon={backPicture()}
        navText={LangComponent.ern_am_cancel}
        navTextColor={StaticColor.COLOR2}
        onIconClicked={askToLeave}
        actions={[{ title: LangComponent.ern_am_sent, show: 'always' }]}
        onActionSelected={() => void sendComment()}
      />
      <View style={styles.score}>
        <StarScore size="large" changable value={score} onValueChanged={setScore} />
        <QZText style={styles.hint}>{LangComponent.ern_am_click_start}</QZText>
      </View>
      <StatisticalInputBox
        style={{ height: 0.3 * height }}
        maxLength={LONGEST_COMMENT}
        placeholder={LangComponent.ern_am_hint_comment}
        onChangeText={setContent}
      />
      <AlertDialog
        ref={question}
        message={LangComponent.ern_am_comment_cancel_notice}
        buttonPositive={LangComponent.ern_am_sure}
        buttonNegative={LangComponent.ern_am_cancel}
        onPositive={navigation.goBack}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: StaticColor.COLOR10 },
  score: { alignItems: 'center', rowGap: 12, padding: 20, backgroundColor: StaticColor.COLOR7 },
  hint: { color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER6 },
});
