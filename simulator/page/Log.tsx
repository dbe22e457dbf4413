import { useState } from 'react';
import type { LogEntry } from '../phone/Phone';

const KINDS: Record<LogEntry['kind'], string> = {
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
    <section className="side log" aria-label="日志">
      <h2>日志</h2>
      <div className="row">
        {(Object.keys(KINDS) as LogEntry['kind'][]).map((kind) => (
          <button
            key={kind}
            aria-pressed={shown === kind}
            onClick={() => setShown(shown === kind ? undefined : kind)}
          >
            {KINDS[kind]}
          </button>
        ))}
      </div>
      <ol>
        {entries
          .filter(({ kind }) => !shown || kind === shown)
          .map(({ id, kind, text }) => (
            <li key={id}>
              <b>{KINDS[kind]}</b> {text}
            </li>
          ))}
      </ol>
    </section>
  );
}
