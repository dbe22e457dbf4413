import { render, screen } from '@testing-library/react-native';
import { PreviewItemView } from './PreviewItemView';

test.each([
  ['2030-12-30T23:00', '今天 12-30 星期一'],
  ['2030-12-31T00:10', '明天 12-31 星期二'],
  ['2031-01-01T00:10', '后天 2031-01-01 星期三'],
  ['2031-01-02T00:10', '2031-01-02 星期四'],
  ['2030-12-29T10:00', '12-29 星期天'],
])('what begins at %s stands under %s', (start_time, day) => {
  jest.useFakeTimers({ now: new Date('2030-12-30T08:00') });
  render(<PreviewItemView previewData={{ title: 'A', start_time, isShowTime: true }} />);
  expect(screen.getByText(day)).toBeOnTheScreen();
});
