/* Escapes what goes into an address. Text that was cut in the middle of a sign would make the encoders throw. */

const whole = (text: string) => text.replace(/[\uD800-\uDFFF]/gu, '\uFFFD');

export const encodeText = (text: string) => encodeURIComponent(whole(text));

/** Leaves signs alone that have a meaning in addresses, such as "&" and "/". */
export const encodeAddress = (text: string) => encodeURI(whole(text));

/** A value in an address that is final: "&" and "#" would end it. */
export const encodeValue = (text: string) => encodeAddress(text).replace(/[&#]/g, encodeURIComponent);

/** An address within a text for others. Messengers end a link at the first blank or Chinese sign. */
export const encodeLink = (address: string) => address.replace(/[^!-~]+/g, encodeText);
