/* Plays the script engine of one page: first the host's object, then the bundle, then its root. */
const query = new URLSearchParams(location.search);
// A page inside this one finds it here.
globalThis.simulator = parent.simulator;
const host = simulator.hostOf(query.get('page'), query.get('inside'));
if (host) {
  globalThis.qzHost = host;
  document.documentElement.dir = host.played.rtl ? 'rtl' : 'ltr';
  // What a closed page still waits for breaks off. On a phone its scripts have ended and cannot complain.
  addEventListener('pagehide', () => {
    host.QzInstances.tov_sys.toast = () => {};
  });
  const notice = document.getElementById('notice');
  notice.innerText = simulator.notice;
  const bundle = document.createElement('script');
  bundle.src = `/${query.get('entry')}/index.bundle?platform=web&dev=true`;
  bundle.onload = () => {
    notice.remove();
    globalThis.runBundle(document.getElementById('root'));
  };
  bundle.onerror = () => showMistake(bundle.src, notice);
  document.body.append(bundle);
}
