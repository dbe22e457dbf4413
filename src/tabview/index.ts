export { DefaultTabBar } from './DefaultTabBar';
export { ElScrollableTabBar as ScrollableTabBar } from './ElScrollableTabBar';
export { ElTabItemView } from './ElTabItemView';
export { TabView } from './TabView';
export { LangComponent } from './texts';
