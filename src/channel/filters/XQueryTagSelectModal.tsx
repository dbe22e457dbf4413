import type { Ref } from 'react';
import { TagLevelButtons, type TagLevelButtonsProps } from './TagLevelButtons';
import { useFloatingBar, type FloatingBarHandle } from './useFloatingBar';

export interface XQueryTagSelectModalProps extends TagLevelButtonsProps {
  ref?: Ref<FloatingBarHandle>;
  defaultVisible?: boolean;
}

/** The levels of an X page's tags while their row in the list is scrolled away. */
export function XQueryTagSelectModal({ ref, defaultVisible, ...buttons }: XQueryTagSelectModalProps) {
  return useFloatingBar(ref, defaultVisible) ? <TagLevelButtons {...buttons} /> : null;
}
