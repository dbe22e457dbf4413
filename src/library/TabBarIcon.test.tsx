import { render, screen } from '@testing-library/react-native';
import { Badge } from '#/common/views/widget/badge/Badge';
import { TabBarIcon } from './TabBarIcon';

test.each([
  [3, false, true, '3'],
  [100, undefined, true, '99+'],
  [-2, true, true, undefined],
  [0, false, false, undefined],
  [undefined, undefined, false, undefined],
])(
  'a count of %s with badgeShow %s shows a badge: %s, with the text %s',
  (badgeValue, badgeShow, shows, text) => {
    render(<TabBarIcon badgeValue={badgeValue} badgeShow={badgeShow} />);
    expect(screen.UNSAFE_getByType(Badge).children).toHaveLength(shows ? 1 : 0);
    expect(screen.queryByText(/./)?.props.children?.toString()).toBe(text);
  },
);
