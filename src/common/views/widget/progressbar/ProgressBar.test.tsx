import { render, screen } from '@testing-library/react-native';
import { ProgressBar } from './ProgressBar';

test.each([
  [0.25, 25],
  [-1, 0],
  [1.5, 100],
  [undefined, 0],
  [NaN, 0],
])('a progress of %p fills %i in a hundred', (progress, now) => {
  render(<ProgressBar progress={progress} width={57} accessibilityLabel="下载" />);

  expect(screen.getByLabelText('下载')).toHaveAccessibilityValue({ now });
});
