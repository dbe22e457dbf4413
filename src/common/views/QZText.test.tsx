import { render, screen } from '@testing-library/react-native';
import * as StaticColor from './base/StaticColor';
import { QZText } from './QZText';

test('a text has a colour of its own, unless it stands in another one', () => {
  const { rerender } = render(<QZText>alone</QZText>);
  expect(screen.getByText('alone')).toHaveStyle({ color: StaticColor.COLOR1 });
  rerender(
    <QZText style={{ color: 'white' }}>
      outer <QZText style={{ fontWeight: 'bold' }}>inner</QZText>
    </QZText>,
  );
  expect(screen.getByText('inner')).not.toHaveStyle({ color: StaticColor.COLOR1 });
});
