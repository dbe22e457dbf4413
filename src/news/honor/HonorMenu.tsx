import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { noteChange } from '#/common/utils/secondTap';
import { RouteName } from '../constants/RouteName';
import type { NewsNavigator, PassProps } from '../navigator';
import { useNewsDispatch, useNewsSelector } from '../store/configureStore';
import { showDeleteHonorOpt, showShareHonorOpt } from '../store/honorListActions';
import { texts } from '../texts';
import { HeaderButton } from '../views/HeaderButton';

/** Who may post and delete the honours of a class. */
const EDITORS = [2, 3];

export const mayEdit = (grade: string | number) => EDITORS.includes(Number(grade));

export type HonorMenuProps = PassProps['HonorList'] & { navigator: NewsNavigator };

/** Deletes honours, or posts one. */
export function HonorMenu({ navigator, ...passProps }: HonorMenuProps) {
  const dispatch = useNewsDispatch();
  const showDeleteBtn = useNewsSelector(({ honorList }) => honorList.showDeleteBtn);
  useLayoutEffect(noteChange, [showDeleteBtn]);
  if (!mayEdit(passProps.grade)) return null;
  const { confirmEdit, deleteHornor, addHonor } = texts.accessible;
  if (showDeleteBtn) {
    return (
      <HeaderButton
        picture="general_top_icon_confirm_normal.png"
        accessibilityLabel={confirmEdit}
        onPress={() => dispatch(showShareHonorOpt())}
      />
    );
  }
  const post = () => {
    const text = texts.navBarTitleList.honorPost;
    navigator.push({ routeName: RouteName.HonorPost, text, passProps });
  };
  return (
    <View style={styles.buttons}>
      <HeaderButton
        picture="general_top_icon_trash_normal.png"
        accessibilityLabel={deleteHornor}
        onPress={() => dispatch(showDeleteHonorOpt())}
      />
      <HeaderButton
        picture="general_top_icon_publish_normal.png"
        accessibilityLabel={addHonor}
        onPress={post}
      />
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row' } });
