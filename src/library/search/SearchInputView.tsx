import isEqual from 'lodash/isEqual';
import { Component, createRef } from 'react';
import { Dimensions, StyleSheet, TouchableOpacity, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { texts } from '#/common/texts';
import { QZText } from '#/common/views/QZText';
import { sameIn } from '#/common/utils/sameIn';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Image } from '#/common/views/widget/image/Image';
import { TextInput, type TextInputHandle, type TextInputProps } from '#/common/views/widget/input/TextInput';
import { ModalDropdown } from '#/common/views/widget/ModalDropdown';
import arrowDown from '#/common/views/widget/res/ic_arrow_down.png';
import { closeHostPage } from '#/host/kitestack';
import { isIOS } from '#/host/platform';
import { StackNavigatorHelper } from '#/navigator/StackNavigatorHelper';
import searchIcon from '../res/search.png';

export interface SearchOption {
  value: string;
}

export interface SearchInputViewProps<Option extends SearchOption = SearchOption> extends Pick<
  TextInputProps,
  'placeholder' | 'defaultValue' | 'onChangeText' | 'onSubmitEditing'
> {
  style?: StyleProp<ViewStyle>;
  /** Drawn on iOS, where no options take its place. */
  icon?: number;
  /** An empty one counts as none, and leaves the field as it is. */
  value?: string;
  /** Where to search. The bar must have them from the start. */
  options?: readonly Option[];
  /** Read once, when the bar appears. */
  defaultOptionIndex?: number;
  onOptionSelect?: (option: Option, index: number) => void;
  /** Takes the place of leaving the screen. */
  onCancel?: () => void;
  /** Without a route the bar stands on a first screen. */
  navigation?: { state?: { key?: string }; goBack: () => void };
}

interface State {
  optionIndex: number;
}

const IOS = isIOS();
const TEXT = IOS ? FontSize.CHARACTER6 : FontSize.CHARACTER14;

const sameData = sameIn<Omit<SearchInputViewProps, 'onOptionSelect'>>(
  'style',
  'icon',
  'placeholder',
  'defaultValue',
  'value',
  'options',
  'defaultOptionIndex',
);

/** A field for a search term, with a choice of where to search and, on iOS, a way out. */
export class SearchInputView<Option extends SearchOption = SearchOption> extends Component<
  SearchInputViewProps<Option>,
  State
> {
  /** The field, for owners that want to focus or empty it. */
  readonly input = createRef<TextInputHandle>();

  override state: State = { optionIndex: this.props.defaultOptionIndex ?? 0 };

  // Owners pass new callbacks at every drawing; what is called is always the newest.
  override shouldComponentUpdate(props: SearchInputViewProps<Option>, state: State) {
    return !sameData(this.props, props) || !isEqual(this.state, state);
  }

  private onFilterSelect = (option: Option, optionIndex: number) =>
    this.setState({ optionIndex }, () => this.props.onOptionSelect?.(option, optionIndex));

  private cancel = () => {
    const { onCancel, navigation } = this.props;
    const key = navigation?.state?.key ?? 'Init';
    if (onCancel) onCancel();
    else if (key.startsWith('Init') || StackNavigatorHelper.isTopScreen(key)) closeHostPage();
    else navigation?.goBack();
  };

  private renderRow = ({ value }: Option, index: number) => (
    <View style={styles.row}>
      <QZText
        numberOfLines={1}
        style={[styles.rowText, index === this.state.optionIndex ? styles.selected : null]}
      >
        {value}
      </QZText>
    </View>
  );

  private renderFilter() {
    const { options = [] } = this.props;
    const selected = options[this.state.optionIndex] ?? options[0];
    if (!selected) return null;
    return (
      <ModalDropdown options={options} renderRow={this.renderRow} onSelect={this.onFilterSelect}>
        <View style={styles.filter}>
          <QZText numberOfLines={1} style={styles.filterText}>
            {selected.value}
          </QZText>
          <Image source={arrowDown} style={styles.arrow} />
        </View>
      </ModalDropdown>
    );
  }

  override render() {
    const { style, icon = searchIcon, placeholder = texts.search, defaultValue, value } = this.props;
    const filter = this.renderFilter();
    const input = (
      <TextInput
        ref={this.input}
        style={[styles.input, filter ? styles.besideFilter : null]}
        placeholder={placeholder}
        placeholderTextColor={StaticColor.COLOR5}
        placeholderDrawable={searchIcon}
        defaultValue={defaultValue}
        value={value || undefined}
        onChangeText={(text) => this.props.onChangeText?.(text)}
        onSubmitEditing={(event) => this.props.onSubmitEditing?.(event)}
        returnKeyType="search"
        clearTextOnFocus
        underlineColorAndroid="#0090ff40"
      />
    );
    if (!IOS) {
      return (
        <View style={[styles.bar, style]}>
          {filter}
          {input}
        </View>
      );
    }
    return (
      <View style={[styles.bar, styles.wide, style]}>
        <View style={styles.box}>
          {filter ?? <Image source={icon} style={styles.icon} />}
          {input}
        </View>
        <TouchableOpacity accessibilityRole="button" onPress={this.cancel}>
          <QZText style={styles.cancel}>{texts.cancel}</QZText>
        </TouchableOpacity>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', backgroundColor: StaticColor.COLOR10 },
  wide: { width: Dimensions.get('window').width },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 30,
    marginStart: 10,
    backgroundColor: StaticColor.COLOR7,
    borderWidth: 0.5,
    borderColor: StaticColor.COLOR5,
    borderRadius: 4,
  },
  icon: { width: 14, height: 14, marginHorizontal: 5 },
  input: { flex: 1, height: IOS ? 28 : 48, color: StaticColor.COLOR1, fontSize: TEXT },
  besideFilter: { marginStart: IOS ? 8 : 5 },
  filter: {
    flexDirection: 'row',
    alignItems: 'center',
    ...(IOS ? { height: 25, marginStart: 10, marginEnd: 8 } : { height: 39, marginEnd: 5 }),
  },
  filterText: { minWidth: 4 * TEXT, maxWidth: 100, color: StaticColor.COLOR2, fontSize: TEXT },
  arrow: { width: 12, height: 12, marginStart: 10 },
  cancel: { margin: 10, color: StaticColor.COLOR14, fontSize: FontSize.CHARACTER4 },
  row: { justifyContent: 'center', height: 44, marginHorizontal: 10 },
  rowText: { color: StaticColor.COLOR1, fontSize: FontSize.CHARACTER14 },
  selected: { color: StaticColor.COLOR14 },
});
