/*
 * Runs in the frame of each measured page, before the page. The window around it holds what is wanted: `content`,
 * a text that shows with the first content, and `card`, the name of what draws the cards of a list.
 */
if (window !== top) {
  const { content = '', card, tell } = top.wanted;

  const finish = () => {
    const bundle = performance.getEntriesByType('resource').find(({ name }) => name.includes('.bundle'));
    // On a phone the bundle is there already.
    tell({ size: bundle.decodedBodySize, time: performance.now() - bundle.responseEnd });
  };
  new MutationObserver((_changes, observer) => {
    const text = document.getElementById('root')?.textContent;
    if (!text || !text.includes(content)) return;
    observer.disconnect();
    // The frame that shows it is still to be drawn.
    requestAnimationFrame(() => setTimeout(finish));
  }).observe(document, { childList: true, subtree: true, characterData: true });

  const PERFORMED_WORK = 1;
  window.cards = { drawn: 0, redrawn: 0 };
  const count = (fiber) => {
    for (let child = fiber.child; child; child = child.sibling) {
      const { type, alternate, flags } = child;
      if (type?.name === card) {
        if (!alternate) window.cards.drawn++;
        else if (flags & PERFORMED_WORK) window.cards.redrawn++;
      }
      // What has the same children as before was left alone.
      if (child.child !== alternate?.child) count(child);
    }
  };
  if (card) {
    // Release builds, too, report to the toolkit's developer tools.
    window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
      supportsFiber: true,
      inject() {},
      onCommitFiberRoot: (_renderer, { current }) => count(current),
    };
  }
}
