import { useCallback, useLayoutEffect, useState } from 'react';
import { Alert, Pressable, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { useBackKey } from '#/common/utils/useBackKey';
import { useNextPage } from '#/common/utils/useNextPage';
import { noteChange } from '#/common/utils/secondTap';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Grid } from '#/common/views/widget/Grid';
import { Toast } from '#/common/views/widget/Toast';
import { nativeModule } from '#/host/nativeModules';
import * as FontSize from '#/skin/FontSize';
import { EventType } from '../constants/EventType';
import { emit, useEvent } from '../events';
import { DragGrid } from '../material/DragGrid';
import type { ScreenProps } from '../navigator';
import type { NewsCategory } from '../records';
import { useNewsSelector } from '../store/configureStore';
import type { Home } from '../store/sectionList';
import { texts } from '../texts';
import { choiceOf, withMore, withMove, withoutSection, withSection } from './choice';
import { DeleteBadge } from './DeleteBadge';
import { ROW_HEIGHT, SectionCard } from './SectionCard';
import { useSaving } from './useSaving';

const words = texts.sectionManager;

const COLUMNS = 3;
/** All news are one of them. */
const MOST_SUBSCRIBED = 51;

/** Lets users choose the sections that a home shows as its tabs, and their order. */
export function CategorySubscribeView(props: ScreenProps<'CategorySubscribe'>) {
  const home = useNewsSelector(({ sectionList }) => sectionList[props.index]);
  // The next user has another home, and another choice.
  useEvent('LOGIN_STATE_CHANGE', (_, isOther) => {
    if (isOther) props.navigator.pop();
  });
  return home ? <Editor {...props} home={home} /> : null;
}

CategorySubscribeView.overRideGoBack = () => emit(EventType.CATEGORY_SUBSCRIBE_VIEW_GO_BACK);

function Editor({ index, bizContextId, navigator, home }: ScreenProps<'CategorySubscribe'> & { home: Home }) {
  const [choice, setChoice] = useState(() => choiceOf(home));
  const [isInEdit, setInEdit] = useState(false);
  const { width } = useWindowDimensions();
  // The section that the home has shown when the editor opened. All news, the first of them, keep their place.
  const [shown] = useState(() => home.subscriptionList[home.selectedTabIndex[0] || -1]);
  const save = useSaving(index, bizContextId);
  const form = home.config.style === 'TEXT' ? 'text' : 'cover';

  const { subscribed, nonSubscribed, numberOfNonSubsOnScreen } = choice;
  // Other sections move to where one was pressed, and the button turns into another.
  useLayoutEffect(noteChange, [subscribed, isInEdit]);
  const candidates = nonSubscribed.slice(0, numberOfNonSubsOnScreen);
  const end = useNextPage({
    last: candidates.at(-1),
    load: candidates.length < nonSubscribed.length ? () => setChoice(withMore) : undefined,
  });

  const goBack = () => {
    if (!isInEdit) {
      navigator.pop();
      return;
    }
    const answers = [
      { text: texts.common.cancel, style: 'cancel' as const },
      { text: texts.common.confirm, onPress: navigator.pop },
    ];
    Alert.alert(words.pleaseConfirm, '', answers, { cancelable: false });
  };
  useEvent('CATEGORY_SUBSCRIBE_VIEW_GO_BACK', goBack);
  useBackKey(goBack);

  const complete = () => {
    if (subscribed.length < 2) {
      Toast.show(words.atLeastOneSection);
      return;
    }
    setInEdit(false);
    save(subscribed);
    if (!shown) return;
    const position = subscribed.findIndex(({ id }) => id === shown.id);
    // The home needs its new tabs before it can turn to one of them.
    setTimeout(() => emit(EventType.CATEGORY_SUBSCRIBE_VIEW_CLICK, Math.max(0, position)));
  };

  const add = (section: NewsCategory) => {
    if (subscribed.length >= MOST_SUBSCRIBED) {
      Toast.show(words.tooManySections);
      return;
    }
    const next = withSection(choice, section);
    setChoice(next);
    if (!isInEdit) save(next.subscribed);
  };

  const renderCell = useCallback(
    (section: NewsCategory, isLifted: boolean) => (
      <SectionCard section={section} form={form} look={isLifted ? 'lifted' : 'chosen'} />
    ),
    [form],
  );
  const renderBadge = useCallback(
    (section: NewsCategory) =>
      section.id === '0' ? null : (
        <DeleteBadge
          name={section.name}
          isActive={isInEdit}
          top={form === 'text' ? 25 : 6}
          onPress={() => setChoice((now) => withoutSection(now, section))}
        />
      ),
    [isInEdit, form],
  );

  return (
    <DragGrid
      {...end}
      items={subscribed}
      fixedCells={1}
      columns={COLUMNS}
      cellWidth={width / COLUMNS}
      cellHeight={ROW_HEIGHT[form]}
      renderCell={renderCell}
      renderBadge={renderBadge}
      onPress={(_section, position) => {
        if (isInEdit) return;
        emit(EventType.CATEGORY_SUBSCRIBE_VIEW_CLICK, position);
        navigator.pop();
      }}
      onLift={() => setInEdit(true)}
      onMove={(from, to) => setChoice((now) => withMove(now, from, to))}
      header={
        <View style={[styles.header, styles.first]}>
          <Titles title={words.mySection} hint={isInEdit ? words.dragMove : words.intoSection} />
          <TouchableOpacity
            accessibilityRole="button"
            style={styles.button}
            onPress={isInEdit ? complete : () => setInEdit(true)}
          >
            <QZText style={styles.buttonTitle}>{isInEdit ? words.complete : words.edit}</QZText>
          </TouchableOpacity>
        </View>
      }
    >
      <View style={[styles.header, styles.second]}>
        <Titles title={words.moreSection} hint={words.addSection} />
      </View>
      <Grid
        data={candidates}
        itemsPerRow={COLUMNS}
        renderItem={(section) => (
          <Pressable accessibilityRole="button" onPress={() => add(section)}>
            {({ pressed }) => (
              <SectionCard section={section} form={form} look={pressed ? 'pressed' : 'candidate'} />
            )}
          </Pressable>
        )}
      />
      <View style={{ height: nativeModule('RNSkinImageLoader')?.bottomPadding }} />
    </DragGrid>
  );
}

const Titles = ({ title, hint }: { title: string; hint: string }) => (
  <View style={styles.titles}>
    <QZText accessibilityRole="header" style={styles.title}>
      {title}
    </QZText>
    <QZText numberOfLines={1} style={styles.hint}>
      {hint}
    </QZText>
  </View>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 10,
    borderColor: StaticColor.COLOR8,
  },
  first: { minHeight: 45, borderBottomWidth: StyleSheet.hairlineWidth },
  second: { minHeight: 50, marginTop: 20, borderTopWidth: StyleSheet.hairlineWidth },
  titles: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  title: { fontSize: FontSize.CHARACTER13 },
  hint: { flexShrink: 1, marginStart: 10, color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER6 },
  button: {
    justifyContent: 'center',
    minHeight: 32,
    marginStart: 10,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: StaticColor.COLOR14,
  },
  buttonTitle: { color: StaticColor.COLOR14, fontSize: FontSize.CHARACTER5 },
});
