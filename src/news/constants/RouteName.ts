import { COMPONENT_ID } from './COMPONENT_ID';
import { named } from './named';

const screens = named(
  'OldNewsList',
  'NewsList',
  'TopicList',
  'NewsDetail',
  'Comment',
  'PhotoViewer',
  'Praise',
  'HonorList',
  'HonorPost',
  'AuditList',
  'NewsDetailFile',
  'MainPage',
  'NewsTagList',
  'CategorySubscribe',
);

export type ScreenName = keyof typeof screens;

type RouteNames = { readonly [Name in ScreenName]: `${typeof COMPONENT_ID}/${Name}` };

/** The screens of the news component, as its navigator knows them. */
export const RouteName = Object.fromEntries(
  Object.keys(screens).map((name) => [name, `${COMPONENT_ID}/${name}`]),
) as RouteNames;
