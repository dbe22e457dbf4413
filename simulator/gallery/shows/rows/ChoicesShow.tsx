import { useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { Filter } from '#/library/Filter';
import { AnswerOptionBox } from '#/library/optionbox/AnswerOptionBox';
import { OptionBox } from '#/library/optionbox/OptionBox';
import { AscDescSort, type SortOrder } from '#/library/sort/AscDescSort';
import { DropdownLevelSort } from '#/library/sort/DropdownLevelSort';
import { DropdownSort } from '#/library/sort/DropdownSort';
import { SortBar } from '#/library/sort/SortBar';
import { SortItem } from '#/library/sort/SortItem';
import { REGIONS, type Region } from './samples';

const PERIODS = ['最近一周', '最近一月', '今年'];
const FILTERS = [
  { title: '类型', options: ['课程', '考试', '直播'] },
  { title: '状态', options: ['未开始', '进行中', '已完成'] },
];

/** Bars to sort and filter by, and boxes with one choice out of several. */
export function ChoicesShow() {
  const [order, setOrder] = useState<SortOrder>();
  const [period, setPeriod] = useState<number>();
  const [region, setRegion] = useState<Region>();
  const [filters, setFilters] = useState<readonly (number | undefined)[]>([]);
  const [option, setOption] = useState<number>();
  const [answer, setAnswer] = useState<number>();
  return (
    <ScrollView contentContainerStyle={styles.screen}>
      <SortBar>
        <SortItem title="综合" selected={!order} onPress={() => setOrder(undefined)} />
        <AscDescSort title="价格" order={order} onSort={setOrder} />
        <DropdownSort title="时间" options={PERIODS} selected={period} onSelect={setPeriod} />
        <DropdownLevelSort title="地区" options={REGIONS} selected={region} onSelect={setRegion} />
      </SortBar>
      <Filter filters={FILTERS} selected={filters} onChange={setFilters} />
      <Text>您喜欢哪种学习方式？</Text>
      <OptionBox options={['看视频', '读文章']} selected={option} onSelect={setOption} />
      <Text>一年有几个节气？</Text>
      <AnswerOptionBox options={['12', '24', '48']} selected={answer} onSelect={setAnswer} />
    </ScrollView>
  );
}
ChoicesShow.screenName = '排序、筛选与选项';
ChoicesShow.qzNavigationOptions = { title: '排序、筛选与选项' };

const styles = StyleSheet.create({ screen: { padding: 16, gap: 12 } });
