/** A browser gives the focus to all that is clicked, too, and marks it only where the keyboard has moved it. */
export const isFocusShown = () => document.querySelector(':focus-visible') !== null;
