/** What the host can configure for the component. */
export const CmpConfigKey = {
  PRAISE_ABLE: 'commentable',
  TITLE: 'title',
  BG_USE_COLOR: 'bgUseColor',
  BG_COLOR: 'bgColor',
  /** The web address of a news, with "{orgname}" and "{id}" in it. */
  NEWS_DETAIL: 'newsDetailUrl',
  CHECK_ACCESS: 'checkAccess',
  SEARCH_ACCESS: 'searchAccess',
  /** Hides how often news were read, liked and commented. */
  HIDE_INTERACTION: 'hideInteraction',
} as const;

/** The host writes switches as flags or as text. */
export function isOn(value: unknown): boolean {
  return value === true || value === 'true';
}
