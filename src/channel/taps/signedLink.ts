import { Base64 } from '#/common/utils/Base64';
import { DebugLog } from '#/common/utils/DebugLog';
import { encodeAddress } from '#/common/utils/encode';
import { Toast } from '#/common/views/widget/Toast';
import { hostAppId } from '#/host/configManager';
import { tryPage } from '#/host/kitestack';
import { getUcHeader } from '#/host/userCentre';
import { LangComponent } from '../texts';

/*
 * Web links with places for the user's authorization: "{auth}" takes it as it is, "{mac}" in Base64. It is made out
 * for the link without the parameters that carry it. No link may reach a log once it is filled.
 *
 * Any text may come in: links are written by whoever edits a channel, and an address can open a stranger's channel.
 * So what stands before the query stays as it was signed.
 */

const AUTH_PARAMS = ['_SSO_Authorization={auth}', 'auth={auth}'];
const MAC_PARAMS = ['__mac={mac}', '__mac=${mac}'];
const APP_ID = ['{tov-app-id}', '${tov-app-id}'];

/**
 * Places that whoever signs a link may read otherwise than whoever opens it. A "\" ends the host for the one, and is
 * escaped for the other. Of "name@host", some take the name for the host.
 */
const AMBIGUOUS = /\\|^[^/:]*:\/*[^/]*@/;

/** Opens a link in the user's name as soon as it is signed. False for a link that does not ask for that, or may not. */
export function openSignedLink(link: string): boolean {
  const sign = signingOf(link);
  if (sign) void openSigned(sign(link));
  return sign !== undefined;
}

function signingOf(link: string) {
  const holds = (text: string) => link.includes(text);
  if (!holds('http') || AMBIGUOUS.test(placeOf(link))) return undefined;
  if ([...MAC_PARAMS, ...APP_ID].some(holds)) return signByMac;
  return ['_SSO_Authorization=', 'auth={auth}'].some(holds) ? signByAuthorization : undefined;
}

async function openSigned(signing: Promise<string | undefined>): Promise<void> {
  try {
    const link = await signing;
    if (link) tryPage(encodeAddress(link), () => Toast.show(LangComponent.developing, Toast.SHORT));
  } catch (error) {
    DebugLog.log('Error: ', String(error));
  }
}

async function signByAuthorization(link: string): Promise<string | undefined> {
  const { Authorization } = await getUcHeader(without(link, AUTH_PARAMS));
  return Authorization && inQuery(link, (query) => fill(query, 'auth', Authorization));
}

async function signByMac(template: string): Promise<string> {
  const link = fill(template, 'tov-app-id', hostAppId());
  const { Authorization = '' } = await getUcHeader(encodeAddress(without(link, MAC_PARAMS)));
  const mac = Base64.encode(Authorization.trimStart());
  return without(
    inQuery(link, (query) => fill(query, 'mac', mac)),
    MAC_PARAMS,
  );
}

/** Fills a place, which may be written with a dollar sign or without. */
function fill(text: string, place: string, value: string | undefined): string {
  if (!value) return text;
  return text.replace(`\${${place}}`, () => value).replace(`{${place}}`, () => value);
}

function without(link: string, params: readonly string[]): string {
  return inQuery(link, (query) =>
    params.reduce(
      (shorter, param) =>
        shorter.replace(`&${param}`, '').replace(`?${param}&`, '?').replace(`?${param}`, ''),
      query,
    ),
  );
}

/** Changes what follows the place of a link, unless that would then belong to the place. */
function inQuery(link: string, change: (query: string) => string): string {
  const place = placeOf(link);
  const query = change(link.slice(place.length));
  return /^([?#]|$)/.test(query) ? place + query : link;
}

const placeOf = (link: string) => link.replace(/[?#].*/s, '');
