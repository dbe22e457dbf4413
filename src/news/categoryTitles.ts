import type { NewsCategory, NewsItem } from './records';
import { texts } from './texts';

/* Names of categories, for usage events. What has none counts as one of all news. */

type Categories = readonly NewsCategory[] | undefined;

const { allTitle } = texts.newsList;

const categoryWith = (categories: Categories, id: string | undefined) =>
  categories?.find((category) => category.id === id);

export function getCategoryTitleById(categories: Categories, id: string | undefined): string {
  return categoryWith(categories, id)?.name ?? allTitle;
}

/** The name of the category of the top level to which a category belongs. */
export function getParentCategoryTitleById(categories: Categories, id: string): string {
  const category = categoryWith(categories, id);
  const isTop = category?.parent_category_id === '0';
  return getCategoryTitleById(categories, isTop ? id : category?.parent_category_id);
}

export function getCategoryTitle(categories: Categories, news?: Partial<NewsItem>): string {
  return news?.categories?.map((id) => getParentCategoryTitleById(categories, id)).join() ?? allTitle;
}
