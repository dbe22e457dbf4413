import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Category } from '#/library/category/Category';
import { CATALOGUE } from './catalogue';

const FORMS = {
  双栏: { type: Category.VERTICAL, items: CATALOGUE },
  四个标签: { type: Category.DROPDOWN, items: CATALOGUE.slice(0, 4) },
  五个标签: { type: Category.DROPDOWN, items: CATALOGUE },
  双栏文字: { type: Category.VERTICAL, items: CATALOGUE, itemMode: Category.ITEM_MODE_TEXT },
};

/** The category browser in its forms; a line tells what each tap handed over. */
export function CategoryShow() {
  const [form, setForm] = useState<keyof typeof FORMS>('双栏');
  const [received, setReceived] = useState('');
  const tell =
    (callback: string) =>
    (...values: readonly ({ name?: string; title?: string } | undefined)[]) =>
      setReceived([callback, ...values.map((value) => value?.name ?? value?.title)].join(' '));

  return (
    <View style={styles.screen}>
      <View style={styles.forms}>
        {(Object.keys(FORMS) as (keyof typeof FORMS)[]).map((name) => (
          <TouchableOpacity key={name} accessibilityRole="button" onPress={() => setForm(name)}>
            <Text style={name === form ? styles.current : styles.form}>{name}</Text>
          </TouchableOpacity>
        ))}
      </View>
      <Text numberOfLines={1} style={styles.received}>
        {received}
      </Text>
      <Category
        key={form}
        {...FORMS[form]}
        onCategoryPress={tell('onCategoryPress')}
        onBannerPress={tell('onBannerPress')}
        onTitlePress={tell('onTitlePress')}
        onItemPress={tell('onItemPress')}
      />
    </View>
  );
}
CategoryShow.screenName = '分类浏览';
CategoryShow.qzNavigationOptions = () => ({ title: '分类浏览' });

const styles = StyleSheet.create({
  screen: { flex: 1 },
  forms: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: 10 },
  form: { color: StaticColor.COLOR4 },
  current: { color: StaticColor.COLOR14 },
  received: { paddingHorizontal: 10, paddingBottom: 10, fontSize: 12, color: StaticColor.COLOR2 },
});
