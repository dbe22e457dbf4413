import { createContext, use, type ReactNode } from 'react';

/** What `ExitBar` shows on a screen. */
export const ExitBarContext = createContext<ReactNode>(null);

/**
 * Stands above a screen that draws its own bar for as long as it cannot: an iPhone has no back key. It is nothing
 * where the stack gives the screen a header.
 */
export function ExitBar() {
  return use(ExitBarContext);
}
