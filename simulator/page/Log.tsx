import { useState } from 'react';
import type { LogEntry } from '../phone/Phone';
import { translate, type Word } from '../translate';

const KINDS: Record<LogEntry['kind'], Word> = {
  page: '打开',
  event: '事件',
  toast: '提示',
  analytics: '统计',
  host: '宿主',
};

/** What went through the host, newest first, without the values of keys. */
export function Log({ entries }: { entries: readonly LogEntry[] }) {
  const [shown, setShown] = useState<LogEntry['kind']>();
  return (
    <section className="side log" aria-label={translate('日志')}>
      <h2>{translate('日志')}</h2>
      <div className="row wrap">
        {(Object.keys(KINDS) as LogEntry['kind'][]).map((kind) => (
          <button
            key={kind}
            aria-pressed={shown === kind}
            onClick={() => setShown(shown === kind ? undefined : kind)}
          >
            {translate(KINDS[kind])}
          </button>
        ))}
      </div>
      <ol>
        {entries
          .filter(({ kind }) => !shown || kind === shown)
          .map(({ id, kind, text }) => (
            <li key={id}>
              <b>{translate(KINDS[kind])}</b> {text}
            </li>
          ))}
      </ol>
    </section>
  );
}
