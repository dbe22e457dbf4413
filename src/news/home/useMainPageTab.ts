import { useState } from 'react';
import { useEvent } from '../events';

/** Which of its tabs the main page shows. The header's drop-down tells of each choice. */
export function useMainPageTab(): number {
  const [index, setIndex] = useState(0);
  useEvent('MAIN_PAGE_SEGMENT_INDEX_CHANGE', setIndex);
  return index;
}
