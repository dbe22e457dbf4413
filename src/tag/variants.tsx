import { CascadeFilter } from './CascadeFilter';
import { DrawerFilter, type DrawerFilterProps } from './DrawerFilter';
import type { TagModalProps } from './TagModalProps';
import { TwoPaneFilter } from './TwoPaneFilter';
import type { TagFilterProps } from './useTagFilter';

/* The kinds of filters that a page can place. `subscribeSup` lets the user subscribe to what is chosen. */

export const ElTagModal = (props: TagModalProps) => <TwoPaneFilter {...props} kind="plain" />;

export const ElTagSubscriptionModal = (props: TagFilterProps) => (
  <TwoPaneFilter {...props} kind="subscription" />
);

export const ElTagModalV2 = (props: TagModalProps) => <DrawerFilter {...props} kind="plain" />;

export const ElTagSubscriptionModalV2 = (props: TagFilterProps) => (
  <DrawerFilter {...props} kind="subscription" />
);

/** For tablets. It has no button for subscriptions. */
export const ElTagSubscriptionModalPdV2 = (props: Omit<DrawerFilterProps, 'kind'>) => (
  <DrawerFilter {...props} kind="tablet" />
);

export const ElTagSubscriptionModalV3 = (props: TagModalProps) => <CascadeFilter {...props} look="classic" />;

export const XElTagSubscriptionModalV3 = (props: TagModalProps) => <CascadeFilter {...props} look="x" />;
