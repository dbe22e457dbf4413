import { StyleSheet, Text } from 'react-native';
import { ItemInput } from '#/library/input/ItemInput';
import { StatisticalInputBox } from '#/common/views/widget/inputbox/StatisticalInputBox';
import { ItemInfo } from '#/library/item/ItemInfo';
import { SearchInputView } from '#/library/search/SearchInputView';
import { SearchView } from '#/library/search/SearchView';
import { isIOS } from '#/host/platform';
import type { ScreenProps } from '#/navigator/types';
import { Kind, ShowPage } from '../../ShowPage';
import phone from './res/phone.png';

const PLACES = [{ value: '全部' }, { value: '课程' }, { value: '一个很长很长的搜索范围' }];

/** Fields and rows of forms, and the ways to search. */
export function InputsShow({ navigation }: ScreenProps) {
  return (
    <ShowPage>
      {(tell) => (
        <>
          <Kind name="SearchView">
            <SearchView onPress={tell('onPress')} />
          </Kind>
          <Kind name="SearchInputView">
            <SearchInputView
              style={styles.bar}
              navigation={navigation}
              onChangeText={tell('onChangeText')}
              onSubmitEditing={tell('onSubmitEditing')}
            />
          </Kind>
          <Kind name="SearchInputView options">
            <SearchInputView
              style={styles.bar}
              placeholder="搜索课程"
              options={PLACES}
              onOptionSelect={tell('onOptionSelect')}
              onCancel={tell('onCancel')}
              onChangeText={tell('onChangeText')}
              onSubmitEditing={tell('onSubmitEditing')}
            />
          </Kind>
          <Kind name="ItemInput">
            <ItemInput
              label="姓名"
              inputProps={{ placeholder: '请输入', defaultValue: '李雪', onChangeText: tell('onChangeText') }}
            />
            <ItemInput
              label="一个放不下的长标签"
              rightType="none"
              inputProps={{ placeholder: '不自动清空', onFocus: tell('onFocus'), onBlur: tell('onBlur') }}
            />
            <ItemInput
              label="手机"
              labelIcon={phone}
              rightType="delete"
              inputProps={{ defaultValue: '138 0000 0000 138 0000 0000 138 0000' }}
              onRightPress={tell('onRightPress')}
            />
            <ItemInput inputProps={{ placeholder: '没有标签' }} />
          </Kind>
          <Kind name="StatisticalInputBox">
            <StatisticalInputBox
              style={styles.longer}
              maxLength={20}
              placeholder="最多 20 个字"
              onChangeText={tell('onChangeText')}
            />
          </Kind>
          <Kind name="ItemInfo">
            <ItemInfo
              label="部门"
              labelIcon={phone}
              value="产品设计部"
              hasMore
              onMoreClick={tell('onMoreClick')}
            />
            <ItemInfo label="签名" value="" valueTip="还没有填写" />
            <ItemInfo
              label="简介"
              value="一段很长很长、一行里无论如何也放不下的自我介绍文字"
              clickable={false}
            />
            <ItemInfo
              label={<Text style={styles.own}>自带的标签</Text>}
              value={<Text style={styles.own}>自带的内容</Text>}
              hasMore
            />
          </Kind>
        </>
      )}
    </ShowPage>
  );
}
InputsShow.screenName = '输入与搜索';
InputsShow.qzNavigationOptions = { title: '输入与搜索' };

const styles = StyleSheet.create({
  bar: isIOS() ? {} : { paddingHorizontal: 10 },
  longer: { height: 120 },
  own: { color: '#ff9518' },
});
