import {
  asFlag,
  asNumber,
  asText,
  asTextOrNumber,
  isRecord,
  listOf,
  readRecord,
  recordOf,
  type Read,
} from '#/host/json';

/* What the services of the app market tell. All fields may be missing, unless the reader says otherwise. */

/** The paths of screenshots, in a list or by names; what is named "logo" is none. */
function asScreenshots(value: unknown): readonly string[] | undefined {
  if (!Array.isArray(value) && !isRecord(value)) return undefined;
  return Object.entries(value).flatMap(([name, path]) => (name === 'logo' ? [] : (asText(path) ?? [])));
}

/** The same as JSON text. A list stands in a record here, as `readRecord` reads nothing else. */
const asScreenshotsText = (text: unknown) =>
  typeof text === 'string' ? asScreenshots(readRecord(`{"all":${text}}`)?.all) : undefined;

const asPackage = recordOf({ expand_param: asText });
const readExpandParam = recordOf({ package_properties: recordOf({ package_name: asText }) });

/** What is further known of an app is a JSON text, which may name its Android package. */
export const packageNameIn = (further: ReturnType<typeof asPackage>) =>
  readExpandParam(readRecord(further?.expand_param))?.package_properties?.package_name;

const asDescription = recordOf({
  identifier: asText,
  title: asText,
  cover: asText,
  preview: asScreenshots,
  description: asText,
  size: asNumber,
  life_cycle: recordOf({ version: asText, last_update: asTextOrNumber }),
  extend: recordOf({ platform_code: asText }),
});

const asCounts = recordOf({
  download_count: asNumber,
  appraise_score: asNumber,
  appraise_count: asNumber,
  view_count: asNumber,
});

export const readMarketResource = recordOf({
  resource_type: recordOf({ name: asText }),
  resource: asDescription,
  counts: asCounts,
  info: asPackage,
  rank: recordOf({ total_score: asNumber, total_score_count: asNumber }),
});

export const readMarketRank = recordOf({
  items: listOf(recordOf({ resource: asDescription, counts: asCounts, extras: asPackage })),
});

export const readOpenPlatformApp = recordOf({
  icon_url: asText,
  name: asText,
  screenshot_urls: asScreenshotsText,
  description: asText,
  app_terminals: listOf(recordOf({ os: asText, install_url: asText })),
});

/** The score and the text of a comment are parts of it, each of its own kind. */
export const PartKind = { SCORE: 1, TEXT: 4 };

export const readAppraisePage = recordOf({
  items: listOf(
    recordOf({
      update_time: asTextOrNumber,
      user_name: asText,
      data: listOf(recordOf({ biz_mode_kind: asNumber, val: asNumber, content: asText })),
    }),
  ),
  total_count: asNumber,
});

export const readUserActionInfo = recordOf({ comment: asFlag });

export const readFavStatus = recordOf({
  items: listOf(recordOf({ is_fav: asFlag, fav_id: asNumber })),
});

export const readProject = recordOf({ market_vo: recordOf({ id: asText }, 'id') }, 'market_vo');

export const readDownloadInfo = recordOf({ download_url: asText });

export type AppDescription = Read<typeof asDescription>;
export type MarketResource = Read<typeof readMarketResource>;
export type MarketRank = Read<typeof readMarketRank>;
export type MarketRankItem = NonNullable<MarketRank['items']>[number];
export type OpenPlatformApp = Read<typeof readOpenPlatformApp>;
export type AppraisePage = Read<typeof readAppraisePage>;
export type AppraiseContent = NonNullable<AppraisePage['items']>[number];
export type UserActionInfo = Read<typeof readUserActionInfo>;
export type FavStatus = Read<typeof readFavStatus>;
export type DownloadInfo = Read<typeof readDownloadInfo>;
