/*
 * The whole library by name, for code outside this repository. Our own sources import the modules themselves,
 * so that a bundle carries only what it uses.
 */
import * as actions from './store/actions';
import * as reducers from './store/reducers';
import * as store from './store/store';
import * as PageUtil from './utils/PageUtil';
import * as restdao from './utils/restdao';
import * as FontSize from './views/base/FontSize';
import * as StaticColor from './views/base/StaticColor';

export { actions, FontSize, PageUtil, reducers, restdao, restdao as restDao, StaticColor, store };

export { init } from './init';
export { createScreen, ScreenBuilder, ScreenBuilder as screenBuilder } from './route/createScreen';
export { State } from './store/State';

export { AppEventEmitter } from './utils/AppEventEmitter';
export { Base64 } from './utils/Base64';
export { DebugLog } from './utils/DebugLog';
export { dismissKeyboard } from './utils/dismissKeyboard';
export { dismissKeyboardHOC } from './utils/dismissKeyboardHOC';
export { EventEmitter } from './utils/EventEmitter';
export { resolveAssetSource } from './utils/resolveAssetSource';
export { fillIn as format } from './utils/textTable';

export { BasePage } from './views/pages/BasePage';
export { BaseScreen } from './views/pages/BaseScreen';
export { QZText } from './views/QZText';

export { Switch } from 'react-native';
export { AddressSelector } from './views/widget/addressselector/AddressSelector';
export { Badge } from './views/widget/badge/Badge';
export { Button } from './views/widget/button/Button';
export { ImageButton } from './views/widget/button/ImageButton';
export { SimpleButton } from './views/widget/button/SimpleButton';
export { Calendar, Calendar as QzCalendar } from './views/widget/calendar/Calendar';
export { SolarLunar } from './views/widget/calendar/utils/SolarLunar';
export { Category } from './views/widget/category/Category';
export {
  DatePicker as DatePickerAndroid,
  DatePicker as DatePickerModalIOS,
} from './views/widget/datepicker/DatePicker';
export { ActionSheet } from './views/widget/dialog/ActionSheet';
export { AlertDialog } from './views/widget/dialog/AlertDialog';
export { BottomAlertDialog } from './views/widget/dialog/BottomAlertDialog';
export { Dialog } from './views/widget/dialog/Dialog';
export { PickerDialog } from './views/widget/dialog/PickerDialog';
export { Filter } from './views/widget/filter/Filter';
export { Avatar } from './views/widget/image/Avatar';
export { Image } from './views/widget/image/Image';
export { transformUri } from './views/widget/image/transformUri';
export {
  ImagePager as ImagePagerAndroid,
  ImagePager as ImageViewPager,
} from './views/widget/imagepager/ImagePager';
export { AlphabetSectionListView } from './views/widget/indexview/AlphabetSectionListView';
export { SectionIndexView } from './views/widget/indexview/SectionIndexView';
export { ItemInput } from './views/widget/input/ItemInput';
export { ItemInputArea } from './views/widget/input/ItemInputArea';
export { TextArea } from './views/widget/input/TextArea';
export { TextInput } from './views/widget/input/TextInput';
export { InputAreaBox } from './views/widget/inputbox/InputAreaBox';
export { ItemInputBox } from './views/widget/inputbox/ItemInputBox';
export { SimpleTextInput } from './views/widget/inputbox/SimpleTextInput';
export { ItemGroup } from './views/widget/item/ItemGroup';
export { ItemInfo } from './views/widget/item/ItemInfo';
export { ItemAvatarTitleButton } from './views/widget/listitem/ItemAvatarTitleButton';
export { ItemAvatarTitleTime } from './views/widget/listitem/ItemAvatarTitleTime';
export { ItemBigAvatar } from './views/widget/listitem/ItemBigAvatar';
export { ItemDoubleSubtitle } from './views/widget/listitem/ItemDoubleSubtitle';
export { ItemMultiLineSubtitle } from './views/widget/listitem/ItemMultiLineSubtitle';
export { ItemOnlyText } from './views/widget/listitem/ItemOnlyText';
export { ItemPicTitleProgress } from './views/widget/listitem/ItemPicTitleProgress';
export { ItemSearchResult } from './views/widget/listitem/ItemSearchResult';
export { ItemSmallAvatar } from './views/widget/listitem/ItemSmallAvatar';
export { ItemSmallIcon } from './views/widget/listitem/ItemSmallIcon';
export { MasonryList } from './views/widget/MasonryList';
export { ModalDropdown } from './views/widget/ModalDropdown';
export { AnswerOptionBox } from './views/widget/optionbox/AnswerOptionBox';
export { OptionBox } from './views/widget/optionbox/OptionBox';
export { Picker } from './views/widget/picker/Picker';
export { ProgressBar } from './views/widget/progressbar/ProgressBar';
export { ProgressCircle } from './views/widget/progressbar/ProgressCircle';
export { ImageCapInset } from './views/widget/publiclibs/ImageCapInset';
export { SearchInputView } from './views/widget/search/SearchInputView';
export { SearchView } from './views/widget/search/SearchView';
export { SegmentedControl } from './views/widget/SegmentedControl';
export { Shape } from './views/widget/shape/Shape';
export { ShortCut } from './views/widget/shortcut/ShortCut';
export { Slider } from './views/widget/Slider';
export { AscDescSort } from './views/widget/sort/AscDescSort';
export { DropdownFilter } from './views/widget/sort/DropdownFilter';
export { DropdownLevelSort } from './views/widget/sort/DropdownLevelSort';
export { DropdownSort } from './views/widget/sort/DropdownSort';
export { SortBar } from './views/widget/sort/SortBar';
export { SortItem } from './views/widget/sort/SortItem';
export { BaseState } from './views/widget/state/BaseState';
export { EmptyState } from './views/widget/state/EmptyState';
export { FailState } from './views/widget/state/FailState';
export { LoadingState } from './views/widget/state/LoadingState';
export { PageState } from './views/widget/state/PageState';
export { StateContainer } from './views/widget/state/StateContainer';
export { StatusBar } from './views/widget/StatusBar';
export { TabBarIcon } from './views/widget/tabbaricon/TabBarIcon';
export { TabNavigator } from './views/widget/TabNavigator';
export { Toast } from './views/widget/Toast';
export { Toolbar } from './views/widget/Toolbar';
export { Tree } from './views/widget/tree/Tree';
export { KSTWebView } from './views/widget/webview/KSTWebView';
