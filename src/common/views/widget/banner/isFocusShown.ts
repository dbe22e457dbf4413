/** Whether the focus that has come belongs to somebody who moves it. On phones it comes only to them. */
export const isFocusShown = () => true;
