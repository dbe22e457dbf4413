/* Plays the script engine of one page: first the host's object, then the bundle, then its root. */
const query = new URLSearchParams(location.search);
const host = parent.simulator.hostOf(query.get('page'));
if (host) {
  globalThis.qzHost = host;
  document.documentElement.dir = host.played.rtl ? 'rtl' : 'ltr';
  const bundle = document.createElement('script');
  bundle.src = `/${query.get('entry')}/index.bundle?platform=web&dev=true`;
  bundle.onload = () => globalThis.runBundle(document.getElementById('root'));
  // A mistake in the sources shows where the page would stand.
  bundle.onerror = async () => {
    const failure = await (await fetch(bundle.src)).json();
    document.body.innerText = failure.message;
  };
  document.body.append(bundle);
}
