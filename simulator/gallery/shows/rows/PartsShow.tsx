import { useState } from 'react';
import { ScrollView, StyleSheet, Switch, Text, View } from 'react-native';
import { Base64 } from '#/common/utils/Base64';
import { goPage } from '#/library/utils/PageUtil';
import { dismissKeyboardHOC } from '#/library/utils/dismissKeyboardHOC';
import { resolveAssetSource } from '#/library/utils/resolveAssetSource';
import { Slider } from '#/library/Slider';
import { Button } from '#/common/views/widget/button/Button';
import { Image } from '#/common/views/widget/image/Image';
import { transformUri } from '#/library/utils/transformUri';
import { ImagePager } from '#/library/ImagePager';
import { ItemInputArea } from '#/library/input/ItemInputArea';
import { InputAreaBox } from '#/library/inputbox/InputAreaBox';
import { ItemInputBox } from '#/library/inputbox/ItemInputBox';
import { SimpleTextInput } from '#/library/inputbox/SimpleTextInput';
import { Picker } from '#/library/Picker';
import { ProgressCircle } from '#/library/ProgressCircle';
import { ImageCapInset } from '#/library/ImageCapInset';
import bubble from './res/bubble.png';
import cover from './res/cover.png';
import portrait from './res/portrait.png';

const SIZES = ['很小', '小', '标准', '大', '很大', '特大'];

/** Fields and small parts; a press beside a field puts the keyboard away. */
function Parts() {
  const [text, setText] = useState('气泡跟着文字变大');
  const [share, setShare] = useState(0.3);
  const [size, setSize] = useState(2);
  const [on, setOn] = useState(true);
  return (
    <ScrollView contentContainerStyle={styles.screen}>
      <ItemInputBox label="气泡里的文字" inputProps={{ value: text, onChangeText: setText }} />
      <ImageCapInset
        source={bubble}
        capInsets={{ top: 14, bottom: 8, left: 10, right: 8 }}
        style={styles.bubble}
      >
        <Text>{text}</Text>
      </ImageCapInset>
      <Text numberOfLines={1}>Base64：{Base64.encode(text)}</Text>
      <View style={styles.row}>
        <ProgressCircle progress={share} />
        <View style={styles.wide}>
          <Slider accessibilityLabel="进度" value={share} onValueChange={setShare} />
        </View>
        <Switch accessibilityLabel="开关" value={on} onValueChange={setOn} />
      </View>
      <Picker options={SIZES} selected={size} onSelect={setSize} />
      <Image source={transformUri(resolveAssetSource(bubble).uri)} style={styles.picture} />
      <View style={styles.pager}>
        <ImagePager images={[cover, portrait, bubble]} initialPage={1} />
      </View>
      <SimpleTextInput placeholder="一行文字" />
      <InputAreaBox placeholder="多行文字" />
      <ItemInputArea label="备注" inputProps={{ placeholder: '请填写' }} />
      <Button text="再打开一个控件库" onPress={() => goPage('cmp://gallery/index')} />
    </ScrollView>
  );
}

export const PartsShow = Object.assign(dismissKeyboardHOC(Parts), {
  screenName: '输入框与小部件',
  qzNavigationOptions: { title: '输入框与小部件' },
});

const styles = StyleSheet.create({
  screen: { padding: 16, gap: 12 },
  bubble: { alignSelf: 'flex-start', minHeight: 30, paddingVertical: 8, paddingLeft: 16, paddingRight: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  wide: { flex: 1 },
  pager: { height: 160 },
  picture: { width: 40, height: 30 },
});
