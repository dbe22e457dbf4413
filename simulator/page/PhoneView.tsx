import { useEffect, useRef, useState, useSyncExternalStore, type ReactNode } from 'react';
import { COMPONENTS } from '../phone/components';
import type { OpenPage, Phone, PhoneState, Settings } from '../phone/Phone';
import { translate } from '../translate';
import { PageFrame, pressBack, setBackground } from './PageFrame';

const SIZES: Record<Settings['size'], { width: number; height: number }> = {
  phone: { width: 375, height: 667 },
  small: { width: 320, height: 568 },
  tablet: { width: 768, height: 1024 },
};

const BEZEL = 10;
/** The height of what stands above and below the phone. */
const AROUND = 98;
/** How long a page takes to come, in milliseconds. */
const ARRIVAL = 300;

function watchWindow(onChange: () => void) {
  window.addEventListener('resize', onChange);
  return () => window.removeEventListener('resize', onChange);
}

export function PhoneView({ phone, state }: { phone: Phone; state: PhoneState }) {
  const { pages, settings, toast } = state;
  const frames = useRef(new Map<string, HTMLIFrameElement>());
  const [away, setAway] = useState(false);
  const top = pages.at(-1);
  const { width, height } = SIZES[settings.size];
  const room = useSyncExternalStore(watchWindow, () => window.innerHeight) - AROUND;
  const scale = Math.min(1, room / (height + 2 * BEZEL));

  useEffect(() => {
    for (const frame of frames.current.values()) setBackground(frame, away);
  }, [away]);

  const back = () => {
    if (!top) return;
    const frame = frames.current.get(top.id);
    if (!frame || !pressBack(frame)) phone.close(top.id);
  };

  return (
    <section className="phone" aria-label={translate('手机')}>
      <div style={{ width: (width + 2 * BEZEL) * scale, height: (height + 2 * BEZEL) * scale }}>
        <div
          className={`screen ${settings.os}`}
          style={{ width, height, borderWidth: BEZEL, transform: `scale(${scale})` }}
        >
          <Home phone={phone} covered={pages.length > 0} />
          {pages.map((page) => (
            <Layer key={page.id} kind="page" isTop={page === top}>
              <Page
                page={page}
                settings={settings}
                keep={(frame) => {
                  if (frame) frames.current.set(page.id, frame);
                  else frames.current.delete(page.id);
                }}
              />
            </Layer>
          ))}
          {away ? <div className="page away">{translate('应用在后台')}</div> : null}
          {toast ? (
            <div className="toast" role="status">
              {toast.message}
            </div>
          ) : null}
          <StatusBar />
        </div>
      </div>
      <div className="row keys">
        <button onClick={back} disabled={!top || away}>
          {translate('返回键')}
        </button>
        <button onClick={() => setAway(!away)}>{translate(away ? '回到前台' : '切到后台')}</button>
      </div>
    </section>
  );
}

function StatusBar() {
  return (
    <div className="status" aria-hidden>
      <span>9:41</span>
      <span>100%</span>
    </div>
  );
}

/** A phone moves its pages, and takes no touch until they rest: a second tap never meets the next page. */
function Layer({ kind, isTop, children }: { kind: 'home' | 'page'; isTop: boolean; children: ReactNode }) {
  const [isArriving, setIsArriving] = useState(true);
  useEffect(() => {
    if (!isTop) return undefined;
    const rest = setTimeout(() => setIsArriving(false), ARRIVAL);
    return () => {
      clearTimeout(rest);
      setIsArriving(true);
    };
  }, [isTop]);
  return (
    <div className={isArriving ? `${kind} arriving` : kind} aria-hidden={!isTop} inert={!isTop}>
      {children}
    </div>
  );
}

function Home({ phone, covered }: { phone: Phone; covered: boolean }) {
  return (
    <Layer kind="home" isTop={!covered}>
      {COMPONENTS.map(({ id, name, picture, pages }) => (
        <button key={id} onClick={() => pages[0] && phone.open(pages[0].address)}>
          <img src={`/simulator/page/res/${picture}@2x.png`} alt="" width={52} height={52} />
          {translate(name)}
        </button>
      ))}
    </Layer>
  );
}

interface PageProps {
  page: OpenPage;
  settings: Settings;
  keep: (frame: HTMLIFrameElement | null) => void;
}

function Page({ page, settings, keep }: PageProps) {
  if (page.kind === 'component') return <PageFrame page={page} settings={settings} keep={keep} />;
  if (page.kind === 'web') {
    return <iframe title={page.address} src={page.address} sandbox="allow-scripts allow-forms" />;
  }
  return (
    <dl className="foreign">
      <dt>{page.componentId}</dt>
      <dd>{page.request._jol_page_name}</dd>
      {Object.entries(page.request._jol_page_param ?? {}).map(([name, value]) => (
        <div key={name}>
          <dt>{name}</dt>
          <dd>{value}</dd>
        </div>
      ))}
    </dl>
  );
}
