const SECRETS =
  'app_?key|secret_?key|auth|__mac|mac|_SSO_Authorization|(?:x-[a-z]+-)?authorization|auth_?token|access_?token';

// A name, then "=" or ":" (also escaped, also inside JSON text), then the value up to its end.
const VALUE = new RegExp(
  String.raw`((?:^|[^a-z_]|%(?:25)*[0-9A-F]{2})(?:${SECRETS})(?:\\*"\s*:\s*\\*"|=|%(?:25)*3D|\s*:\s*))([^&"\\\s]+?)(?=&|%(?:25)*26|\\*"|\s|$)`,
  'gi',
);

// Authorizations, whatever name they go by: ORUNA id="…", MAC id="…",nonce="…",mac="…", also escaped.
const HEADER = /(ORUNA|MAC)(?: |%(?:25)*20)id(?:=|%(?:25)*3D).*?(?=[\s}&]|%(?:25)*26|$)/g;

// The same in Base64, where all that begin with "MAC id" look alike.
const ENCODED = /TUFDIGlk(?:[\w+/=-]|%(?:25)*(?:2B|2F|3D))*/g;

/** Takes the values of keys and authorizations out of a line for the log. */
export function mask(line: string): string {
  return line.replace(HEADER, '$1 •••').replace(ENCODED, '•••').replace(VALUE, '$1•••');
}
