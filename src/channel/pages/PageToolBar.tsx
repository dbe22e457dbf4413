import { createContext, useContext } from 'react';
import { openPage } from '../openPage';
import { lookOf } from '../readPageParams';
import { tagNamed } from '../store/tagLevels';
import { LangComponent } from '../texts';
import { BgToolBar } from '../views/BgToolBar';
import { toolBarLook } from '../views/toolBarLook';
import type { Page } from './Page';
import { fillAddress, toolBarActions } from './toolBarActions';
import type { PageData } from './usePageData';

/** The title of a page, where it may come later than the page. */
export const PageTitle = createContext<string | undefined>(undefined);

/** The bar of a page that was opened by itself. */
export function PageToolBar({ page, data }: { page: Page; data: PageData }) {
  const { showToolbar, showToolbarBack = true, channelMode, tagId, isXUi, isNewUi } = page;
  const title = useContext(PageTitle);
  if (!showToolbar) return null;

  const { tags, contentId = '', chosenTags } = data;
  const tag = tags && tagId ? tagNamed(tags, tagId) : undefined;
  const isClassic = lookOf(page) === 'classic';
  const open = (address = '') => {
    if (address) openPage(isClassic ? fillAddress(address, String(contentId), chosenTags) : address);
  };
  return (
    <BgToolBar
      {...toolBarLook(showToolbarBack, isXUi)}
      title={channelMode === 'community' ? LangComponent.communityTitle : title || page.title || tag?.title}
      isNewUi={isNewUi}
      singlePage={page.singlePage}
      actions={toolBarActions(page)}
      onActionSelected={({ extra }) => open(extra)}
    />
  );
}
