import { createRef } from 'react';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, render, screen } from '@testing-library/react-native';
import { wait } from '#/common/testing/wait';
import type { Anchor } from './useDropDown';
import { XElGuideTip, type GuideTipHandle } from './XElGuideTip';

const ANCHOR: Anchor = { measureInWindow: (tell) => tell(290, 100, 60, 40) };

beforeEach(() => {
  jest.useFakeTimers();
  return AsyncStorage.clear();
});
afterEach(() => jest.useRealTimers());

async function visit(): Promise<boolean> {
  const tip = createRef<GuideTipHandle>();
  render(<XElGuideTip ref={tip} />);
  tip.current?._showAndSetDistance(ANCHOR, 40, 60, '三年级');
  await wait(4499);
  return screen.queryByText('三年级') !== null;
}

test('the tip shows at the first visit only, and goes by itself', async () => {
  expect(await visit()).toBe(true);
  act(() => jest.advanceTimersByTime(1));
  expect(screen.queryByText('三年级')).toBeNull();
  expect(await visit()).toBe(false);
});

test('a mark that cannot be read counts as a visit', async () => {
  await AsyncStorage.setItem('channel_tag_filter_show_firsrt', '{');
  expect(await visit()).toBe(false);
});
