import dayjs from 'dayjs';
import { format } from '#/common/utils/textTable';
import { plainFileName } from '#/common/utils/plainFileName';
import { getUrlForDentryId } from '#/host/files';
import { asNumber, asText, listOf, recordOf } from '#/host/json';
import { getServiceConfig } from '#/host/kitestack';
import { serviceAddress } from '../api';
import { handleSpecialTag, parse_news_image } from '../article/articleMarkup';
import { COMPONENT_ID } from '../constants/COMPONENT_ID';
import { texts } from '../texts';

/* A whole news: what the service tells of it, and what its page shows. */

/** Lists that belong together by their order keep the places of what cannot be read. */
const places = (value: unknown) => (Array.isArray(value) ? value.map(asText) : undefined);

const readAttachment = recordOf(
  // An empty name would be a line that nobody can tap.
  {
    dentry_id: asText,
    name: (value: unknown) => plainFileName(asText(value) ?? '') || texts.photosNewsDetail.newsFile,
  },
  'dentry_id',
);

export const readNewsRecord = recordOf(
  {
    type: asText,
    scope_id: asText,
    scope_type: asText,
    title: asText,
    publish_time: asNumber,
    source: asText,
    /** An article, as its editor has written it. */
    content: asText,
    files: listOf(readAttachment),
    categories: listOf(asText),
    tags: places,
    tags_name: places,
    tags_icon: places,
    /** The pictures of a photo set, by their content ids. */
    images: listOf(recordOf({ url: asText, desc: asText })),
    /** Where a web page lies that is a news. */
    link: asText,
  },
  'type',
);

type NewsRecord = NonNullable<ReturnType<typeof readNewsRecord>>;

/** A file that goes with a news. */
export type Attachment = NonNullable<ReturnType<typeof readAttachment>>;

export interface NewsTag {
  id: string;
  name: string;
  /** The address of a picture that stands for the name. */
  icon?: string;
}

export interface PicArticleInfo {
  title?: string;
  publishTime: string;
  source?: string;
  /** Markup, ready for the page of the article. */
  content: string;
  files: readonly Attachment[];
  tags: readonly NewsTag[];
}

export interface PhotoInfo {
  url: string | null;
  desc?: string;
  /** Its position in the set, from 1. */
  index: number;
  totalCount: number;
  /** When and where the set came out. */
  publishInfo?: string;
  files?: readonly Attachment[];
}

/** What the page of a news shows, by the type of the news. Of types that the app does not know it shows nothing. */
export type NewsDetailData = Pick<NewsRecord, 'title' | 'categories'> &
  (
    | ({ newsType: '1' } & PicArticleInfo)
    | { newsType: '2'; photoInfos: readonly PhotoInfo[] }
    | { newsType: '3'; instance: { link?: string } }
    | { newsType: '0' }
  );

export async function parseNewsDetail(record: NewsRecord): Promise<NewsDetailData> {
  const { type, title, categories, link } = record;
  const shared = { title, categories };
  switch (type) {
    case '1':
      return { ...shared, newsType: type, ...(await makePicArticleInfo(record)) };
    case '2':
      return { ...shared, newsType: type, photoInfos: await makePhotoInfos(record) };
    case '3':
      return { ...shared, newsType: type, instance: { link } };
    default:
      return { ...shared, newsType: '0' };
  }
}

const timeOf = ({ publish_time }: NewsRecord) =>
  publish_time === undefined ? '' : dayjs(publish_time).format('MM-DD HH:mm');

async function makePicArticleInfo(record: NewsRecord): Promise<PicArticleInfo> {
  // The component's services may have a page that plays the videos of an outside site.
  const [csHost, { video_player_url }, tags] = await Promise.all([
    serviceAddress('cs_url'),
    getServiceConfig(COMPONENT_ID),
    tagsOf(record),
  ]);
  const { title, source, content = '', files = [] } = record;
  return {
    title,
    publishTime: timeOf(record),
    source,
    content: parse_news_image(handleSpecialTag(content, video_player_url), csHost),
    files,
    tags,
  };
}

const TAG_ICON = 80;

/** A service that leaves out one of the three lists shows no tags, and a tag without a name and an icon is none. */
async function tagsOf({ tags, tags_name, tags_icon }: NewsRecord): Promise<readonly NewsTag[]> {
  if (!tags || !tags_name || !tags_icon) return [];
  const all = await Promise.all(
    tags.map(async (id = '', place) => {
      const icon = tags_icon[place];
      return { id, name: tags_name[place] ?? '', icon: icon && (await getUrlForDentryId(icon, TAG_ICON)) };
    }),
  );
  return all.filter(({ name, icon }) => name || icon);
}

const PHOTO = 960;

function makePhotoInfos(record: NewsRecord): Promise<readonly PhotoInfo[]> {
  const { images = [], source, files } = record;
  const time = timeOf(record);
  const publishInfo = source ? format(texts.photosNewsDetail.comeFrom, time, source) : time;
  return Promise.all(
    images.map(async ({ url, desc }, place) => ({
      url: url ? await getUrlForDentryId(url, PHOTO) : null,
      desc,
      index: place + 1,
      totalCount: images.length,
      publishInfo,
      files,
    })),
  );
}
