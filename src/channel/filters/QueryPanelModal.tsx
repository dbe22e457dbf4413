import type { Ref } from 'react';
import { FilterButtons, type FilterButtonsProps } from './FilterButtons';
import { useFloatingBar, type FloatingBarHandle } from './useFloatingBar';

export interface QueryPanelModalProps extends FilterButtonsProps {
  ref?: Ref<FloatingBarHandle>;
  defaultVisible?: boolean;
}

/** The filters of a classic or V page while their row in the list is scrolled away. */
export function QueryPanelModal({ ref, defaultVisible, ...buttons }: QueryPanelModalProps) {
  return useFloatingBar(ref, defaultVisible) ? <FilterButtons {...buttons} /> : null;
}
