import { useSyncExternalStore } from 'react';
import type { Phone } from '../phone/Phone';
import { Controls } from './Controls';
import { Log } from './Log';
import { PhoneView } from './PhoneView';

export function App({ phone }: { phone: Phone }) {
  const state = useSyncExternalStore(phone.subscribe, phone.snapshot);
  return (
    <main>
      <Controls phone={phone} state={state} />
      <PhoneView phone={phone} state={state} />
      <Log entries={state.log} />
    </main>
  );
}
