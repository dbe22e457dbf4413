import { memo, type ReactNode } from 'react';

/** Draws its child once, and never again while it stays: what is in it changes by its own state alone. */
export const StaticContainer = memo(
  function StaticContainer({ children }: { children: ReactNode }) {
    return children;
  },
  () => true,
);
