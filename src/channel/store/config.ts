import type { ActionTypes } from './ActionTypes';
import { LoadState, type LoadStateValue } from './LoadState';

/** What the host has configured for the channel. Every value comes with the state of its load. */
export interface Config {
  host?: string | null;
  chost?: string | null;
  hostLoadState: LoadStateValue;
  language?: string | null;
  languageLoadState: LoadStateValue;
  /** The level, not a size. */
  fontSize?: number;
  fontLoadState: LoadStateValue;
  appKey?: string | null;
  bizType?: string | null;
  appKeyLoadState: LoadStateValue;
  componentConfig?: ComponentConfig | null;
  componentConfigLoadState: LoadStateValue;
}

/** The component's switches, as the host keeps them. */
export type ComponentConfig = Readonly<Record<string, unknown>>;

export interface ConfigState extends Config {
  /** All loads in one. */
  configLoadState: LoadStateValue;
}

type Types = typeof ActionTypes;
type Carries<Type extends keyof Types, Fields extends keyof Config> = { type: Types[Type] } & Pick<
  Config,
  Fields
>;

export type ConfigAction =
  | Carries<'FETCH_HOST', 'hostLoadState'>
  | Carries<'RECEIVE_HOST', 'host' | 'chost' | 'hostLoadState'>
  | { type: Types['FETCH_LANGUAGE']; LanguageLoadState: LoadStateValue }
  | Carries<'RECEIVE_LANGUAGE', 'language' | 'languageLoadState'>
  | Carries<'FETCH_FONTSIZE', 'fontLoadState'>
  | Carries<'RECEIVE_FONTSIZE', 'fontSize' | 'fontLoadState'>
  | Carries<'FETCH_APP_KEY', 'appKeyLoadState'>
  | Carries<'RECEIVE_APP_KEY', 'appKey' | 'bizType' | 'appKeyLoadState'>
  | Carries<'FETCH_COMPONENT_KEY', 'componentConfigLoadState'>
  | Carries<'RECEIVE_COMPONENT_KEY', 'componentConfig' | 'componentConfigLoadState'>;

const { UNDEFINED, LOADING, LOAD_SUCCESS, LOAD_FAIL } = LoadState;

const NOTHING_ASKED: ConfigState = {
  hostLoadState: UNDEFINED,
  languageLoadState: UNDEFINED,
  fontLoadState: UNDEFINED,
  appKeyLoadState: UNDEFINED,
  componentConfigLoadState: UNDEFINED,
  configLoadState: UNDEFINED,
};

export function config(state = NOTHING_ASKED, action: ConfigAction): ConfigState {
  const next = take(state, action);
  return next === state ? state : { ...next, configLoadState: combine(next) };
}

function take(state: ConfigState, action: ConfigAction): ConfigState {
  switch (action.type) {
    case 'FETCH_LANGUAGE':
      return { ...state, languageLoadState: action.LanguageLoadState };
    case 'FETCH_HOST':
    case 'RECEIVE_HOST':
    case 'RECEIVE_LANGUAGE':
    case 'FETCH_FONTSIZE':
    case 'RECEIVE_FONTSIZE':
    case 'FETCH_APP_KEY':
    case 'RECEIVE_APP_KEY':
    case 'FETCH_COMPONENT_KEY':
    case 'RECEIVE_COMPONENT_KEY': {
      const { type: _, ...values } = action;
      return { ...state, ...values };
    }
    default:
      return state;
  }
}

/**
 * Four loads always run, one after another; the component's switches are not asked for by every page. Without a
 * font level or switches the page opens all the same, with the standard ones.
 */
function combine(state: Config): LoadStateValue {
  const needed = [state.hostLoadState, state.languageLoadState, state.appKeyLoadState];
  const awaited = [...needed, state.fontLoadState];
  if (awaited.includes(UNDEFINED) || [...awaited, state.componentConfigLoadState].includes(LOADING)) {
    return LOADING;
  }
  return needed.includes(LOAD_FAIL) ? LOAD_FAIL : LOAD_SUCCESS;
}
