import { closeHostPage } from '#/host/kitestack';
import type { Look, readPageParams } from '../readPageParams';
import { BgToolBar } from './BgToolBar';
import { toolBarLook } from './toolBarLook';

type Page = Pick<ReturnType<typeof readPageParams>, 'title' | 'menu' | 'showToolbarBack'>;

/** The bar that the page request asks for, with the actions that it names as "title|extra|show,…". */
export function getToolBar({ title, menu, showToolbarBack }: Page, { isNewUi, isXUi }: Look) {
  const actions = menu ? menu.split(',').map(readAction) : [];
  return (
    <BgToolBar
      {...toolBarLook(showToolbarBack, isXUi)}
      title={title}
      isNewUi={isNewUi}
      actions={actions}
      onActionSelected={({ extra }) => {
        if (extra === 'community') closeHostPage();
      }}
    />
  );
}

function readAction(text: string) {
  const [title, extra, show = 'hidden'] = text.split('|');
  return { title, extra, show, showWithText: true };
}
