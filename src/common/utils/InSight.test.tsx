import { AccessibilityInfo } from 'react-native';
import { render } from '@testing-library/react-native';
import { FailState } from '#/common/views/widget/state/FailState';
import { InSight } from './InSight';

test('who listens hears of a tab that has failed once it shows, not before', () => {
  const tell = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockImplementation(() => {});
  const tab = (isInSight: boolean) => (
    <InSight value={isInSight}>
      <FailState />
    </InSight>
  );
  const { rerender } = render(tab(false));
  expect(tell).not.toHaveBeenCalled();
  rerender(tab(true));
  expect(tell.mock.calls).toEqual([['网络出现故障']]);
  tell.mockRestore();
});
