/* How the favourites know a news. */

export { getNewsDetailComURL as getLink, getNewsDetailWebURL as getLinkWeb } from '../share/newsAddress';

export const getSourceId = (newsId: string) => `com.qz.social.news${newsId}`;
