import { PEOPLE } from './people';

/* What people say of each news, who likes it, and who keeps it. All of it changes with what users do. */

export interface SampleComment {
  id: string;
  /** Newer comments have higher ones. */
  cmt_id: number;
  uid: string;
  op_time: number;
  content: string;
}

export interface Talk {
  /** Newest first. */
  comments: SampleComment[];
  /** User ids, in the order in which they came. */
  likers: string[];
  isOpen: boolean;
}

const WORDS = [
  '写得真好！',
  '三号车间的同事们辛苦了，我在那里实习过两个月，每天开工前的安全提示到现在还记得。希望能多介绍一些具体的做法，让别的车间也能学一学。',
  '请问什么时候开始？',
  '👍👍👍',
  '<b>1 < 2</b> 这样写会不会出错？',
  '已转发给班组\n明天晨会一起学习',
];

const HOUR = 3_600_000;
const START = Date.now();

/** Some have left since, and nobody knows their names any more. */
const personAt = (index: number) => PEOPLE[index % (PEOPLE.length + 1)]?.uid ?? '200001';

const talks = new Map<string, Talk>();

/** The number at the end of its id says how much there is to a news. */
export function talkOf(newsId: string): Talk {
  const number = Number(newsId.split('-')[1] ?? 0);
  const talk = talks.get(newsId) ?? {
    comments: Array.from({ length: (number * 7) % 41 }, (_, index) => ({
      id: `${newsId}-c${index}`,
      cmt_id: 1000 - index,
      uid: personAt(number + index * 5),
      op_time: START - index ** 2 * HOUR * 0.3,
      content: WORDS[index % WORDS.length] ?? '',
    })),
    likers: Array.from({ length: (number * 3) % 8 }, (_, index) => personAt(number + 2 + index)),
    isOpen: number % 5 !== 4,
  };
  talks.set(newsId, talk);
  return talk;
}

export const allTalks = () => [...talks.values()];
