import * as library from './index';

/** What others take from the library by name; a name that is missing crashes the screen that draws it. */
const OFFERED = `
init resolveAssetSource EventEmitter dismissKeyboard BasePage BaseScreen StatusBar Toolbar Image
Avatar transformUri SegmentedControl ModalDropdown TextInput TextArea ItemInput ItemInputArea
ItemInfo ItemGroup SearchView SearchInputView StateContainer BaseState EmptyState LoadingState
FailState PageState Dialog AlertDialog ActionSheet BottomAlertDialog PickerDialog createScreen
ScreenBuilder screenBuilder actions reducers store State restdao restDao Base64 PageUtil FontSize
StaticColor AppEventEmitter DebugLog ItemAvatarTitleButton ItemAvatarTitleTime ItemPicTitleProgress
ItemDoubleSubtitle ItemBigAvatar ItemSmallAvatar ItemSmallIcon ItemMultiLineSubtitle
ItemSearchResult ItemOnlyText Button ImageButton SimpleButton ItemInputBox InputAreaBox
SimpleTextInput OptionBox AnswerOptionBox Switch Toast Badge Picker DatePickerAndroid
DatePickerModalIOS Slider Calendar SolarLunar Filter Shape Tree TabNavigator TabBarIcon Category
ProgressBar ProgressCircle SortItem AscDescSort DropdownSort DropdownLevelSort DropdownFilter
SortBar ShortCut AddressSelector dismissKeyboardHOC KSTWebView ImagePagerAndroid
AlphabetSectionListView SectionIndexView MasonryList QZText ImageCapInset ImageViewPager QzCalendar
`;

test('the library offers every name that others rely on', () => {
  const missing = OFFERED.trim()
    .split(/\s+/)
    .filter((name) => (library as Record<string, unknown>)[name] === undefined);
  expect(missing).toEqual([]);
});

test('a second name stands for the very same value', () => {
  expect(library.screenBuilder).toBe(library.ScreenBuilder);
  expect(library.restDao).toBe(library.restdao);
});
