import { createRoot } from 'react-dom/client';
import { parseAddress } from '../phone/address';
import { createHost } from '../phone/createHost';
import { Phone } from '../phone/Phone';
import { readsChinese, translate } from '../translate';
import { App } from './App';
import { setFault } from './faults';

const phone = new Phone(location.origin);
document.documentElement.lang = readsChinese() ? 'zh-CN' : 'en';
document.title = translate('学习与工作组件 · 模拟器');

/** Each page's frame fetches its host here before it loads its bundle. */
globalThis.simulator = {
  phone,
  notice: translate('正在构建页面…'),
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
