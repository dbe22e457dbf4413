const SECRETS =
  'app_?key|secret_?key|auth|__mac|mac|_SSO_Authorization|(?:x-[a-z]+-)?authorization|auth_?token|access_?token';

// A name, then "=" or ":" (also escaped, also inside JSON text), then the value up to its end.
const VALUE = new RegExp(
  String.raw`((?:^|[^a-z_]|%(?:25)*[0-9A-F]{2})(?:${SECRETS})(?:\\*"\s*:\s*\\*"|=|%(?:25)*3D|\s*:\s*))([^&"\\\s]+?)(?=&|%(?:25)*26|\\*"|\s|$)`,
  'gi',
);

// Authorization headers: ORUNA id="…", MAC id="…",nonce="…",mac="…".
const HEADER = /\b(ORUNA|MAC) id=.*?(?=[\s}]|$)/g;

/** Takes the values of keys and authorizations out of a line for the log. */
export function mask(line: string): string {
  return line.replace(HEADER, '$1 •••').replace(VALUE, '$1•••');
}
