/* Plays the script engine of one page: first the host's object, then the bundle, then its root. */
const query = new URLSearchParams(location.search);
const host = parent.simulator.hostOf(query.get('page'));
if (host) {
  globalThis.qzHost = host;
  document.documentElement.dir = host.played.rtl ? 'rtl' : 'ltr';
  const bundle = document.createElement('script');
  bundle.src = `/${query.get('entry')}/index.bundle?platform=web&dev=true`;
  bundle.onload = () => globalThis.runBundle(document.getElementById('root'));
  document.body.append(bundle);
}
