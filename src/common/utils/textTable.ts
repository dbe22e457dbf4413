import merge from 'lodash/merge';
import type { HostTexts } from '#/host/contract';
import { hostTexts } from '#/host/lang';

/**
 * The texts of a package: its own words, and over them whatever the host has for the same keys, also inside
 * groups. Built once, when the package loads.
 */
export function textTable<Texts extends HostTexts>(packageName: string, builtIn: Texts): Texts {
  return merge({}, builtIn, hostTexts(packageName));
}

/** Puts values into the places "{0}", "{1}" … of a text. */
export function fillIn(text: string, ...values: readonly (string | number)[]): string {
  return text.replace(/\{(\d+)\}/g, (place, index: string) => String(values[Number(index)] ?? place));
}
