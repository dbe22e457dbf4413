/* Where a page would stand, tells of the mistake in the sources that keeps its bundle from being built. */
globalThis.showMistake = async (bundle, notice) => {
  const failure = await (await fetch(bundle)).json();
  notice.className = 'mistake';
  // The message is coloured for a terminal.
  notice.innerText = failure.message.replaceAll(/\u001b\[\d+m/g, '');
};
