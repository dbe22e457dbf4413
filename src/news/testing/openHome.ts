import { fireEvent, screen } from '@testing-library/react-native';
import { fakeServices } from '#/common/testing/fakeServices';
import { wait } from '#/common/testing/wait';
import { openNews } from './openNews';

type Answers = Parameters<typeof fakeServices>[0];

export const press = async (name: string | RegExp) => {
  // A menu or a grid lies over the tabs.
  fireEvent.press(screen.getAllByRole('button', { name }).at(-1));
  await wait(1000);
};

export const categories = (parent_category_id: string, ...names: string[]) =>
  names.map((name) => ({ id: name, name, parent_category_id, cover_img: name }));
export const answer = (items: readonly unknown[], rest = {}) => [200, { items, ...rest }] as const;
export const config = (categories: object) => [200, { categories }] as const;

/** Opens the news home. Its services have no more than the test gives them. */
export async function openHome(answers: Answers, properties: object = {}, params = {}) {
  const requests = fakeServices({
    // The first that fits an address answers it.
    ...answers,
    'custom-news-page-tab': answer([]),
    'subscriptions/my': answer([]),
    subscriptions: [200, null],
    classifications: answer([]),
    configs: config({}),
    audits: [200, { count: 3 }],
    'news?': answer([]),
    carousel: answer([]),
    counters: answer([]),
    ...answers,
  });
  const trigger = jest.fn();
  const host = openNews('newsHomePage', params, {
    Analytics: { trigger },
    QzInstances: {
      tov_kitestack: {
        getComponentConfig: (_question, ok) => ok(JSON.stringify(properties)),
        goPage: jest.fn(),
      },
    },
  });
  await wait(1000);
  /** The categories whose news were asked for. */
  const lists = () =>
    requests().flatMap(({ address }) => /carousel.*category=([^&]*)/.exec(address)?.[1] ?? []);
  return {
    host,
    requests,
    lists,
    clicks: () =>
      trigger.mock.calls.flatMap(([name, params]) => (name.endsWith('screen_click') ? [params] : [])),
  };
}
