import { useImperativeHandle } from 'react';
import { hostToast } from '#/host/toast';
import type { TagModalProps } from './TagModalProps';

/** The filter by tags that fits a page's look and the size of its window. */
export function TagModal({ ref, isXUi, onSelectTagChanged }: TagModalProps) {
  useImperativeHandle(ref, () => ({
    show: () => undefined,
    hide: () => undefined,
    clearSelectTags: () => onSelectTagChanged?.(null),
    ...(isXUi && { showToast: hostToast }),
  }));
  return null;
}
