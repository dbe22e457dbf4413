/* The filters by tags, for other packages. Code in this repository imports the modules themselves. */
import { TagModal } from './TagModal';

export { TagModal };
export * from './variants';
export type { CatalogFilter, TagNode } from './records';
export type { TagListener, TagModalHandle, TagModalProps } from './TagModalProps';
export default TagModal;
