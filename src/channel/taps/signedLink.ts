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
 */

const AUTH_PARAMS = ['_SSO_Authorization={auth}', 'auth={auth}'];
const MAC_PARAMS = ['__mac={mac}', '__mac=${mac}'];
const APP_ID = ['{tov-app-id}', '${tov-app-id}'];

/** Opens a link in the user's name as soon as it is signed. False for a link that does not ask for that. */
export function openSignedLink(link: string): boolean {
  const sign = signingOf(link);
  if (sign) void openSigned(sign(link));
  return sign !== undefined;
}

function signingOf(link: string) {
  const holds = (place: string) => link.includes(place);
  // A "\" ends the host that is signed for, and not the one that opens: there it is escaped.
  if (!holds('http') || placeOf(link).includes('\\')) return undefined;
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
  return Authorization && fill(link, 'auth', Authorization);
}

async function signByMac(template: string): Promise<string> {
  const link = fill(template, 'tov-app-id', hostAppId());
  const { Authorization = '' } = await getUcHeader(encodeAddress(without(link, MAC_PARAMS)));
  return without(fill(link, 'mac', Base64.encode(Authorization.trimStart())), MAC_PARAMS);
}

/** Fills a place, which may be written with a dollar sign or without. */
function fill(link: string, place: string, value: string | undefined): string {
  if (!value) return link;
  return link.replace(`\${${place}}`, () => value).replace(`{${place}}`, () => value);
}

/** What follows a parameter must not become the place that the authorization is for: another one gets it. */
function without(link: string, params: readonly string[]): string {
  const rest = params.reduce(
    (shorter, param) => shorter.replace(`&${param}`, '').replace(`?${param}&`, '?').replace(`?${param}`, ''),
    link,
  );
  return placeOf(rest) === placeOf(link) ? rest : link;
}

const placeOf = (link: string) => link.replace(/[?#].*/s, '');
