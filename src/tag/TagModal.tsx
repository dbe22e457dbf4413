import { useState } from 'react';
import { isTablet } from '#/host/platform';
import type { TagModalProps } from './TagModalProps';
import * as filters from './variants';

/** The filter that fits the page's look and the size of the window. */
export function TagModal(props: TagModalProps) {
  const [isPad] = useState(isTablet);
  if (props.isXUi) return <filters.XElTagSubscriptionModalV3 {...props} />;
  if (isPad) return <filters.ElTagSubscriptionModalPdV2 {...props} isPad />;
  const Filter = props.isNewUi ? filters.ElTagSubscriptionModalV2 : filters.ElTagSubscriptionModal;
  return <Filter {...props} subscribeSup={props.isTagShowSub} />;
}
