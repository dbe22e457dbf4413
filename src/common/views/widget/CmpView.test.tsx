import { fireEvent, render, screen } from '@testing-library/react-native';
import { UIManager } from 'react-native';
import { fakeHost } from '#/host/testing/fakeHost';
import { CmpView } from './CmpView';

test('a page shows inside this one, or opens by a button where the host has no view for it', () => {
  const host = fakeHost();
  const isOffered = jest.spyOn(UIManager, 'hasViewManagerConfig').mockReturnValue(false);
  const { rerender } = render(<CmpView cmp="cmp://other/学" />);
  fireEvent.press(screen.getByRole('button', { name: '打开' }));
  expect(host.QzInstances.tov_kitestack?.goPage).toHaveBeenCalledWith({ page: 'cmp://other/%E5%AD%A6' });

  isOffered.mockImplementation((name) => name === 'CmpView');
  rerender(<CmpView cmp="cmp://other/学" />);
  expect(screen.toJSON()).toMatchObject({ type: 'CmpView', props: { cmp: 'cmp://other/学' } });
});
