import { createRoot } from 'react-dom/client';
import { parseAddress } from '../phone/address';
import { createHost } from '../phone/createHost';
import { Phone } from '../phone/Phone';
import { App } from './App';
import { setFault } from './faults';

const phone = new Phone(location.origin);

/** Each page's frame fetches its host here before it loads its bundle. */
globalThis.simulator = {
  phone,
  hostOf(pageId, inside) {
    const page = phone.snapshot().pages.find(({ id }) => id === pageId);
    const target = parseAddress(inside);
    if (page && target.kind === 'component') {
      return createHost(phone, { ...page, componentId: target.id, request: target.request });
    }
    phone.silence(pageId);
    return page && createHost(phone, page);
  },
};

// A fault of an earlier visit ends with that visit.
setFault({ kind: 'none', where: '' });
createRoot(document.getElementById('app') as HTMLElement).render(<App phone={phone} />);
