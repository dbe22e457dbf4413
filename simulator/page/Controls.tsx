import { useState, type ReactNode } from 'react';
import mapValues from 'lodash/mapValues';
import { USERS } from '../../service/samples/users';
import { COMPONENTS, componentById } from '../phone/components';
import type { Phone, PhoneState, Settings } from '../phone/Phone';
import { translate, type Word } from '../translate';
import { FAULTS, setFault, type Fault } from './faults';

// What any component may listen to.
const EVENTS = ['uc_on_login_success', 'EleRNViewWillAppear'];

export function Controls({ phone, state }: { phone: Phone; state: PhoneState }) {
  const { settings } = state;
  const [address, setAddress] = useState('');
  const change = (part: Partial<Settings>) => phone.change(part);
  return (
    <section className="side" aria-label={translate('设置')}>
      <h1>{translate('学习与工作组件')}</h1>
      <form
        className="row"
        onSubmit={(event) => {
          event.preventDefault();
          phone.open(address);
        }}
      >
        <input
          aria-label={translate('页面地址')}
          placeholder={translate('cmp:// 或 https://')}
          value={address}
          onChange={(event) => setAddress(event.target.value)}
        />
        <button>{translate('打开')}</button>
      </form>

      <h2>{translate('手机')}</h2>
      <Choice
        label="系统"
        value={settings.os}
        choices={{ android: 'Android', ios: 'iOS' }}
        onChange={(os) => change({ os })}
      />
      <Choice
        label="尺寸"
        value={settings.size}
        choices={{ phone: translate('手机'), small: translate('小屏'), tablet: translate('平板') }}
        onChange={(size) => change({ size })}
      />
      <Choice
        label="语言"
        value={settings.language}
        choices={{ 'zh-CN': '中文', en: 'English' }}
        onChange={(language) => change({ language })}
      />
      <Choice
        label="字号"
        value={String(settings.fontLevel)}
        choices={{
          '0': translate('小'),
          '1': translate('标准'),
          '2': translate('大'),
          '3': translate('特大'),
        }}
        onChange={(level) => change({ fontLevel: Number(level) })}
      />
      <Switch label="从右到左" on={settings.rtl} onChange={(rtl) => change({ rtl })} />
      <Switch label="已登录" on={settings.signedIn} onChange={(signedIn) => change({ signedIn })} />
      <Choice
        label="用户"
        value={settings.userId}
        choices={Object.fromEntries(USERS.map(({ id, name }) => [id, name]))}
        onChange={(userId) => change({ userId })}
      />
      <Network online={settings.online} onChange={(online) => change({ online })} />

      <ComponentControls phone={phone} state={state} />
    </section>
  );
}

function ComponentControls({ phone, state }: { phone: Phone; state: PhoneState }) {
  const [id, setId] = useState(COMPONENTS[0]?.id ?? '');
  // A page that opens brings what belongs to it.
  const opened = state.pages.findLast(({ kind }) => kind === 'component')?.componentId;
  const [followed, setFollowed] = useState(opened);
  if (opened !== followed) {
    setFollowed(opened);
    if (opened) setId(opened);
  }
  const { pages = [], events = [] } = componentById(id) ?? {};
  const names = Object.fromEntries(COMPONENTS.map((component) => [component.id, translate(component.name)]));
  return (
    <>
      <h2>{translate('组件')}</h2>
      <Choice label="组件" value={id} choices={names} onChange={setId} />
      <div className="row wrap">
        {pages.map(({ label, address }) => (
          <button key={address} title={address} onClick={() => phone.open(address)}>
            {translate(label)}
          </button>
        ))}
      </div>
      <label>
        {translate('组件配置（重开页面后生效）')}
        <textarea
          value={state.componentConfigs[id]}
          onChange={(event) => phone.configure('componentConfigs', id, event.target.value)}
        />
      </label>
      <label>
        {translate('服务配置（重开页面后生效）')}
        <textarea
          value={state.serviceConfigs[id]}
          onChange={(event) => phone.configure('serviceConfigs', id, event.target.value)}
        />
      </label>

      <h2>{translate('宿主事件')}</h2>
      <div className="row wrap">
        {[...EVENTS, ...events].map((name) => (
          <button key={name} onClick={() => phone.trigger(name, '')}>
            {name}
          </button>
        ))}
      </div>
    </>
  );
}

/** How the sample services answer: all of them, or those whose address holds a text. */
function Network({ online, onChange }: { online: boolean; onChange: (online: boolean) => void }) {
  const [fault, setShownFault] = useState<Fault>({ kind: 'none', where: '' });
  const apply = (part: Partial<Fault>) => {
    const next = { ...fault, ...part };
    setShownFault(next);
    setFault(online ? next : { kind: 'unreachable', where: '' });
  };
  return (
    <>
      <Switch
        label="联网"
        on={online}
        onChange={(on) => {
          onChange(on);
          setFault(on ? fault : { kind: 'unreachable', where: '' });
        }}
      />
      <Choice
        label="服务"
        value={fault.kind}
        choices={mapValues(FAULTS, (word) => translate(word))}
        onChange={(kind) => apply({ kind })}
      />
      <label className="row">
        <span>{translate('仅限地址含')}</span>
        <input value={fault.where} onChange={(event) => apply({ where: event.target.value })} />
      </label>
    </>
  );
}

interface ChoiceProps<Value extends string> {
  label: Word;
  value: Value;
  choices: Readonly<Record<Value, string>>;
  onChange: (value: Value) => void;
}

function Choice<Value extends string>({ label, value, choices, onChange }: ChoiceProps<Value>) {
  return (
    <label className="row">
      <span>{translate(label)}</span>
      <select value={value} onChange={(event) => onChange(event.target.value as Value)}>
        {Object.entries<ReactNode>(choices).map(([choice, text]) => (
          <option key={choice} value={choice}>
            {text}
          </option>
        ))}
      </select>
    </label>
  );
}

function Switch({ label, on, onChange }: { label: Word; on: boolean; onChange: (on: boolean) => void }) {
  return (
    <label className="row">
      <span>{translate(label)}</span>
      <input type="checkbox" checked={on} onChange={(event) => onChange(event.target.checked)} />
    </label>
  );
}
