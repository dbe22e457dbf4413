import { memo, type ComponentType } from 'react';
import { ViewType } from '../constants/ViewType';
import { ResmallView } from '../mall/ResmallView';
import type { BlockProps } from '../pages/Page';
import { BannerBlock } from './BannerBlock';
import { IconsBlock } from './IconsBlock';
import { MessagesBlock } from './MessagesBlock';
import { PreviewCardsBlock, PreviewDaysBlock } from './PreviewBlocks';
import { RecommendedBatchBlock } from './RecommendedBatchBlock';
import { RecommendedBlock } from './RecommendedBlock';
import type { BlockType } from './rowsOf';
import { WindowBlock } from './WindowBlock';

const BLOCKS: Readonly<Record<BlockType, ComponentType<BlockProps>>> = {
  [ViewType.BANNER]: BannerBlock,
  [ViewType.WINDOW]: WindowBlock,
  [ViewType.GRID_RECOMMEND_COURSE]: RecommendedBlock,
  [ViewType.GRID_NEW_RECOMMEND]: RecommendedBatchBlock,
  [ViewType.ICON_NAVI]: IconsBlock,
  [ViewType.PREVIEW_CARD]: PreviewCardsBlock,
  [ViewType.PREVIEW_LIST]: PreviewDaysBlock,
  [ViewType.CHANNEL_MESSAGE]: MessagesBlock,
  [ViewType.CHANNEL_RESMALL]: ({ section }) => (
    <ResmallView Resmallsetting={section.setting} ResmallData={section.resmallData} />
  ),
};

/** Draws a section by its type, and again only when the section has changed. */
export const SectionBlock = memo(function SectionBlock({ type, ...props }: BlockProps & { type: BlockType }) {
  const Block = BLOCKS[type];
  return <Block {...props} />;
});
