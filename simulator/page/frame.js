/* Plays the script engine of one page: first the host's object, then the bundle, then its root. */
const query = new URLSearchParams(location.search);
// A page inside this one finds it here.
globalThis.simulator = parent.simulator;
const host = simulator.hostOf(query.get('page'), query.get('inside'));
if (host) {
  globalThis.qzHost = host;
  document.documentElement.dir = host.played.rtl ? 'rtl' : 'ltr';
  const notice = document.getElementById('notice');
  const bundle = document.createElement('script');
  bundle.src = `/${query.get('entry')}/index.bundle?platform=web&dev=true`;
  bundle.onload = () => {
    notice.remove();
    globalThis.runBundle(document.getElementById('root'));
  };
  // A mistake in the sources shows where the page would stand.
  bundle.onerror = async () => {
    const failure = await (await fetch(bundle.src)).json();
    notice.className = 'mistake';
    // The message is coloured for a terminal.
    notice.innerText = failure.message.replaceAll(/\u001b\[\d+m/g, '');
  };
  document.body.append(bundle);
}
